import { useOauth, useResolverNavigate, useResolverParams } from '@/packages/kit';
import { externalUrls } from '@/packages/shared-helpers';

import { useStore } from '../stores';

type TwinnedRoute = 'ChangeMyOfferScreen' | 'OfferDetailScreen' | 'CartScreen' | 'CartOfferDetailScreen';

/** The ways from a screen, for a customer and for an adviser alike. */
export function useJourney() {
  const navigate = useResolverNavigate();
  const { user } = useOauth();
  const { contractId } = useStore('offerStore');
  const personId = useResolverParams()?.personId ?? user.personId ?? '';

  return {
    personId,
    goTo(route: TwinnedRoute, params?: { offerId?: string; offerSlug?: string }, replace?: boolean) {
      const name = user.isCDCorCDV ? `${route}Cdc` : route;
      navigate({ name, params: { contractId, ...(user.isCDCorCDV && { personId }), ...params }, replace });
    },
    /** Closes the package, for a route of the host. */
    leaveFor: (name: string) =>
      navigate({ name, path: externalUrls.AccountOffer(contractId), replace: true }),
  };
}
