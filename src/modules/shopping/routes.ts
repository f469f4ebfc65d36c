import { soon, soonTab } from '@/modules/soon';
import { RootScreens } from '@/navigation/routeNames';
import type { NestedParams } from '@/navigation/RouteParams';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    HomeShopNavigator: NestedParams | undefined;
    HomeShopScreen: undefined;
    ShopScreen: undefined;
    MobileMigrationLineSelector: undefined;
  }
}

export const shoppingRoutes: RouteRow[] = [
  ...soon('shop', 'HomeShopScreen', RootScreens.SHOPPING_SCREEN),
  ...soon('planChange', 'MobileMigrationLineSelector'),
];

export const ShopTab = soonTab('shop');
