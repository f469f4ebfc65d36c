import { useRef, useState } from 'react';

import { InAppBrowserType, openInAppBrowserLink } from '@/auth/openInAppBrowserLink';
import { openLogoutPage } from '@/auth/openLogoutPage';
import { signInAttempt } from '@/auth/signInAttempt';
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
import { useInterruptedSignIn } from './useInterruptedSignIn';

/** Signs in through the sign-on's page in the browser. A customer who leaves it for another one goes `onExit`. */
export function useBrowserSignIn(onExit: (exit: SignInExit) => void) {
  const stores = useStores();
  const { getUserSecuringAuthAndData } = useAppFlow();
  const { sendTags } = useTags();
  const [isLoading, setLoading] = useState(false);
  const [isLogoutClosed, setLogoutClosed] = useState(false);
  const lastAttempt = useRef(Promise.resolve());
  /** Another press waits for this one to end. */
  const isGivingWay = useRef(false);
  /** The browser has signed somebody in for this screen. */
  const hasBroughtCode = useRef(false);

  const trace = (error: unknown) => stores.kaleon.traceError(error, 'useConnection');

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
    await signInAttempt.keep(codeVerifier).catch(trace);
    const last = await openPage(url);
    if (!last) return;
    await signInAttempt.take().catch(trace);
    await goOn(last, codeVerifier);
  }

  /** From the address that the sign-on's page was left by. */
  async function goOn(end: string, codeVerifier: string): Promise<void> {
    const { code, error, exit } = signInEnd(end);
    if (code !== undefined) {
      hasBroughtCode.current = true;
      stores.appFlowStore.setInappbrowserLogout(false);
      // Why it fails is in the application flow's request information, which the root navigator follows.
      await getUserSecuringAuthAndData({ codes: [code, codeVerifier], tryRtk: false });
    }
    if (error) stores.kaleon.traceError({ name: 'login: error authorize', message: error }, 'useConnection');
    if (exit) onExit(exit);
  }

  /**
   * A browser that still knows somebody would let anybody in as them, without a password. Only where nobody has signed
   * in yet does the sign-in go on after a page that was closed.
   */
  async function disconnectSessionInAppBrowserAuth(): Promise<void> {
    const { appFlowStore } = stores;
    let isGone = false;
    const isDone = await openLogoutPage(stores, () => (isGone = true));
    if (isGivingWay.current) return;
    if (!isDone && isGone && appFlowStore.isFirstLaunch && !hasBroughtCode.current)
      appFlowStore.setInappbrowserLogout();
    if (appFlowStore.isInappbrowserLogout) await authorize();
    else setLogoutClosed(isGone);
  }

  /** Keeps the button busy during the steps, however they end. */
  async function attempt(steps: () => Promise<void>): Promise<void> {
    // A browser that an earlier press left open gives way, and the end of that press is waited for.
    isGivingWay.current = true;
    inAppBrowser.close();
    await lastAttempt.current;
    isGivingWay.current = false;
    setLogoutClosed(false);
    setLoading(true);
    lastAttempt.current = steps()
      .catch(trace)
      .finally(() => setLoading(false));
    await lastAttempt.current;
  }

  // Decided once the earlier press has ended: it may have brought a code.
  const signIn = () =>
    attempt(() =>
      stores.appFlowStore.isInappbrowserLogout ? authorize() : disconnectSessionInAppBrowserAuth(),
    );

  useInterruptedSignIn((end, codeVerifier) => attempt(() => goOn(end, codeVerifier)));

  return { isLoading, isLogoutClosed, signIn };
}
