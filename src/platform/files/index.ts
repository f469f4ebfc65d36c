import { File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';

import { reachable } from '@/platform/addresses';
import { appState } from '@/platform/appState';

import type { Files, Folder } from './types';

const fileIn = (folder: Folder, name: string) =>
  new File(folder === 'caches' ? Paths.cache : Paths.document, name);

/** Lets the viewer read the one file that it is given. */
const grantReading = 1;

function leaveForeground() {
  let end = () => {};
  const left = new Promise<void>((resolve) => {
    end = appState.onChange((state) => state !== 'active' && resolve());
  });
  return { left, end };
}

export const files: Files = {
  async writeBase64(folder, name, content) {
    const file = fileIn(folder, name);
    file.create({ overwrite: true });
    file.write(content, { encoding: 'base64' });
    return file.uri;
  },
  async download(url, folder, name, headers) {
    const options = { idempotent: true, ...(headers && { headers }) };
    return (await File.downloadFileAsync(reachable(url), fileIn(folder, name), options)).uri;
  },
  async openPdf(address) {
    const { left, end } = leaveForeground();
    try {
      const viewer = startActivityAsync('android.intent.action.VIEW', {
        data: new File(address).contentUri,
        type: 'application/pdf',
        flags: grantReading,
      });
      // The viewer itself answers only when the person comes back.
      await Promise.race([viewer, left]);
    } finally {
      end();
    }
  },
};
