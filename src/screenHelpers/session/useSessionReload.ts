import { when } from 'mobx';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { buildSettings } from '@/core/config/buildSettings';
import { stateAppFlow } from '@/core/enums';
import { announceRenewal } from '@/core/session/recoveries';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';

/** The last renewal let nobody in, or the person's data never came. */
export const isRenewalOwed = ({ appFlowStore, globalDataStore }: RootStore): boolean =>
  globalDataStore.storeStatus === StoreStatus.STALE ||
  (appFlowStore.appFlowState === stateAppFlow.REQUEST_USER_AUTH && !appFlowStore.isSecuringAuthStart);

/** Renews the tokens and loads the person's data. What failed on the old token is then sent again. */
export async function renewSession({ authStore }: RootStore, appFlow: AppFlow): Promise<void> {
  // A developer's stub account has no token that the sign-on knows: asked to renew it, it would sign them out.
  const { authToken } = authStore;
  if (authToken === buildSettings.STUB_ACCESS_TOKEN) {
    await appFlow.sendGraphqlData(authStore.idPerson);
    return;
  }
  try {
    await appFlow.getUserSecuringAuthAndData({ codes: [], tryRtk: true });
  } finally {
    // Also when the person's data didn't come: open screens read something else.
    if (authStore.authToken && authStore.authToken !== authToken) announceRenewal();
  }
}

async function reload(stores: RootStore, appFlow: AppFlow): Promise<void> {
  const { appFlowStore, authStore, globalDataStore, signOuts } = stores;
  const isBusy = () => globalDataStore.isLoading || appFlowStore.isSecuringAuthStart;
  if (isBusy()) {
    const isLasting = signOuts.watch();
    await when(() => !isBusy());
    // The load that was under way may have mended everything.
    if (!isLasting() || !(globalDataStore.hasFailures || isRenewalOwed(stores))) return;
  }
  if (isRenewalOwed(stores)) await renewSession(stores, appFlow);
  else await appFlow.sendGraphqlData(authStore.idPerson);
}

const reloads = new WeakMap<RootStore, Promise<void>>();

/**
 * Returns the retry for whatever is loaded after a sign-in: it loads the person's data again, after the renewal if one
 * is owed. Callers share one reload, which never rejects.
 */
export function useSessionReload(): () => Promise<void> {
  const stores = useStores();
  const appFlow = useAppFlow();
  return () => {
    const running =
      reloads.get(stores) ??
      reload(stores, appFlow)
        .catch((error: unknown) => stores.kaleon.traceError(error, 'useSessionReload'))
        .finally(() => reloads.delete(stores));
    reloads.set(stores, running);
    return running;
  };
}
