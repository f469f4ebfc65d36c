import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { KnownContract } from '@/core/utils/contracts';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import { reloadLines } from './reloadLines';
import { detailOf } from './store/LineDetails';
import type { DetailName } from './store/LineDetails';

const due = [StoreStatus.OFFLINE, StoreStatus.STALE];

/**
 * For observing screens: asks for what they show of the line on view, or of others, after each load of the lines
 * anew, and again for what failed when the customer comes back. Gives the retry.
 */
export function useLineDetails(names: DetailName[], others?: KnownContract[]): () => Promise<void> {
  const stores = useStores();
  const client = useProvidedGraphClient();
  const { details, isError, loadDetails, rawContract } = stores.myLinesStore;
  const contracts = others ?? (rawContract ? [rawContract] : []);
  const entries = contracts.flatMap(({ id }) => names.map((name) => detailOf(details, name, id)));

  async function load() {
    if (isError) await reloadLines(stores, client);
    await Promise.all(contracts.map((contract) => loadDetails({ stores, client }, names, contract)));
  }

  const ids = contracts.map(({ id }) => id).join();
  const isDue = entries.some(({ status }) => due.includes(status));
  useFocusEffect((isFocused) => (isFocused ? void load() : undefined), [ids, isDue]);
  useHealing(
    entries.some(({ hasFailed }) => hasFailed),
    load,
  );
  return load;
}
