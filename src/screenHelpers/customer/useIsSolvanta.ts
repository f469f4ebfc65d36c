import { useStores } from '@/core/stores';

/** Whether the current line's offer has family benefits, and what it costs less for them. */
export function useIsSolvanta() {
  const { homeStore, lineSelectoreStore } = useStores();
  const contractId = lineSelectoreStore.currentContractId ?? '';
  return {
    isSolvantaLine: homeStore.isSolvanta(contractId),
    currentContractDiscount: homeStore.contractDiscount(contractId),
  };
}
