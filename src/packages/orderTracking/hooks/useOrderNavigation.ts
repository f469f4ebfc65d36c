import { useOauth, useResolverNavigate } from '@/packages/kit';

import { useStore } from '../stores';

/** The ways to the list and to an order, which for advisers are the twins that name the customer. */
export function useOrderNavigation() {
  const navigate = useResolverNavigate();
  const { isCDCorCDV: isAdviser } = useOauth().user;
  const ordersStore = useStore('ordersStore');
  const open = (name: string, params?: object) =>
    navigate(
      isAdviser
        ? { name: `${name}Cdc`, params: { ...params, personId: ordersStore.personId } }
        : { name, params },
    );
  return { toList: () => open('OrdersList'), toOrder: (orderId: string) => open('OrderDetail', { orderId }) };
}
