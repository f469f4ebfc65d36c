/*
 * Shows the cart of a chosen plan, with its basket, its options and the way to the conditions.
 * CartScreen turns the cart store to the offer id of the route, loads the offer and creates the
 * cart, with a skeleton or an error until both are there. CartScreenContent can then count on a
 * matching offer and an existing cart; it fetches the options and leads to the conditions.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import type { ReactNode } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Button } from '@/design/editions/offerChange';
import {
  useIsWebArea,
  useResolverNavigate,
  useResolverParams,
  useVisit,
  useWindowDimensions,
} from '@/packages/kit';
import { hostPage } from '@/platform/hostPage';

import { CartLayout, CartScreenSkeleton } from '../components/basket/CartLayout';
import { CartScreenDetails } from '../components/basket/CartScreenDetails';
import { CategoriesTabs, CategoriesTabsSkeleton } from '../components/options/CategoriesTabs';
import { useOptionFlow } from '../components/options/useOptionFlow';
import { useScreenTag, useScreenTrace } from '../hooks/useScreenTag';
import { useStore, useStores } from '../stores';
import type { OfferProposedStore } from '../stores/OfferProposedStore';
import { t } from '../wording.fr';
import { CguScreen } from './CguScreen';

const CartScreenContent = observer(function CartScreenContent({
  offer,
  children,
}: {
  offer: OfferProposedStore;
  children?: ReactNode;
}) {
  const { contractId, optionCheck } = useStore('cartStore');
  const navigate = useResolverNavigate();
  const { is } = useWindowDimensions();
  const isWebArea = useIsWebArea();
  const { overlays, describe, renderOption } = useOptionFlow(offer.id);
  const [isOpenCguModal, setIsOpenCguModal] = useState(false);
  // This component is rendered only once there is a cart id, so the basket in the tag has an id to
  // send.
  useScreenTag({ page: 'Panier', about: 'basket' });
  useVisit(() => offer.fetchOptions(), offer);

  // A narrow window on a computer is still the desk of an adviser, whose conditions stand over the cart.
  const hasOwnPage = isWebArea ? hostPage.isOnMobileDevice() : is.mobile;
  // The page gets the contract id alone and finds the offer in the store, while the modal is
  // handed the offer.
  const showConditions = () =>
    hasOwnPage ? navigate({ name: 'CguScreen', params: { contractId } }) : setIsOpenCguModal(true);
  // An empty list counts only after loading. Before that, or after a failure, LoadSwitch must stay
  // for the skeleton or the retry.
  const hasNoOption = offer.options.isLoaded && offer.optionListByCategory.length === 0;
  const options = !hasNoOption && (
    <LoadSwitch
      entry={offer.options}
      errorTitle={t('screens.CartScreen.option.error')}
      onRetry={() => offer.fetchOptions()}
      skeleton={<CategoriesTabsSkeleton />}
    >
      {(categories) => <CategoriesTabs categories={categories} renderOption={renderOption} />}
    </LoadSwitch>
  );

  return (
    <CartLayout
      renderBasket={(confirm) => (
        <CartScreenDetails offer={offer} onSeeOption={describe}>
          {confirm}
        </CartScreenDetails>
      )}
      options={options}
      confirm={
        // An option that is being checked would enter the basket behind the conditions.
        <Button disabled={optionCheck.isBusy} onClick={showConditions}>
          {t('components.ctas.confirm')}
        </Button>
      }
    >
      {isOpenCguModal && <CguScreen offer={offer} onClose={() => setIsOpenCguModal(false)} />}
      {overlays}
      {children}
    </CartLayout>
  );
});

export const CartScreen = observer(function CartScreen({ children }: { children?: ReactNode }) {
  const { offerStore, cartStore } = useStores();
  const offerId = useResolverParams()?.offerId ?? '';
  useScreenTrace('CartScreen');

  // Both calls run side by side, and a retry repeats both even if one alone has failed.
  const load = () => Promise.all([offerStore.fetchCartData(offerId), cartStore.createCart()]);
  const open = useEffectEvent(() => void load());
  // Must stand above the next effect: effects of a component run in order, so the store is turned
  // to this offer before createCart is called.
  useLayoutEffect(() => cartStore.openFor(offerId), [cartStore, offerId]);
  useLayoutEffect(() => open(), [cartStore, offerId]);

  // Failure is asked about first, since the skeleton below would hide the retry as long as the
  // offer or the cart is missing.
  if (offerStore.chosen.hasFailed || cartStore.createCartResponse.hasFailed) {
    return (
      <Screen header="none">
        <ErrorNotification title={t('screens.CartScreen.error')} onRetry={load} />
      </Screen>
    );
  }
  const offer = offerStore.chosen.value?.offer;
  // The store can still hold the offer of another address, so its id is compared and its presence
  // is not enough.
  if (offer?.id !== offerId || !cartStore.cartId) return <CartScreenSkeleton />;
  return <CartScreenContent offer={offer}>{children}</CartScreenContent>;
});
