import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import { boxHandlerScreenList as screens } from '../boxHandlerScreenList';
import { KuboConnection } from '../scan/KuboConnection';
import { KuboSuccessConnect } from '../scan/KuboSuccessConnect';
import { ScanError } from '../scan/ScanError';
import { GateScreen } from '../signIn/GateScreen';
import { LoginScreen } from '../signIn/LoginScreen';
import { OAuthScreen } from '../signIn/OAuthScreen';

/** The ways to the box and into it, in the box manager and in the set-up alike. */
export const sharedRoutes: RouteRow[] = [
  { name: screens.LOGIN, screen: LoginScreen },
  {
    name: screens.PASSWORD,
    screen: lazyScreen(async () => (await import('../signIn/PasswordScreen')).PasswordScreen),
  },
  { name: screens.GATE, screen: GateScreen },
  { name: screens.OAUTH, screen: OAuthScreen },
  { name: screens.KUBO_CONNECTION, screen: KuboConnection },
  {
    name: screens.CAMERA,
    screen: lazyScreen(async () => (await import('../scan/CameraScreen')).CameraScreen),
  },
  { name: screens.SCAN_ERROR, screen: ScanError },
  { name: screens.KUBO_SUCCESS_CONNECT, screen: KuboSuccessConnect },
];
