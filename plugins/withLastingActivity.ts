import { AndroidConfig, withAndroidManifest } from 'expo/config-plugins';
import type { ConfigPlugin } from 'expo/config-plugins';

/**
 * Android closes the activity, with the open screen and perhaps a payment's page, when a setting changes that its
 * manifest doesn't name. React Native takes over those that app.config.ts adds to the generated ones.
 */
const withLastingActivity: ConfigPlugin<string[]> = (config, settings) =>
  withAndroidManifest(config, (project) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const named = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...named, ...settings])].join('|');
    return project;
  });

export = withLastingActivity;
