import { RootScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** `route` is the package's screen to begin on, and `fromPath` the route that its confirmation returns to. */
    MobileMigrationScreen: { contractId: string | null | undefined; route?: string; fromPath?: string };
  }
}

export const offerChangeRoutes: RouteRow[] = [
  {
    name: RootScreens.MOBILE_MIGRATION_SCREEN,
    screen: lazyScreen(async () => (await import('./MobileMigrationScreen')).MobileMigrationScreen),
  },
];
