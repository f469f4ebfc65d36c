import { useEffect } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { useFetchAdditionalOffers } from '@/screenHelpers/useFetchAdditionalOffers';

import { loadRecommendedOptions } from './loadRecommendedOptions';

/** For the cockpit: has the options of all lines loaded, and starts again with another line after a failure. */
export function useRecommandedOptions(): void {
  const stores = useStores();
  const client = useProvidedGraphClient();
  const fetchOffers = useFetchAdditionalOffers();
  const { currentContractId } = stores.lineSelectoreStore;
  useEffect(
    () => loadRecommendedOptions({ stores, client, fetchOffers }),
    [stores, client, fetchOffers, currentContractId],
  );
}
