import { reachable } from '@/platform/addresses';

import { note } from '../standIn/outsideWorld';
import type { Files, Folder } from './types';

/** Files live as long as the page. */
const contents = new Map<string, Blob>();
let removals = 0;

function keep(folder: Folder, name: string, content: Blob): string {
  const address = `file:///${folder}/${name}`;
  contents.set(address, content);
  return address;
}

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));

/** The browser's own viewer; one that blocks new windows still takes a download. */
function show(content: Blob, name: string) {
  const url = URL.createObjectURL(content);
  if (globalThis.open(url)) return;
  Object.assign(document.createElement('a'), { href: url, download: name }).click();
}

export const files: Files = {
  async writeBase64(folder, name, content) {
    note('files', 'writeBase64', folder, name);
    return keep(folder, name, new Blob([bytesOf(content)], { type: 'application/pdf' }));
  },
  async download(url, folder, name) {
    note('files', 'download', folder, name, url);
    const removalsBefore = removals;
    const answer = await fetch(reachable(url));
    if (!answer.ok) throw new Error(`The file was refused with status ${answer.status}`);
    const content = await answer.blob();
    if (removals !== removalsBefore) throw new Error('The files were removed during the download');
    return keep(folder, name, content);
  },
  async removeAll() {
    note('files', 'removeAll');
    removals += 1;
    contents.clear();
  },
  async openPdf(address) {
    note('files', 'openPdf', address);
    const content = contents.get(address);
    if (!content) throw new Error('There is no such file');
    if (globalThis.document) show(content, address.replace(/.*\//, ''));
  },
};
