import { useStores } from '@/core/stores';

/** Whether the home screen still waits for what the operator tells the customer. */
export const useHomeSkeleton = (): boolean => !useStores().notificationsStore.isDataFetched;
