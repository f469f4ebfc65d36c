import { developerLoginRoutes } from '@/modules/developer';
import { LoginScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';
import { webviewRoute } from '@/screens/webviewRoute';

import type { InterstitialParams } from './helpers/useConnection';
import { Interstitial } from './screens/Interstitial';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    NextLogin: undefined;
    Interstitial: InterstitialParams | undefined;
  }
}

/** The screens before a sign-in. New customers begin on the interstitial, so its code is there at once. */
export const routes: RouteRow[] = [
  {
    name: LoginScreens.NEXT_LOGIN_SCREEN,
    screen: lazyScreen(async () => (await import('./screens/NextLogin')).NextLogin),
    options: { headerShown: false, title: 'Ardex' },
  },
  {
    name: LoginScreens.INTERSTITIAL_SCREEN,
    screen: Interstitial,
    options: { headerShown: false, gestureEnabled: false, title: 'Ardex' },
  },
  webviewRoute,
  ...developerLoginRoutes,
];
