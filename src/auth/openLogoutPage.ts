import { getConfigParameter } from '@/core/config/appConfig';
import { getURI } from '@/core/config/environments';
import type { RootStore } from '@/core/stores';

import { InAppBrowserType, openInAppBrowserLink } from './openInAppBrowserLink';

/**
 * Has the sign-on forget whoever is signed in there, since the system's browser keeps its own session. Resolves
 * to whether the page reached its return address, and never rejects. `onEnd` is called when the page is gone,
 * however it went; without a browser it is not.
 */
export async function openLogoutPage(
  { appFlowStore, kaleon }: Pick<RootStore, 'appFlowStore' | 'kaleon'>,
  onEnd?: () => void,
): Promise<boolean> {
  const deeplink = getConfigParameter('inappbrowser_logout_redirect_uri') ?? '';
  let isDone = false;
  await openInAppBrowserLink({
    url: `${getURI('CORLANE')}/cas/logout?service=${deeplink}`,
    type: InAppBrowserType.AUTH,
    deeplink,
    callback(end) {
      isDone = end !== false;
      if (isDone) appFlowStore.setInappbrowserLogout();
      onEnd?.();
    },
    kaleon,
    appFlowStore,
  });
  return isDone;
}
