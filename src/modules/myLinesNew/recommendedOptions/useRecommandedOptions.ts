import { useCallback, useEffect } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { useFetchAdditionalOffers } from '@/screenHelpers/customer/useFetchAdditionalOffers';

import { loadRecommendedOptions } from './loadRecommendedOptions';

/** Gives what asks for the options of the lines that lack them, or whose options are stale. */
export function useLoadOptions(): () => Promise<void> {
  const stores = useStores();
  const client = useProvidedGraphClient();
  const fetchOffers = useFetchAdditionalOffers();
  return useCallback(
    () => loadRecommendedOptions({ stores, client, fetchOffers }),
    [stores, client, fetchOffers],
  );
}

/** For the cockpit: has the options of all lines loaded, after each load anew. Choosing a line asks again for what failed. */
export function useRecommandedOptions(): void {
  const load = useLoadOptions();
  const { lineSelectoreStore, recommandedOptionsStore } = useStores();
  const id = lineSelectoreStore.currentContract?.id;
  const { loadCount } = recommandedOptionsStore;
  useEffect(() => void load(), [load, id, loadCount]);
}
