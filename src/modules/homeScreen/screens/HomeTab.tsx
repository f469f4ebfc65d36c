import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';

import { FormerCustomerHome } from './FormerCustomerHome';
import { HomeScreen } from './HomeScreen';

export const HomeTab = observer(function HomeTab() {
  return useStores().authStore.isCancelledCustomers ? <FormerCustomerHome /> : <HomeScreen />;
});
