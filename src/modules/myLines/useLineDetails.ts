import { fewAtOnce } from '@/core/gateway/fewAtOnce';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { useLoadInView } from '@/screenHelpers/screen/useLoadInView';

import { reloadLines } from './reloadLines';
import { detailOf } from './store/LineDetails';
import type { DetailName } from './store/LineDetails';

/**
 * For observing screens: asks for what they show of the line on view, or of others, after each load of the lines
 * anew. Returns the retry.
 */
export function useLineDetails(names: DetailName[], others?: KnownContract[]): () => Promise<void> {
  const stores = useStores();
  const client = useProvidedGraphClient();
  const { details, isError, loadDetails, rawContract } = stores.myLinesStore;
  const contracts = others ?? (rawContract ? [rawContract] : []);
  const entries = contracts.flatMap(({ id }) => names.map((name) => detailOf(details, name, id)));

  async function load() {
    if (isError) await reloadLines(stores, client);
    const request = { stores, client: fewAtOnce(client) };
    await Promise.all(contracts.map((contract) => loadDetails(request, names, contract)));
  }

  useLoadInView(entries, contracts.map(({ id }) => id).join(), load);
  return load;
}
