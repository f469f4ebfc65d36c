import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import { boxes } from '../people/devices';

const drawings: Record<string, string> = {
  [boxes.fibre.genCode]: 'kuboConnection/zolv',
  [boxes.adsl.genCode]: 'kuboConnection/corandel',
  [boxes['4G'].genCode]: 'boxes/4G-Box',
  [boxes['5G'].genCode]: 'boxes/5GBox',
};

/** The catalogue shows the boxes as the application draws them. */
export async function boxPicture(path: string): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const drawing = drawings[/\/box-(\d+)\.png$/.exec(path)?.[1] ?? ''];
  return drawing
    ? new Uint8Array(await readFile(join(__dirname, `../../src/assets/${drawing}.webp`)))
    : undefined;
}
