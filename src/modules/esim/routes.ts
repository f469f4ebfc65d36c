import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** `parentScreen` is the route to return to afterwards. */
    EsimInstallScreen: { parentScreen?: string } | undefined;
  }
}

export const esimRoutes: RouteRow[] = [
  {
    name: 'EsimInstallScreen',
    screen: lazyScreen(async () => (await import('./screens/EsimInstallScreen')).EsimInstallScreen),
  },
];
