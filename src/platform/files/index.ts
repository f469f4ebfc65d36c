import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';

import { reachable } from '@/platform/addresses';
import { appState } from '@/platform/appState';

import type { Files, Folder } from './types';

const rootOf = (folder: Folder) => (folder === 'caches' ? Paths.cache : Paths.document);

/** Libraries keep files of their own in the roots, which must stay. */
const customerFolderIn = (root: Directory) => new Directory(root, 'customer');

function fileIn(folder: Folder, name: string): File {
  const directory = customerFolderIn(rootOf(folder));
  directory.create({ idempotent: true });
  return new File(directory, name);
}

function removeFrom(root: Directory): void {
  const directory = customerFolderIn(root);
  if (directory.exists) directory.delete();
  // Earlier versions kept their documents in the root itself.
  for (const entry of root.list()) if (entry.name.endsWith('.pdf')) entry.delete();
}

let removals = 0;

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
    const removalsBefore = removals;
    const file = await File.downloadFileAsync(reachable(url), fileIn(folder, name), options);
    if (removals === removalsBefore) return file.uri;
    if (file.exists) file.delete();
    throw new Error('The files were removed during the download');
  },
  async removeAll() {
    removals += 1;
    removeFrom(Paths.document);
    removeFrom(Paths.cache);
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
