import { useIsThere, useResolverNavigate } from '@/packages/kit';

import type { Telling } from '../documents/gateway';
import { textsAt } from '../wording.fr';

const text = textsAt('hooks.useFollowing');

/** How whoever has left hears of what is done to an order. `deed` names it. */
export function useFollowing(order: { id: string }) {
  const isThere = useIsThere();
  const navigate = useResolverNavigate();
  return <Value = void>(deed: string): Telling<Value> => ({
    isThere,
    news: ({ outcome }) => ({
      title: text(deed, { id: order.id }),
      description: text(outcome),
      onPress: () => navigate({ name: 'OrderTrackingScreen', path: '/suivi-commande' }),
    }),
  });
}
