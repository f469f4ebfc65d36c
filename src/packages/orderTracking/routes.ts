/*
 * Declares the screens of order tracking as a list of routes, each tying a name and a path to a
 * component and its native header options. The route helper fills in what they share, and a preset
 * such as modal or form changes how a screen is presented. The finished list goes through
 * withAdviserTwins together with the names OrdersList and OrderDetail, so renaming either route
 * means changing it there too. Titles are worded once, when the module loads.
 */
import { greyHeaderStyle } from '@/components/layout/sharedStyles';
import { NativeRouteOptions, withAdviserTwins } from '@/packages/kit';
import type { PackageRoute } from '@/packages/kit';

import { CancelOrderScreen } from './screens/CancelOrderScreen';
import { ExchangeScreen } from './screens/ExchangeScreen';
import { InstallAppointmentScreen } from './screens/InstallAppointmentScreen';
import { ModifyAppointment } from './screens/ModifyAppointment';
import { OfferDetailScreen } from './screens/OfferDetailScreen';
import { OfferReturnDetailScreen, OfferReturnScreen } from './screens/OfferReturnScreen';
import { OrderDetailScreen } from './screens/OrderDetailScreen';
import { OrderSearchScreen } from './screens/OrderSearchScreen';
import { OrdersScreen } from './screens/OrdersScreen';
import { PaymentConfirmationScreen } from './screens/PaymentConfirmationScreen';
import { PaymentDetailScreen } from './screens/PaymentDetailScreen';
import { PayMyOrderScreen } from './screens/PayMyOrderScreen';
import { ReshippingSimScreen } from './screens/ReshippingSimScreen';
import { t } from './wording.fr';

const { header, modal, noBackButton } = NativeRouteOptions;
/** A swipe would throw away what was typed. */
const form = { ...modal, gestureEnabled: false };

/**
 * The title is a wording key, not a text: 'orders' reads routes.orders.title. The tail is appended
 * as it is, so '/detail/:orderId' becomes /suivi-commande/detail/:orderId. The preset is spread
 * last and therefore wins over the title and header style if it sets the same options.
 */
const route = (
  name: string,
  tail: string,
  component: PackageRoute['component'],
  title: string,
  preset: object = header,
): PackageRoute => ({
  name,
  path: `/suivi-commande${tail}`,
  component,
  params: { native: { title: t(`routes.${title}.title`), headerStyle: greyHeaderStyle, ...preset } },
});

/**
 * Renaming a parameter here renames it in the path of every route that addresses one offer.
 */
const ofOffer = ':orderId/:offerId';

/**
 * Names and components don't always match: the ModifyAppointment route opens
 * InstallAppointmentScreen, while the ModifyAppointment component serves the two routes ending in
 * Native. PayMyOrderScreen is reached with and without a status and code, so it can't count on
 * them. OrderSearch skips the helper, and so has neither the common path prefix nor a native
 * title.
 */
export const routes = withAdviserTwins(
  [
    route('OrdersList', '', OrdersScreen, 'orders'),
    route('OrderDetail', '/detail/:orderId', OrderDetailScreen, 'order-detail'),
    route('OfferDetail', '/offer-detail/:offerId', OfferDetailScreen, 'offer-detail'),
    route('OfferReturn', `/detail/${ofOffer}/retours`, OfferReturnScreen, 'offer-return'),
    route(
      'OfferReturnDetails',
      `/detail/${ofOffer}/retours/detail`,
      OfferReturnDetailScreen,
      'offer-return-details',
    ),
    route('InstallAppointment', `/installation/${ofOffer}`, InstallAppointmentScreen, 'install-appointment'),
    route(
      'ModifyAppointment',
      `/installation/${ofOffer}/:action`,
      InstallAppointmentScreen,
      'modify-appointment',
      modal,
    ),
    route(
      'ModifyAppointmentNative',
      `/modifier-rdv/${ofOffer}/:action`,
      ModifyAppointment,
      'modify-appointment',
      form,
    ),
    route(
      'RescheduleAppointmentNative',
      `/reprise-rdv/${ofOffer}/:action`,
      ModifyAppointment,
      'reshedule-appointment',
      form,
    ),
    route('PaymentDetail', '/detail-paiement/:orderId', PaymentDetailScreen, 'payment-detail'),
    route('PayOrder', '/paiement-commande/:orderId', PayMyOrderScreen, 'pay-order'),
    route(
      'PaymentConfirmation',
      '/confirmation-paiement/:orderId',
      PaymentConfirmationScreen,
      'pay-order',
      noBackButton,
    ),
    route('PaymentStatus', '/paiement-commande/:orderId/:status/:code', PayMyOrderScreen, 'pay-order'),
    route('CancelOrder', '/annulation-commande/:orderId', CancelOrderScreen, 'cancel-order', noBackButton),
    route('ReshippingSim', `/reexpedition-carte-sim/${ofOffer}`, ReshippingSimScreen, 'reshipping-sim'),
    route('Exchange', `/retractation/${ofOffer}`, ExchangeScreen, 'exchange'),
    { name: 'OrderSearch', path: '/order-search', component: OrderSearchScreen },
  ],
  ['OrdersList', 'OrderDetail'],
);
