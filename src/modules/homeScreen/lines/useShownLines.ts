import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

/** The lines that get a card: all of them, but only the current one for whoever uses somebody else's. */
export function useShownLines(): KnownContract[] {
  const { lineSelectoreStore } = useStores();
  const { isDelegatedOrRestricted } = useProfileRights();
  if (!isDelegatedOrRestricted) return lineSelectoreStore.shownLines;
  return lineSelectoreStore.currentContract ? [lineSelectoreStore.currentContract] : [];
}
