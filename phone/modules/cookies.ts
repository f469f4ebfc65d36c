import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

/**
 * @preeternal/react-native-cookie-manager: the cookies of the application's web views and requests. Its `setCookie` is
 * not played, since it has no cookies for a single host.
 */
export function cookies(android: Android) {
  const jar = android.network.cookies;

  function receive(url: string, header: string) {
    if (!URL.canParse(url)) throw codedError('invalid_url', 'Invalid URL: It may be missing a protocol');
    if (!header || /[\r\n\0]/.test(header)) throw codedError('invalid_cookie', 'Not a cookie header');
    jar.receive(header);
    return true;
  }

  android.turboModule('CookieManager', () => ({
    setFromResponse: (url: string, header: string) => android.respond(() => receive(url, header)),
    getCookies: (url: string) =>
      android.respond(() => Object.fromEntries(jar.for(url).map((cookie) => [cookie.name, cookie]))),
    clearAll: () =>
      android.respond(() => {
        jar.clear();
        return true;
      }),
  }));
}
