import { soon } from '@/modules/soon';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MobileNetwork: undefined;
  }
}

export const mobileNetworkRoutes: RouteRow[] = soon('mobileNetwork', 'MobileNetwork');
