import { when } from 'mobx';

import { getUrl } from '@/core/config/urls';
import { isInternetMissing, isNetwork } from '@/core/services/isNetwork';
import { tellCustomer } from '@/core/session/news';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { sleep } from '@/core/utils/sleep';
import { getRouteName, goBack, navigate } from '@/navigation/navigate';
import { NavigationScreens } from '@/navigation/routeNames';
import { random } from '@/platform/random';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { identifyBox } from '../api/initBoxHandler';
import { federationRedirectUri, getIdentityFederationAccessToken, startSession } from '../api/remoteSession';
import { isBoxReachable, openWay } from '../reach';
import { boxConnectionMethod } from '../types';
import { t } from './wording.fr';

const pauseAfterFailure = 1000;
/** For how long the operator's sign-in page isn't tried again after a failure, in milliseconds. */
const pauseOfFederation = 60_000;

export function openBoxManager(): void {
  // The failure is over: going back from the box must not lead to it.
  if (getRouteName() === NavigationScreens.IdentityFederationError) goBack();
  navigate(NavigationScreens.BoxHandler, { parentScreen: 'Gerer_kubo' });
}

/** There is a session for this box, or one that can be renewed without the customer. */
function hasSessionFor({ boxLoginStore: login }: RootStore, pfsId: string): boolean {
  const isOver = login.isJWTExpiredOrNull() && login.isIdentityFederationTokenExpired();
  return pfsId === login.currentPfsId && (login.isDistantAvailable || login.shouldRefreshSession) && !isOver;
}

/** Without a remote session the box at home stands in, which may be another line's. */
function isPerhapsAnother(stores: RootStore): boolean {
  const { boxLoginStore, dataStore } = stores;
  const boxes = boxLoginStore.contracts.filter(({ idPfs }) => idPfs);
  return openWay(stores) === null && dataStore.isBoxAccessible && boxes.length > 1;
}

/** An entry of the cockpit that waits for the box opens its own page instead. */
function goOn(stores: RootStore): void {
  const { boxLoginStore } = stores;
  const texts = 'modules.boxHandler.boxAtHome';
  if (isPerhapsAnother(stores))
    tellCustomer({ outcome: 'unanswered', title: t(`${texts}.title`), description: t(`${texts}.text`) });
  boxLoginStore.update({ state: '', isIdentityFederationError: false });
  if (!boxLoginStore.redirectToWebView) openBoxManager();
}

async function openSession(stores: RootStore, code: string, state: string, pfsId: string): Promise<void> {
  const { boxLoginStore, dataStore, wirelessStore } = stores;
  if (!(await getIdentityFederationAccessToken(stores, code, state, pfsId)).success) {
    return sleep(pauseAfterFailure);
  }
  // What is known so far may be about another box.
  dataStore.forgetBox();
  wirelessStore.forgetBox();
  boxLoginStore.setIsWirelessInfoLoaded(false);
  if ((await startSession(stores)).success)
    boxLoginStore.update({ boxConnectionMethod: boxConnectionMethod.IHM_WAN });
  if (isBoxReachable(stores)) void identifyBox(stores);
}

/** Waits for the code that comes with this state, and uses it once. Ends quietly when the federation is dropped. */
async function completeFederation(stores: RootStore, state: string, pfsId: string): Promise<void> {
  const { boxLoginStore, deepLinkStore, webviewStore } = stores;
  const isPending = () => boxLoginStore.state === state;
  await when(() => !isPending() || (!!deepLinkStore.queryParams && deepLinkStore.accessState === state));
  if (!isPending()) return;

  const code = deepLinkStore.queryParams;
  deepLinkStore.resetAccessCode();
  await openSession(stores, code, state, pfsId);
  if (!isPending()) return;
  // Without the session the box manager leads to the box at home.
  if (!isBoxReachable(stores)) {
    const texts = 'modules.boxHandler.identityFederationError';
    tellCustomer({ outcome: 'refused', title: t(`${texts}.title`), description: t(`${texts}.subtitle`) });
  }
  goOn(stores);
  webviewStore.close();
}

/**
 * Returns the function that opens a remote session for a box, through the operator's sign-in page, and then the box
 * manager.
 */
export function useIHM(pfsId: string): () => Promise<void> {
  const stores = useStores();
  const openPage = useWebView();

  return async function goToFederalIdentityWebview() {
    const { boxLoginStore, dataStore } = stores;
    if (hasSessionFor(stores, pfsId)) return goOn(stores);

    const state = random.uuid();
    boxLoginStore.resetDistantConnexion();
    boxLoginStore.update({ currentPfsId: pfsId, state });
    const isAwayFromUs = !(await isNetwork()) || (dataStore.isBoxAccessible && (await isInternetMissing()));
    if (!pfsId || isAwayFromUs) return goOn(stores);

    const encodedRedirectUri = encodeURIComponent(federationRedirectUri());
    const data = { encodedRedirectUri, idPfs: encodeURIComponent(pfsId), state };
    void completeFederation(stores, state, pfsId);
    await openPage({
      params: {
        title: t('modules.boxHandler.identityFederation.webviewTitle'),
        uri: getUrl({ key: 'identityFederation', data }).url,
      },
      handlerErrorPage: { identityFederation: true },
      onClose() {
        if (boxLoginStore.state === state) boxLoginStore.update({ state: '', redirectToWebView: '' });
      },
    });
  };
}

/** The same for an entry, which leads to the box at home for as long as the operator's page fails. */
export function useBoxEntry(pfsId: string): () => Promise<void> {
  const stores = useStores();
  const goToFederalIdentityWebview = useIHM(pfsId);
  return async function enter() {
    const { boxLoginStore, dataStore } = stores;
    const { currentPfsId, federationFailedAt } = boxLoginStore;
    // Whoever is told to try again in a moment may well wait longer than that.
    const isRetry = getRouteName() === NavigationScreens.IdentityFederationError;
    const hasJustFailed = Date.now() < federationFailedAt + pauseOfFederation;
    const isFailing = pfsId === currentPfsId && (isRetry || hasJustFailed);
    if (isFailing && dataStore.isBoxAccessible) goOn(stores);
    else await goToFederalIdentityWebview();
  };
}
