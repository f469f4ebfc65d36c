/*
 * Adds the parameters of two screens to the navigation's types, and lists the route of the
 * discounts' details, whose module is imported on demand.
 */
import { NavigationScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    HomeScreen: { contractId?: string } | undefined;
    MyDiscountsDetails: undefined;
  }
}

export const discountRoutes: RouteRow[] = [
  {
    name: NavigationScreens.MyDiscountsDetails,
    screen: lazyScreen(
      async () => (await import('./screens/MyDiscountsDetailsScreen')).MyDiscountsDetailsScreen,
    ),
  },
];
