import { graphClientFor } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';
import { reloadLines } from '@/modules/myLines';
import type { PageRequest } from '@/screenHelpers/webPages/PageRequest';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { useLazyInit } from './useLazyInit';

/** Opens a page on which the current line's refills, limits or plan may change. All of these are read again after it. */
export function useConsumptionPage() {
  const stores = useStores();
  const openPage = useWebView();
  const loadConsumption = useLazyInit({ idPerson: stores.authStore.idPerson });

  return (request: PageRequest): Promise<void> => {
    const { charges } = stores.consumptionHorsForfaitStore;
    const readAfter = () => {
      charges.markStale();
      const client = graphClientFor(stores);
      return Promise.all([loadConsumption(), reloadLines(stores, client)]);
    };
    return openPage({ ...request, readAfter });
  };
}
