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

/** A document may be made only when it is asked for. In milliseconds. */
const patience = 60_000;

/**
 * The library's own download gives up after ten seconds of silence, and takes fixed headers along to every host that it is
 * led to. This has the cookies that each host may see.
 */
async function fetchWhole(url: string): Promise<Uint8Array> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), patience);
  try {
    const response = await fetch(url, { signal: controller.signal });
    if (!response.ok) throw new Error(`The file was refused with status ${response.status}`);
    const content = new Uint8Array(await response.arrayBuffer());
    // What came of a response that broke off counts as the whole.
    const length = Number(response.headers.get('Content-Length') ?? content.length);
    if (controller.signal.aborted || content.length < length) throw new Error('The file came in part');
    return content;
  } finally {
    clearTimeout(timer);
  }
}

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
  async download(url, folder, name) {
    const removalsBefore = removals;
    const content = await fetchWhole(reachable(url));
    if (removals !== removalsBefore) throw new Error('The files were removed during the download');
    const file = fileIn(folder, name);
    file.create({ overwrite: true });
    file.write(content);
    return file.uri;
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
