import { runInAction } from 'mobx';

import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { currentEnvType } from '@/core/config/environments';
import { userState } from '@/core/session/userState';
import type { RootStore } from '@/core/stores';

const byRefreshToken = { codes: [], tryRtk: true };

/**
 * Signs the customer in with what the phone kept, or calls `onSignedOut` when the screens need not wait for
 * that. Needs every store restored: it deletes the secrets of a phone that seems new. Always settles.
 */
export async function startSession(
  stores: RootStore,
  appFlow: AppFlow,
  onSignedOut: () => void,
): Promise<void> {
  const { appFlowStore, authStore, biometryStore, distantConfigStore, kaleon, loginStore } = stores;
  const trace = (error: unknown) => kaleon.traceError(error, 'SplashScreen');

  async function signIn(): Promise<void> {
    if (appFlowStore.userState === userState.firstLaunch && (await loginStore.importFromQRV())) {
      await distantConfigStore.fetchToggles();
      appFlow.getUserSecuringAuthAndData(byRefreshToken).catch(trace);
      return;
    }
    if (appFlowStore.userState === userState.disconnected) {
      appFlowStore.setIsSplash(false);
      return;
    }
    await distantConfigStore.fetchToggles();
    if (currentEnvType === 'LOCAL') {
      appFlow.getStubsUserAuthAndData({ fromQRV: false, tryRme: true }).catch(trace);
    } else {
      await appFlow.getUserSecuringAuthAndData(byRefreshToken);
    }
  }

  if (biometryStore.isRtkStrong) runInAction(() => (biometryStore.hadTriedBiometry = true));
  await signIn().catch(trace);
  if (!authStore.isAuthent) onSignedOut();
  if (appFlowStore.isMigration) {
    authStore.resetAuthMigrationInfo();
    appFlowStore.isMigration = false;
  }
}
