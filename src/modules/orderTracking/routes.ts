import { RootScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    OrderTrackingScreen: undefined;
  }
}

export const orderTrackingRoutes: RouteRow[] = [
  {
    name: RootScreens.ORDER_TRACKING_SCREEN,
    screen: lazyScreen(async () => (await import('./OrderTrackingScreen')).OrderTrackingScreen),
  },
];
