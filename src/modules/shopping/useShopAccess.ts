import { useStores } from '@/core/stores';

import { getTypeLine4GOr5GBox, getTypelineContractId } from './rules';

/** Which pages fit the customer, and for which contract. For an observing component. */
export function useShopAccess() {
  const { lineSelectoreStore, myLinesStore, shoppingStore } = useStores();
  const { faiContractId = '', currentContractId = '' } = lineSelectoreStore;
  return {
    accessType: getTypeLine4GOr5GBox(myLinesStore.contracts) ?? shoppingStore.accountType,
    contractId: getTypelineContractId(shoppingStore.accountType, faiContractId, currentContractId),
  };
}
