import { getConfigParameter } from '@/core/config/appConfig';
import { getURI } from '@/core/config/environments';
import type { RootStore } from '@/core/stores';

import { InAppBrowserType, openInAppBrowserLink } from './openInAppBrowserLink';

/**
 * Has the sign-on forget whoever is signed in there, since the system's browser keeps its own session. Calls
 * `onEnd` when the page is gone, with false when the customer closed it first. Without a browser nothing
 * is called.
 */
export function openLogoutPage(
  { appFlowStore, kaleon }: Pick<RootStore, 'appFlowStore' | 'kaleon'>,
  onEnd: (isDone: boolean) => void,
): Promise<void> {
  const deeplink = getConfigParameter('inappbrowser_logout_redirect_uri') ?? '';
  return openInAppBrowserLink({
    url: `${getURI('CORLANE')}/cas/logout?service=${deeplink}`,
    type: InAppBrowserType.AUTH,
    deeplink,
    callback: (end) => onEnd(end !== false),
    kaleon,
    appFlowStore,
  });
}
