import type { Android } from '../android/Android';
import { CookieJar } from '../android/CookieJar';
import type { HttpRequest, HttpResponse } from '../android/Network';
import { isOwnLink } from './linking';

/**
 * expo-web-browser, and the browser's tab that it opens. The call resolves at once. The application learns of
 * the outcome only by a link, or by being in front again.
 */
export function browser(android: Android) {
  const jar = new CookieJar();
  let page: HttpResponse | undefined;

  async function load(request: HttpRequest) {
    page = undefined;
    // The browser shows its own error page, and stays open.
    const response = await android.network.fetch({ ...request, jar }).catch(() => undefined);
    const link = response?.location;
    if (link && isOwnLink(link)) android.clock.after(100, () => android.openActivity(link));
    else page = response;
  }

  function open(url: string) {
    void android.leaveForAnotherActivity().then(() => (page = undefined));
    void load({ url });
    return { type: 'opened' };
  }

  android.expoModule('ExpoWebBrowser', () => ({
    getCustomTabsSupportingBrowsersAsync: android.resolving({ browserPackages: ['browser'] }),
    openBrowserAsync: (url: string) => android.respond(() => open(url)),
    // Only iOS has these.
    dismissBrowser: undefined,
    openAuthSessionAsync: undefined,
  }));

  return {
    /** The HTML of the page on view. */
    page: () => page?.body.toString(),
    /** Posts the form of the page on view. */
    submit(fields: Record<string, string>) {
      if (!page) throw new Error('The browser shows no page');
      const headers: HttpRequest['headers'] = [['Content-Type', 'application/x-www-form-urlencoded']];
      void load({ url: page.url, method: 'POST', headers, body: String(new URLSearchParams(fields)) });
    },
  };
}
