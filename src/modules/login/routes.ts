import { LoginScreens, RootScreens } from '@/navigation/routeNames';
import type { NestedParams } from '@/navigation/RouteParams';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';
import { webviewRoute } from '@/screens/webviewRoute';

import { LoginNavigator } from './LoginNavigator';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    LoginScreen: NestedParams | undefined;
    InAppBrowserErrorScreen: { errorCode?: string } | undefined;
    CriticalError: { errorCode?: string } | undefined;
  }
}

/** The stack of a customer who is not signed in. */
export const signedOutRoutes: RouteRow[] = [
  { name: RootScreens.LOGIN_SCREEN, screen: LoginNavigator },
  webviewRoute,
  {
    name: LoginScreens.IN_APP_BROWSER_ERROR_SCREEN,
    screen: lazyScreen(async () => (await import('./screens/ErrorScreen')).ErrorScreen),
    options: { gestureEnabled: false },
  },
];

/** What covers that stack when a sign-in fails. */
export const signInErrorRoutes: RouteRow[] = [
  {
    name: RootScreens.ERROR,
    screen: lazyScreen(async () => (await import('./screens/AuthentError')).AuthentError),
    options: { title: '' },
  },
  {
    name: RootScreens.CRITICAL_ERROR,
    screen: lazyScreen(async () => (await import('./screens/CriticalErrorScreen')).CriticalErrorScreen),
  },
];
