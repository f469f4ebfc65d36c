import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

interface NewCookie {
  name: string;
  value: string;
  path?: string;
  domain?: string;
  expires?: string;
}

/** @preeternal/react-native-cookie-manager: the cookies of the application's web views and requests. */
export function cookies(android: Android) {
  const jar = android.network.cookies;

  function set(url: string, { name, value, path = '/', domain, expires = '' }: NewCookie) {
    if (!URL.canParse(url)) throw codedError('invalid_url', 'Invalid URL: It may be missing a protocol');
    if (domain && !new URL(url).hostname.endsWith(domain.replace(/^\./, '')))
      throw codedError('invalid_cookie', `The host of ${url} and the domain ${domain} mismatch`);
    jar.set({ name, value, path }, Date.parse(expires) <= android.clock.now);
    return true;
  }

  android.turboModule('CookieManager', () => ({
    setCookie: (url: string, cookie: NewCookie) => android.respond(() => set(url, cookie)),
    getCookies: (url: string) =>
      android.respond(() => Object.fromEntries(jar.for(url).map((cookie) => [cookie.name, cookie]))),
    clearAll: () =>
      android.respond(() => {
        jar.clear();
        return true;
      }),
  }));
}
