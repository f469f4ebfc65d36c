import { soon } from '@/modules/soon';
import { RootScreens } from '@/navigation/routeNames';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** `route` is the package's screen to begin on. */
    MobileMigrationScreen: { contractId: string | null | undefined; route?: string };
  }
}

export const offerChangeRoutes: RouteRow[] = soon('planChange', RootScreens.MOBILE_MIGRATION_SCREEN);
