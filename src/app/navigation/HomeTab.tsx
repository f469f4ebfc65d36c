/*
 * Shows the screen for cancelled customers once all contracts are cancelled, and the usual home
 * screen otherwise.
 */
import { observer } from 'mobx-react-lite';

import { CancelledCustomerHomeScreen, useIsAllContractsCancelled } from '@/modules/cancelledCustomers';
import { HomeScreen } from '@/modules/homeScreen';

export const HomeTab = observer(function HomeTab() {
  const { isAllContractsCancelled } = useIsAllContractsCancelled();
  return isAllContractsCancelled ? <CancelledCustomerHomeScreen /> : <HomeScreen />;
});
