import { useRef, useState } from 'react';

import { InAppBrowserType, openInAppBrowserLink } from '@/auth/openInAppBrowserLink';
import { openLogoutPage } from '@/auth/openLogoutPage';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { useTags } from '@/screenHelpers/useTags';

import { t } from '../wording.fr';
import { clickName } from './clickName';
import { pageParams } from './pageParams';
import { signInEnd } from './signInEnd';
import type { SignInExit } from './signInEnd';

/** Signs in through the sign-on's page in the browser. A customer who leaves it for another one goes `onExit`. */
export function useBrowserSignIn(onExit: (exit: SignInExit) => void) {
  const stores = useStores();
  const { getUserSecuringAuthAndData } = useAppFlow();
  const { sendTags } = useTags();
  const [isLoading, setLoading] = useState(false);
  const session = useRef(Promise.resolve());

  /** The address that the browser was left by; false when it was closed, or could not be opened. */
  async function openPage(url: string): Promise<string | false> {
    let last: string | false = false;
    session.current = openInAppBrowserLink({
      url,
      type: InAppBrowserType.AUTH,
      deeplink: getConfigParameter('inappbrowser_authorize_redirect_uri') ?? '',
      callback: (end) => (last = end),
      ephemeralWebSession: stores.appFlowStore.isFirstLaunch,
      kaleon: stores.kaleon,
      appFlowStore: stores.appFlowStore,
    });
    await session.current;
    return last;
  }

  /** Why it fails is in the application flow's request information, which the root navigator follows. */
  const sendCode = (code: string, codeVerifier: string) =>
    getUserSecuringAuthAndData({ codes: [code, codeVerifier], tryRtk: false }).catch((error: unknown) =>
      stores.kaleon.traceError(error, 'useConnection'),
    );

  async function signIn(): Promise<void> {
    // A browser that an earlier press left open gives way, and is waited for: it ends that press's loading.
    inAppBrowser.close();
    await session.current;
    setLoading(true);
    const nomclic = clickName(t('modules.interstitial.btnAccessMyCustomerArea'));
    const click = { actionclic: ActionClic.REDIRECTION, categorieclic: 'Authentification', nomclic };
    void sendTags(TagCoType.CLIC, click, pageParams);

    const { generateAuthorizeUrl } = await import('@/auth/authorize');
    const { codeVerifier, url } = generateAuthorizeUrl();
    const last = await openPage(url);
    const { code, exit } = last ? signInEnd(last) : {};
    if (code !== undefined) await sendCode(code, codeVerifier);
    setLoading(false);
    if (exit) onExit(exit);
  }

  /** Has the browser forget whom it knows, then signs in. */
  async function signInAnew(): Promise<void> {
    setLoading(true);
    let isGone = false;
    await openLogoutPage(stores, () => (isGone = true));
    if (!isGone) return setLoading(false);
    stores.appFlowStore.setInappbrowserLogout();
    await signIn();
  }

  return { isLoading, signIn, signInAnew };
}
