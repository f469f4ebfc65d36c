import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import { ScreenName } from './routeNames';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    AssocExplanation: undefined;
    GigaDonFirstScreen: undefined;
    GigaDonHub: undefined;
    GigaGiftStepper: undefined;
    GigaDonEndScreen: { givenVolume: number; isBoostOnly?: boolean };
    GigaDonErrorScreen: undefined;
  }
}

export const gigaDonRoutes: RouteRow[] = [
  {
    name: ScreenName.GIGA_HOME_SCREEN,
    screen: lazyScreen(async () => (await import('./screens/GigaDonFirstScreen')).GigaDonFirstScreen),
  },
  {
    name: ScreenName.GIGA_HUB,
    screen: lazyScreen(async () => (await import('./screens/GigaDonHub')).GigaDonHub),
  },
  {
    name: ScreenName.ASSOC_EXPLANATION,
    screen: lazyScreen(async () => (await import('./screens/GigaDonHub')).AssocExplanation),
  },
  {
    name: ScreenName.GIGA_STEPPER,
    screen: lazyScreen(async () => (await import('./screens/GigaGiftStepper')).GigaGiftStepper),
  },
  {
    name: ScreenName.GIGA_END_SCREEN,
    screen: lazyScreen(async () => (await import('./screens/GigaDonEndScreen')).GigaDonEndScreen),
    options: { gestureEnabled: false },
  },
  {
    name: ScreenName.GIGA_ERROR,
    screen: lazyScreen(async () => (await import('./screens/GigaDonErrorScreen')).GigaDonErrorScreen),
  },
];
