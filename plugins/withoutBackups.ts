import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

import { AndroidConfig, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';
import type { ConfigPlugin } from 'expo/config-plugins';

const rulesName = 'data_extraction_rules';

/** Android goes through each kind of storage by itself: leaving out the root does not cover the others. */
const storages = ['root', 'file', 'database', 'sharedpref', 'external'];
const deviceStorages = ['device_root', 'device_file', 'device_database', 'device_sharedpref'];
const exclusions = [...storages, ...deviceStorages]
  .map((domain) => `    <exclude domain="${domain}" path="." />`)
  .join('\n');

const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${exclusions}
  </cloud-backup>
  <device-transfer>
${exclusions}
  </device-transfer>
</data-extraction-rules>
`;

const withRulesFile: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      await mkdir(folder, { recursive: true });
      await writeFile(join(folder, `${rulesName}.xml`), rules);
      return project;
    },
  ]);

/**
 * The stores' records hold names, addresses and invoices, and the keychain's keys never leave their phone, so a
 * copy is both a leak and useless. From Android 12 on, `allowBackup` no longer stops a transfer to a new phone:
 * only these rules do.
 */
const withoutBackups: ConfigPlugin = (config) =>
  withAndroidManifest(withRulesFile(config), (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$['android:dataExtractionRules'] = `@xml/${rulesName}`;
    return project;
  });

export = withoutBackups;
