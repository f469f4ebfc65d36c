import { graphClientFor } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';

import { useHealing } from '../screen/useHealing';

/**
 * For observing screens that list the lines: asks again for their names and their order, where these failed. Every
 * line can be used meanwhile, so there is no notice.
 */
export function useNamesAndOrderHealing(): void {
  const stores = useStores();
  const { authStore, kaleon, lineSelectoreStore } = stores;
  const client = () => graphClientFor(stores, authStore.authToken);
  const trace = (error: unknown) => kaleon.traceError(error, 'useNamesAndOrderHealing');
  useHealing(lineSelectoreStore.haveNamesFailed, () =>
    lineSelectoreStore.fetchPersonalizedContracts(client()).catch(trace),
  );
  useHealing(lineSelectoreStore.hasOrderFailed, () =>
    lineSelectoreStore.initLinesOrder(client()).catch(trace),
  );
}
