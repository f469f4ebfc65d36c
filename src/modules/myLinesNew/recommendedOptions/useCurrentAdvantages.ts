import { useStores } from '@/core/stores';
import type { FetchedAdvantagesEntry } from '@/modules/myLines';

/** What is known of the current line's options and bonuses; nothing until they are loaded. */
export function useCurrentAdvantages(): FetchedAdvantagesEntry | undefined {
  const { lineSelectoreStore, recommandedOptionsStore } = useStores();
  const id = lineSelectoreStore.currentContract?.id;
  return recommandedOptionsStore.contractAdvantagesFetchedMapping.find(({ contractId }) => contractId === id);
}
