import { useStores } from '@/core/stores';

/** Whether every contract of the person has ended; false as long as that isn't known. */
export const useIsAllContractsCancelled = () => ({
  isAllContractsCancelled: useStores().authStore.isCancelledCustomers,
});
