import { useMemo } from 'react';

import { useSecuringAuth } from '@/auth/securing/useSecuringAuth';
import { useAuth } from '@/auth/stub/useAuth';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { currentEnvType } from '@/core/config/environments';
import { stateAppFlow } from '@/core/enums';
import { starts } from '@/core/session/starts';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';

import { createAppFlow } from './createAppFlow';
import type { AppFlowTags } from './createAppFlow';

/** What the next sign-in loads anew. */
const loadedStores = (root: RootStore) => [
  root.consumptionHorsForfaitStore,
  root.listePeriodesConsoFixeStore,
  root.eligibiliteDeblocageStore,
  root.myAccountStore,
];

/** The operations of the app flow stay the same; only `requestInfo` changes. `tags` are those of the first call. */
export function useAppFlowContextCreate(
  tags?: AppFlowTags,
): Omit<AppFlow, 'appFlowState' | 'isAuthent' | 'isSplash'> {
  const stores = useStores();
  const stub = useAuth();
  const securing = useSecuringAuth();
  const senders = { sendStubs: stub.sendRequestProxy, sendSecuring: securing.sendSecuringRequestProxy };

  const operations = useMemo(
    () => ({
      ...createAppFlow(stores, senders, tags),
      reset() {
        starts.begin();
        stores.appFlowStore.setAppFlowState(stateAppFlow.INITIAL);
        stores.myLinesStore.lines.markStale();
        for (const store of loadedStores(stores)) store.setStoreStatus(StoreStatus.STALE);
        stub.reset();
        securing.reset();
      },
    }),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the ways to send stay what they are, too
    [stores],
  );
  const { requestInfo } = currentEnvType === 'LOCAL' ? stub : securing;
  return { ...operations, requestInfo };
}
