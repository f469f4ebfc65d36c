import { soon } from '@/modules/soon';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    UberizationScreen: undefined;
    UberizationAlreadyRatedScreen: undefined;
  }
}

export const uberizationRoutes: RouteRow[] = soon(
  'technician',
  'UberizationScreen',
  'UberizationAlreadyRatedScreen',
);
