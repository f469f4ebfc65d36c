import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import { ScreenName } from '../routeNames';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    BoostDataFirstScreen: undefined;
    BoostDataHub: undefined;
    BoostDataSaved: { contractId: string };
  }
}

export const boostDataRoutes: RouteRow[] = [
  {
    name: ScreenName.BOOST_DATA_FIRST_SCREEN,
    screen: lazyScreen(async () => (await import('./BoostDataFirstScreen')).BoostDataFirstScreen),
  },
  {
    name: ScreenName.BOOST_DATA_HUB,
    screen: lazyScreen(async () => (await import('./BoostDataHub')).BoostDataHub),
  },
  {
    name: ScreenName.BOOST_DATA_SAVED,
    screen: lazyScreen(async () => (await import('./BoostDataSaved')).BoostDataSaved),
    options: { gestureEnabled: false },
  },
];
