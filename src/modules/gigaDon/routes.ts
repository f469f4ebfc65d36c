import { soon } from '@/modules/soon';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    GigaDonHub: undefined;
  }
}

export const gigaDonRoutes: RouteRow[] = soon('gigaDon', 'GigaDonHub');
