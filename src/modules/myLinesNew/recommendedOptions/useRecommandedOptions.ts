import { useCallback, useEffect } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { useFetchAdditionalOffers } from '@/screenHelpers/customer/useFetchAdditionalOffers';

import { loadRecommendedOptions } from './loadRecommendedOptions';

/** Gives what asks for the options of the lines that have none yet. */
export function useLoadOptions(): () => Promise<void> {
  const stores = useStores();
  const client = useProvidedGraphClient();
  const fetchOffers = useFetchAdditionalOffers();
  return useCallback(
    () => loadRecommendedOptions({ stores, client, fetchOffers }),
    [stores, client, fetchOffers],
  );
}

/** For the cockpit: has the options of all lines loaded. Choosing a line asks again for what failed. */
export function useRecommandedOptions(): void {
  const load = useLoadOptions();
  const { currentContract } = useStores().lineSelectoreStore;
  useEffect(() => void load(), [load, currentContract?.id]);
}
