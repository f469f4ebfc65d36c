import type { Android } from '../android/Android';
import { CookieJar } from '../android/CookieJar';
import type { HttpRequest, HttpResponse } from '../android/Network';
import { isOwnLink } from './linking';

/**
 * expo-web-browser, and the browser's tab that it opens. The call resolves at once. The application learns of
 * the outcome only by a link, or by being in front again.
 *
 * A tab in a task of its own stays behind the application, and comes to the front as it is when another one is to
 * open. Only a link that comes while the process lives removes it. In our task, it goes when we return to the front.
 */
export function browser(android: Android) {
  const jar = new CookieJar();
  let page: HttpResponse | undefined;
  let hasOwnTask = false;

  async function load(request: HttpRequest) {
    const last = page;
    page = undefined;
    // The browser shows its own error page, and stays open.
    const response = await android.network.fetch({ ...request, jar }).catch(() => undefined);
    const link = response?.location;
    if (!link || !isOwnLink(link)) return void (page = response);
    if (hasOwnTask && !android.hasActivity) page = last;
    android.clock.after(100, () => android.openActivity({ link }));
  }

  function open(url: string, { createTask = true }: { createTask?: boolean }) {
    void android.leaveForAnotherActivity().then(() => hasOwnTask || (page = undefined));
    if (hasOwnTask && page) return { type: 'opened' };
    hasOwnTask = createTask;
    void load({ url });
    return { type: 'opened' };
  }

  android.expoModule('ExpoWebBrowser', () => ({
    getCustomTabsSupportingBrowsersAsync: android.resolving({ browserPackages: ['browser'] }),
    openBrowserAsync: (url: string, options: Parameters<typeof open>[1]) =>
      android.respond(() => open(url, options)),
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
