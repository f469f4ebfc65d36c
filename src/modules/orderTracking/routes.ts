import { soon } from '@/modules/soon';
import { RootScreens } from '@/navigation/routeNames';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    OrderTrackingScreen: undefined;
  }
}

export const orderTrackingRoutes: RouteRow[] = soon('orders', RootScreens.ORDER_TRACKING_SCREEN);
