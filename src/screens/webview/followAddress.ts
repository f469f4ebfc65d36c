import { runInAction } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';
import { getURI } from '@/core/config/environments';
import type { WebviewStore } from '@/core/webview/WebviewStore';

const withoutScheme = (url: string) => url.replace(/^[a-z]+:/i, '');
/** The domain that somebody registered, of which every host of theirs is a part. */
const domainOf = (url: string) => /^https?:\/\/(?:[^/?#]*\.)?([^./?#:]+\.[^./?#:]+)/i.exec(url)?.[1];

/** Each parameter is a list, or a text that names several. */
function endsAt(url: string): boolean {
  const domain = domainOf(url);
  return Boolean(
    getConfigParameter('closeUrl')?.includes(withoutScheme(url)) ||
    (domain && getConfigParameter('closeUrlStartWith')?.includes(domain)),
  );
}

/** The help site's sign-on itself names the page that it will lead to. */
const isSignOn = (url: string) => url.startsWith(getURI('ASSISTANCE'));

/** What it means for the web view that its page has another address. */
export function followAddress(store: WebviewStore, url: string): void {
  const { isAuthentSupport, supportTarget } = store.params;
  runInAction(() => {
    store.validateGoForward();
    if (isAuthentSupport && supportTarget && url.includes(supportTarget) && !isSignOn(url))
      store.supportAlreadyAuthenticated = true;
  });
  store.onChangeUrl?.(url);
  if (endsAt(url)) store.close();
}
