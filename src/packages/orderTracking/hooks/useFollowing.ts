import type { Following } from '@/core/gateway/Order';
import { useIsThere, useResolverNavigate } from '@/packages/kit';

import type { OrderDetails } from '../models/OrderDetails';
import { useStore } from '../stores';
import { textsAt } from '../wording.fr';

const text = textsAt('hooks.useFollowing');

/** How what is done to an order is followed to its end. `deed` names it for whoever has left meanwhile. */
export function useFollowing(order: OrderDetails) {
  const ordersStore = useStore('ordersStore');
  const isThere = useIsThere();
  const navigate = useResolverNavigate();
  return <Value = void>(deed: string): Following<Value> => ({
    changes: [order.detail],
    alsoShownBy: [ordersStore.list],
    read: () => ordersStore.refreshOrder(order),
    isThere,
    news: ({ outcome }) => ({
      title: text(deed, { id: order.id }),
      description: text(outcome),
      onPress: () => navigate({ name: 'OrderTrackingScreen', path: '/suivi-commande' }),
    }),
  });
}
