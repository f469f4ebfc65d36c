export { useIsAllContractsCancelled } from '@/screenHelpers/customer/useIsAllContractsCancelled';

export { CANCELLED_CUSTOMERS_DATA } from './documents';
export { useLazyInit } from './loadCancelledCustomers';
export { CancelledCustomerHomeScreen, MyLinesCustomerCancelledScreen } from './routes';
