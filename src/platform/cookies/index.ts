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
  async set(site, cookie) {
    const { address, path, domain } = placeOf(site, cookie);
    const { name, value, secure = false, httpOnly = false } = cookie;
    const expires = expiryOf(cookie)?.toISOString();
    await inTurn(() =>
      CookieManager.set(address, {
        name,
        value,
        path,
        httpOnly,
        secure: secure && address.startsWith('https:'),
        ...(domain && { domain }),
        ...(expires && { expires }),
      }),
    );
  },
  async read(site) {
    const found = await inTurn(() => CookieManager.get(reachable(site)));
    return Object.fromEntries(Object.values(found).map(({ name, value }) => [name, value]));
  },
  clear: async () => void (await inTurn(() => CookieManager.clearAll())),
};
