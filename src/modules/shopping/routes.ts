/*
 * Declares the shop's routes and their parameters. Screens are imported inside lazyScreen's
 * callbacks, which keeps their code out of this module's own imports.
 */
import { RootScreens } from '@/navigation/routeNames';
import type { NestedParams } from '@/navigation/RouteParams';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

/**
 * Merges the shop's names into the shared interface of route parameters. Undefined marks a route
 * that takes none.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    HomeShopNavigator: NestedParams | undefined;
    HomeShopScreen: undefined;
    ShopScreen: undefined;
    MobileMigrationLineSelector: undefined;
  }
}

/**
 * Serves two route names below, so both open the same screen.
 */
const HomeShopScreen = lazyScreen(async () => (await import('./screens/HomeShopScreen')).HomeShopScreen);

/** Above the tabs, for links and for the way back from a change of plan. */
export const shoppingRoutes: RouteRow[] = [
  { name: 'HomeShopScreen', screen: HomeShopScreen },
  { name: RootScreens.SHOPPING_SCREEN, screen: HomeShopScreen },
  {
    name: 'MobileMigrationLineSelector',
    screen: lazyScreen(
      async () => (await import('./screens/MobileMigrationLineSelector')).MobileMigrationLineSelector,
    ),
  },
];

export const ShopTab = lazyScreen(async () => (await import('./Main')).Main);
