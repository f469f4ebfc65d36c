import { NavigationScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Notifications: undefined;
  }
}

export const notificationRoutes: RouteRow[] = [
  {
    name: NavigationScreens.Notifications,
    screen: lazyScreen(async () => (await import('./screens/NotificationsScreen')).NotificationsScreen),
  },
];
