import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import { ConsumptionScreens } from './routeNames';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    PackageOverrun: undefined;
  }
}

/** The consumption screen itself is one of the cockpit's routes. */
export const consumptionRoutes: RouteRow[] = [
  {
    name: ConsumptionScreens.PACKAGE_OVERRUN_SCREEN,
    screen: lazyScreen(async () => (await import('./overrun/PackageOverrun')).PackageOverrun),
  },
];
