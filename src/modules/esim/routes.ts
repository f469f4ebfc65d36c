import { soon } from '@/modules/soon';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** `parentScreen` is the route to return to afterwards. */
    EsimInstallScreen: { parentScreen?: string } | undefined;
  }
}

export const esimRoutes: RouteRow[] = soon('esim', 'EsimInstallScreen');
