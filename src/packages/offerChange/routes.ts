/*
 * Declares the screens of the journey with their paths and their look on native and web, then
 * derives the adviser twins. The offer detail can be reached as a modal nested in the offers or
 * the cart, and as a route of its own; both ways use the same component.
 */
import { NativeRouteOptions, withAdviserTwins } from '@/packages/kit';
import type { PackageRoute } from '@/packages/kit';

import { CartScreen } from './screens/CartScreen';
import { CguMobileScreen } from './screens/CguScreen';
import { ChangeMyOfferScreen } from './screens/ChangeMyOfferScreen';
import { ConfirmationScreen } from './screens/ConfirmationScreen';
import { OfferDetailScreen } from './screens/OfferDetailScreen';
import { OrderDetailsScreen } from './screens/OrderDetailsScreen';
import { t } from './wording.fr';

const journey = '/changement-forfait/:contractId';
const cart = `${journey}/panier/:offerId`;

/**
 * The preset is spread after the title, so a title inside a preset would win over the wording.
 */
const native = (key: string, preset: keyof typeof NativeRouteOptions) => ({
  title: t(`routes.${key}.title`),
  ...NativeRouteOptions[preset],
});
/**
 * The path is relative to the parent: under the cart it gives the same address as
 * CartOfferDetailScreen.
 */
const withOfferDetail = { modals: [{ path: ':offerSlug', component: OfferDetailScreen }] };
const offerDetail: Pick<PackageRoute, 'component' | 'params'> = {
  component: OfferDetailScreen,
  params: { native: native('offer-detail', 'modal'), web: { presentation: 'modal' } },
};

const customerRoutes: PackageRoute[] = [
  {
    name: 'ChangeMyOfferScreen',
    path: journey,
    component: ChangeMyOfferScreen,
    params: { native: native('change-my-offer', 'header'), web: withOfferDetail },
  },
  { name: 'OfferDetailScreen', path: `${journey}/:offerSlug`, ...offerDetail },
  {
    name: 'CartScreen',
    path: cart,
    component: CartScreen,
    params: { native: native('cart', 'header'), web: withOfferDetail },
  },
  { name: 'CartOfferDetailScreen', path: `${cart}/:offerSlug`, ...offerDetail },
  // A tablet, and a browser on a computer, show the conditions over the cart, without this route.
  {
    name: 'CguScreen',
    path: `${journey}/cgu-screen`,
    component: CguMobileScreen,
    params: { native: { title: ' ' }, web: { presentation: 'page' } },
  },
  {
    name: 'ConfirmationScreen',
    path: `${journey}/confirmation/:orderid`,
    component: ConfirmationScreen,
    params: { native: { ...native('confirmation', 'noBackButton'), gestureEnabled: false } },
  },
  {
    name: 'OrderDetailsScreen',
    path: '/details-commande/:contractId',
    component: OrderDetailsScreen,
    params: { native: native('order-details', 'modal'), web: { presentation: 'page' } },
  },
];

/**
 * Every name but ConfirmationScreen is passed on. In useJourney, goTo adds Cdc to the name for an
 * adviser, so a route that it accepts must stay in this list.
 */
export const routes = withAdviserTwins(
  customerRoutes,
  customerRoutes.map(({ name }) => name).filter((name) => name !== 'ConfirmationScreen'),
);
