import { soon } from '@/modules/soon';
import { NavigationScreens, RootScreens } from '@/navigation/routeNames';
import type { NestedParams } from '@/navigation/RouteParams';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    BoxHandler: NestedParams | undefined;
    OnBoardingFixe: undefined;
  }
}

export const boxHandlerRoutes: RouteRow[] = soon(
  'box',
  NavigationScreens.BoxHandler,
  RootScreens.ONBOARDING_FIXE_NAVIGATOR,
);
