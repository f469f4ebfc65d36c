import { useRef, useState } from 'react';

import { InAppBrowserType, openInAppBrowserLink } from '@/auth/openInAppBrowserLink';
import { openLogoutPage } from '@/auth/openLogoutPage';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { useTags } from '@/screenHelpers/tags/useTags';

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
  const lastAttempt = useRef(Promise.resolve());

  /** The address that the browser was left by; false when it was closed, or could not be opened. */
  async function openPage(url: string): Promise<string | false> {
    let last: string | false = false;
    await openInAppBrowserLink({
      url,
      type: InAppBrowserType.AUTH,
      deeplink: getConfigParameter('inappbrowser_authorize_redirect_uri') ?? '',
      callback: (end) => (last = end),
      ephemeralWebSession: stores.appFlowStore.isFirstLaunch,
      kaleon: stores.kaleon,
      appFlowStore: stores.appFlowStore,
    });
    return last;
  }

  async function authorize(): Promise<void> {
    const nomclic = clickName(t('modules.interstitial.btnAccessMyCustomerArea'));
    const click = { actionclic: ActionClic.REDIRECTION, categorieclic: 'Authentification', nomclic };
    void sendTags(TagCoType.CLIC, click, pageParams);

    const { generateAuthorizeUrl } = await import('@/auth/authorize');
    const { codeVerifier, url } = generateAuthorizeUrl();
    const last = await openPage(url);
    const { code, error, exit } = last ? signInEnd(last) : {};
    if (code !== undefined) {
      stores.appFlowStore.setInappbrowserLogout(false);
      // Why it fails is in the application flow's request information, which the root navigator follows.
      await getUserSecuringAuthAndData({ codes: [code, codeVerifier], tryRtk: false });
    }
    if (error) stores.kaleon.traceError({ name: 'login: error authorize', message: error }, 'useConnection');
    if (exit) onExit(exit);
  }

  /** A browser that still knows somebody would let anybody in as them, without a password. */
  async function disconnectSessionInAppBrowserAuth(): Promise<void> {
    if (await openLogoutPage(stores)) await authorize();
  }

  /** Keeps the button busy during the steps, however they end. */
  async function attempt(steps: () => Promise<void>): Promise<void> {
    // A browser that an earlier press left open gives way, and the end of that press is waited for.
    inAppBrowser.close();
    await lastAttempt.current;
    setLoading(true);
    lastAttempt.current = steps()
      .catch((error: unknown) => stores.kaleon.traceError(error, 'useConnection'))
      .finally(() => setLoading(false));
    await lastAttempt.current;
  }

  // Decided once the earlier press has ended: it may have brought a code.
  const signIn = () =>
    attempt(() =>
      stores.appFlowStore.isInappbrowserLogout ? authorize() : disconnectSessionInAppBrowserAuth(),
    );

  return { isLoading, signIn };
}
