import { LoginScreens } from '@/navigation/routeNames';
import type { RouteRow } from '@/navigation/routes';
import { webviewRoute } from '@/screens/webviewRoute';

import { Interstitial } from './screens/Interstitial';
import { NextLogin } from './screens/NextLogin';

/** The screens before a sign-in. The first of them is what opens the application, so none is loaded late. */
export const routes: RouteRow[] = [
  {
    name: LoginScreens.NEXT_LOGIN_SCREEN,
    screen: NextLogin,
    options: { headerShown: false, title: 'Ardex' },
  },
  {
    name: LoginScreens.INTERSTITIAL_SCREEN,
    screen: Interstitial,
    options: { headerShown: false, gestureEnabled: false, title: 'Ardex' },
  },
  webviewRoute,
];
