import { ForgottenPwdScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    UniqueIdScreen: Record<string, never> | undefined;
  }
}

export const uniqueIdRoutes: RouteRow[] = [
  {
    name: ForgottenPwdScreens.UNIQUE_ID,
    screen: lazyScreen(async () => (await import('./screens/UniqueIdScreen')).UniqueIdScreen),
    options: { gestureEnabled: false },
  },
];
