/*
 * Joins the route rows of the features into one list and shows the navigator over it, together
 * with the services that run while a customer is signed in. `runSignedInCode` requires this
 * module, and the first such call runs it with whatever it imports. That happens ahead of need for
 * a returning customer, once the tokens are there, or else when the authenticated route loads its
 * screen. A plain import from code that runs at the start would bring that work forward to the
 * start. The rows are spread in once, when the module runs, so the order written here is the order
 * the navigator gets.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { accountFormRoutes } from '@/modules/accountForm/routes';
import { assistanceRoutes } from '@/modules/assistance/routes';
import { blockedCallsRoutes } from '@/modules/blockedCalls/routes';
import { boxHandlerRoutes } from '@/modules/boxHandler/routes';
import { cancelledCustomerRoutes } from '@/modules/cancelledCustomers/routes';
import { chatRoutes } from '@/modules/chat/routes';
import { consumptionRoutes } from '@/modules/consumption/routes';
import { customizeMyLinesRoutes } from '@/modules/customizeMyLines/routes';
import { developerRoutes } from '@/modules/developer';
import { equipmentReturnRoutes } from '@/modules/equipmentReturn/routes';
import { esimRoutes } from '@/modules/esim/routes';
import { gigaDonRoutes } from '@/modules/gigaDon/routes';
import { holderChangeRoutes } from '@/modules/holderChange/routes';
import { discountRoutes } from '@/modules/homeScreen/routes';
import { invoiceRoutes } from '@/modules/invoices/routes';
import { meiliSearchRoutes } from '@/modules/meiliSearch/routes';
import { mobileNetworkRoutes } from '@/modules/mobileNetwork/routes';
import { myAccountRoutes } from '@/modules/myAccount/routes';
import { equipmentRoutes } from '@/modules/myLines/equipment/routes';
import { lineDetailRoutes } from '@/modules/myLines/routes';
import { attachLineRoutes } from '@/modules/myLinesNew/attachLine/routes';
import { boostDataRoutes } from '@/modules/myLinesNew/boostData/routes';
import { cockpitRoutes } from '@/modules/myLinesNew/routes';
import { usePollOnAppChange } from '@/modules/notifications';
import { notificationRoutes } from '@/modules/notifications/routes';
import { offerChangeRoutes } from '@/modules/offerChange/routes';
import { onBoardingRoutes } from '@/modules/onBoarding/routes';
import { orderTrackingRoutes } from '@/modules/orderTracking/routes';
import { shoppingRoutes } from '@/modules/shopping/routes';
import { uberizationRoutes } from '@/modules/uberization/routes';
import { uniqueIdRoutes } from '@/modules/uniqueID/routes';
import { RootScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';
import { AuthenticatedNavigator } from '@/navigation/AuthenticatedNavigator';
import { TabNavigator } from '@/navigation/TabNavigator';
import { webviewRoute } from '@/screens/webviewRoute';

import { useSignedInServices } from './navigation/useSignedInServices';
import { tabs } from './tabs';

/**
 * Ties the tabs to a component without props, as a route row needs it. It has to stay outside of
 * any render: a component created anew each time would be another type to React, which would then
 * mount the tabs again and lose their state.
 */
const Tabs = () => <TabNavigator tabs={tabs} />;

/** The stack of a signed-in customer, which opens on its first route. Each feature has one line here. */
export const signedInRoutes: RouteRow[] = [
  ...onBoardingRoutes,
  { name: RootScreens.BOTTOM_TAB_NAVIGATOR, screen: Tabs },
  ...accountFormRoutes,
  ...assistanceRoutes,
  ...blockedCallsRoutes,
  ...boxHandlerRoutes,
  ...chatRoutes,
  ...consumptionRoutes,
  ...customizeMyLinesRoutes,
  ...equipmentReturnRoutes,
  ...esimRoutes,
  ...gigaDonRoutes,
  ...discountRoutes,
  ...invoiceRoutes,
  ...meiliSearchRoutes,
  ...mobileNetworkRoutes,
  ...myAccountRoutes,
  ...equipmentRoutes,
  ...cancelledCustomerRoutes,
  ...holderChangeRoutes,
  ...lineDetailRoutes,
  ...attachLineRoutes,
  ...boostDataRoutes,
  ...cockpitRoutes,
  ...notificationRoutes,
  ...offerChangeRoutes,
  ...orderTrackingRoutes,
  ...shoppingRoutes,
  ...uberizationRoutes,
  ...uniqueIdRoutes,
  webviewRoute,
  {
    name: RootScreens.ERROR,
    screen: lazyScreen(async () => (await import('@/screens/GenericErrorScreen')).GenericErrorScreen),
  },
  ...developerRoutes,
];

/** Everything that a signed-in customer can reach. */
export const SignedIn = observer(function SignedIn() {
  // The effects of these services begin when this component mounts and are cleaned up when it
  // goes, for instance the reaction that watches for the loss of the last line. React runs the
  // effects of children first, so `authenticatedNavigatorLoaded` turns true after those of the
  // navigator mounted along with it. The call also reads `homeStore`, which has the features'
  // stores built now if `useSignedInCode` has not come to it yet.
  useSignedInServices();
  // A hook like the services above, so no condition or early return may come before it.
  usePollOnAppChange(useStores().notificationsStore);
  // The whole list goes down, including rows whose toggle is off: nothing is filtered here. It is
  // the same array on each render, so the prop does not change by itself.
  return <AuthenticatedNavigator routes={signedInRoutes} />;
});
