import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MobileNetwork: undefined;
  }
}

export const mobileNetworkRoutes: RouteRow[] = [
  {
    name: 'MobileNetwork',
    screen: lazyScreen(async () => (await import('./MobileNetworkHome')).MobileNetworkHome),
  },
];
