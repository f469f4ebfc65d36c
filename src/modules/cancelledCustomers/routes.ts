import { RootScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** With `hideTitle`, a bar with a way back stands in place of the large title. */
    MyLinesCustomerCancelledScreen: { hideTitle?: boolean } | undefined;
  }
}

export const CancelledCustomerHomeScreen = lazyScreen(
  async () => (await import('./screens/CancelledCustomerHomeScreen')).CancelledCustomerHomeScreen,
);

export const MyLinesCustomerCancelledScreen = lazyScreen(
  async () => (await import('./screens/MyLinesCustomerCancelledScreen')).MyLinesCustomerCancelledScreen,
);

export const cancelledCustomerRoutes: RouteRow[] = [
  { name: RootScreens.MY_LINES_CUSTOMER_CANCELLED_SCREEN, screen: MyLinesCustomerCancelledScreen },
];
