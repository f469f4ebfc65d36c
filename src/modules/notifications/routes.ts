import { NavigationScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

export const notificationRoutes: RouteRow[] = [
  {
    name: NavigationScreens.Notifications,
    screen: lazyScreen(async () => (await import('./screens/NotificationsScreen')).NotificationsScreen),
  },
];
