import type { BrowserContext } from '@playwright/test';

/** Keys that the code asks for in case there is a text, and does without otherwise. */
const optional = [
  /\.titleWebview$/,
  /^text modules\.myAccount\.civilities\./,
  /^text modules\.consumption\.geo\./,
  /^text packages\.equipment-restitution\..*\.(link$|Type\.)/,
  /^text packages\.mobile-migration\..*\.types\./,
  /^text packages\.order-tracking\..*\.(delivery\.status|reasons|document|modes|history)\./,
];

/** Collects the keys that the application asks for while they have no text or no address, loaded late or never. */
export async function listenForMissingKeys(context: BrowserContext): Promise<Set<string>> {
  const missing = new Set<string>();
  await context.exposeFunction('onMissingKey', (key: string) => {
    if (!optional.some((pattern) => pattern.test(key))) missing.add(key);
  });
  return missing;
}
