import { reachable } from '@/platform/addresses';

import { note } from '../standIn/outsideWorld';
import { cookiesAt, emptyJar, put } from './jar';
import { expiryOf, pathOf, placeOf } from './place';
import type { Cookies } from './types';

/**
 * Web pages and the browser above the application share the browser's one jar. What the sign-on keeps for the
 * latter it marks `HttpOnly`: like a phone's own browser, that forgets nothing when this is cleared.
 */
export const cookies: Cookies = {
  async set(address, cookie) {
    note('cookies', 'set', address, cookie.name);
    const { name, value } = cookie;
    const { path } = placeOf(address, cookie);
    put({ name, value, path, expires: expiryOf(cookie)?.getTime() ?? null });
  },
  async read(address) {
    const held = cookiesAt(pathOf(reachable(address)));
    return Object.fromEntries(held.map(({ name, value }) => [name, value]));
  },
  async clear() {
    note('cookies', 'clear');
    emptyJar();
  },
};
