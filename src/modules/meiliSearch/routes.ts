import { soon } from '@/modules/soon';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MeiliSearchScreen: undefined;
    MeiliSearchResultScreen: undefined;
  }
}

export const meiliSearchRoutes: RouteRow[] = soon(
  'assistance',
  'MeiliSearchScreen',
  'MeiliSearchResultScreen',
);
