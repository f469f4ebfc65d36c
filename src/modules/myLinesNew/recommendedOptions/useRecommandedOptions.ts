/*
 * Ties the store's entry for the current line to the loading of it. `useLoadInView` receives the
 * entry, the line's id and `load`; the caller gets `load` back as well, to offer another try after
 * a failure.
 */
import type { Fetched } from '@/core/gateway/Fetched';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import type { OptionItem } from '@/modules/myLines';
import { useLoadInView } from '@/screenHelpers/screen/useLoadInView';

/** For observing components: the options and bonuses of the line on view, which it has loaded. */
export function useRecommandedOptions(): { advantages: Fetched<OptionItem[]>; load: () => unknown } {
  const client = useProvidedGraphClient();
  const { lineSelectoreStore, recommandedOptionsStore } = useStores();
  const { currentContract } = lineSelectoreStore;
  const id = currentContract?.id ?? '';
  const advantages = recommandedOptionsStore.contractAdvantagesFetchedMapping.at(id);
  // Without a current line this does nothing, although the hooks around it still run.
  const load = () => currentContract && recommandedOptionsStore.load(client, currentContract);
  useLoadInView([advantages], id, load);
  return { advantages, load };
}
