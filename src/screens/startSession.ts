import { runInAction } from 'mobx';

import { resetWebViewCookie } from '@/auth/webviewCookies';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { currentEnvType } from '@/core/config/environments';
import { biometryMode } from '@/core/enums';
import { starts } from '@/core/session/starts';
import { userState } from '@/core/session/userState';
import type { RootStore } from '@/core/stores';
import type { SendTags } from '@/core/tags/createTagSender';
import { TagCoType } from '@/core/tags/enums';

interface Start {
  stores: RootStore;
  appFlow: AppFlow;
  sendTags: SendTags;
  /** The screens need not wait for a sign-in, or no longer. A successful one lets them come by itself. */
  showScreens(): void;
}

const byRefreshToken = { codes: [], tryRtk: true };

const traceIn =
  ({ kaleon }: RootStore) =>
  (error: unknown) =>
    kaleon.traceError(error, 'SplashScreen');

/** Statistics count a protected sign-in that let nobody in as a page. */
async function tagFailedBiometry({ stores: { biometryStore }, sendTags }: Start): Promise<void> {
  const { biometryType } = await biometryStore.biometryAvailableType();
  if (!biometryType || !biometryStore.hadTriedBiometry) return;
  await sendTags(TagCoType.PAGE, {
    page: `Erreur_utilisation_${biometryType === biometryMode.FACEID ? 'Face_ID' : 'Touch_ID'}`,
    pageCategorie: 'Erreur',
    parcours: 'Authentification',
    univers: 'Authentification',
  });
}

async function signInAgain(start: Start): Promise<void> {
  const { stores, appFlow } = start;
  await appFlow.getUserSecuringAuthAndData(byRefreshToken).catch(traceIn(stores));
  if (stores.authStore.isAuthent) return;
  start.showScreens();
  await tagFailedBiometry(start);
}

async function decide(start: Start): Promise<void> {
  const { stores, appFlow, showScreens } = start;
  const { appFlowStore, authStore, biometryStore, distantConfigStore, loginStore } = stores;
  if (biometryStore.isRtkStrong) runInAction(() => (biometryStore.hadTriedBiometry = true));

  const isFirstLaunch = appFlowStore.userState === userState.firstLaunch;
  const isImported = isFirstLaunch && (await loginStore.importFromQRV());
  if (!isImported && appFlowStore.userState === userState.disconnected) {
    appFlowStore.setIsSplash(false);
    showScreens();
    return;
  }

  await distantConfigStore.fetchToggles();
  if (isImported) {
    appFlow.getUserSecuringAuthAndData(byRefreshToken).catch(traceIn(stores));
    showScreens();
    return;
  }
  if (currentEnvType === 'LOCAL') {
    appFlow.getStubsUserAuthAndData({ fromQRV: false, tryRme: true }).catch(traceIn(stores));
    showScreens();
  } else {
    await signInAgain(start);
  }
  if (appFlowStore.isMigration) {
    authStore.resetAuthMigrationInfo();
    appFlowStore.isMigration = false;
  }
}

/**
 * Signs the customer in with what the phone kept. Needs every store restored: a phone that seems new has its
 * secrets deleted. Never rejects: what fails counts as a failed sign-in.
 */
export async function startSession(start: Start): Promise<void> {
  // What the stores hold may be days old: Android closes the screens, and leaves them alone.
  starts.begin();
  // The last run's cookies would let anybody into the operator's site from a locked screen, so no screen comes
  // before they are gone. A sign-in brings its own.
  const cleared = resetWebViewCookie().catch(traceIn(start.stores));
  const showScreens = () => void cleared.then(() => start.showScreens());
  try {
    await decide({ ...start, showScreens });
  } catch (error) {
    traceIn(start.stores)(error);
    showScreens();
  }
}
