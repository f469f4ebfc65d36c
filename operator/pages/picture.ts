import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import { boxes } from '../people/devices';
import { options, partnerServices } from '../people/options';

/** The application's own drawings of the boxes. */
const assets = '../../../src/assets';
const zolv = `${assets}/kuboConnection/zolv`;

/** What shares a drawing, or has one of another name. */
const drawings: Record<string, string> = {
  [`box-${boxes.fibre.genCode}`]: zolv,
  [`box-${boxes.adsl.genCode}`]: `${assets}/kuboConnection/corandel`,
  [`box-${boxes['4G'].genCode}`]: `${assets}/boxes/4G-Box`,
  [`box-${boxes['5G'].genCode}`]: `${assets}/boxes/5GBox`,
  // Those that are sent back.
  'box-3700200000058': 'box-oxmira',
  'box-3700200000065': 'decoder',
  'box-face': zolv,
  'box-voyants': zolv,

  [`option-${options.blockedPlan.idOffre}`]: 'lock',
  [`option-${options.parentalControl.idOffre}`]: 'shield',
  [`option-${options.purchaseLock.idOffre}`]: 'lock',
  [`option-${options.moreData.idOffre}`]: 'data',
  [`option-${options.world.idOffre}`]: 'world',
  [`option-${options.twinSim.idOffre}`]: 'sim',
  [`option-${options.safety.idOffre}`]: 'shield',
  [`option-${options.phoneRental.idOffre}`]: 'phone-nova',
  [`option-${options.cinema.idOffre}`]: 'cinema',
  [`option-${options.voicemail.idOffre}`]: 'message',
  [`option-${partnerServices.films.sku}`]: 'cinema',
  [`option-${partnerServices.press.sku}`]: 'reading',
  [`option-${partnerServices.music.sku}`]: 'music',
  // Those that are sold with a plan.
  'option-12850': 'data',
  'option-12851': 'data',
  'option-12852': 'weekend',
  'option-12853': 'cinema',
  'option-12854': 'reading',
  'option-12855': 'games',
  'option-12856': 'world',
  'option-voyage': 'world',

  'phone-essentiel': 'phone-mica',
  'phone-grand': 'phone-orbe',
  'phone-reconditionne': 'phone-nova',
  'article-premier-mobile': 'phone-mica',
  'article-temps-d-ecran': 'clock',
  'article-reseaux-sociaux': 'message',
};

/** What the catalogue shows at "/images/phone-nova.png". `scripts/drawings.mjs` makes it from the drawing beside it. */
export async function picture(path: string): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const name = /\/images\/([\w-]+)\.png$/.exec(path)?.[1];
  if (!name) return undefined;
  const file = join(__dirname, 'media', `${drawings[name] ?? name}.webp`);
  return readFile(file).then(
    (content) => new Uint8Array(content),
    () => undefined,
  );
}
