import { soon } from '@/modules/soon';
import { ForgottenPwdScreens } from '@/navigation/routeNames';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    UniqueIdScreen: Record<string, never> | undefined;
  }
}

export const uniqueIdRoutes: RouteRow[] = soon('credentials', ForgottenPwdScreens.UNIQUE_ID);
