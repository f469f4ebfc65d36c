import CookieManager from '@preeternal/react-native-cookie-manager';

import { reachable } from '@/platform/addresses';

import { expiryOf, placeOf } from './place';
import type { Cookies } from './types';

let last: Promise<unknown> = Promise.resolve();

/** The system answers each call when it likes, so each one waits for the one before. */
function inTurn<Result>(call: () => Promise<Result>): Promise<Result> {
  const result = last.then(call);
  last = result.catch(() => undefined);
  return result;
}

export const cookies: Cookies = {
  /** Sets it as a response would: the library's `set` gives a host's own cookie to its subdomains, too. */
  async set(site, cookie) {
    const { address, path, domain } = placeOf(site, cookie);
    const expires = expiryOf(cookie)?.toUTCString();
    const header = [
      `${cookie.name}=${cookie.value}`,
      `Path=${path}`,
      domain && `Domain=${domain}`,
      expires && `Expires=${expires}`,
      cookie.secure && address.startsWith('https:') && 'Secure',
      cookie.httpOnly && 'HttpOnly',
    ];
    await inTurn(() => CookieManager.setFromResponse(address, header.filter(Boolean).join('; ')));
  },
  async read(site) {
    const found = await inTurn(() => CookieManager.get(reachable(site)));
    return Object.fromEntries(Object.values(found).map(({ name, value }) => [name, value]));
  },
  clear: async () => void (await inTurn(() => CookieManager.clearAll())),
};
