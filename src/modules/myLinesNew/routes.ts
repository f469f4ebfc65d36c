/*
 * Lists the screens reached from a line's cockpit, and declares the parameters they take. Three
 * screens are imported at once, while the other two come through a dynamic import inside
 * `lazyScreen`.
 */
import { ConsumptionScreen } from '@/modules/consumption';
import { MyLinesRouteName, OfferScreen, OptionsScreen } from '@/modules/myLines';
import type { NestedParams } from '@/navigation/RouteParams';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import { ScreenName } from './routeNames';
import { t } from './wording.fr';

/**
 * Merges into the app-wide interface, so each key must equal the string under which the route is
 * registered. `undefined` marks a route that takes no parameters.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MyLinesNewNavigator: NestedParams<'MylinesBottomNavigator'> | undefined;
    ConsumptionScreen: { params?: { source?: string } } | undefined;
    OfferScreen: undefined;
    OptionsScreen: undefined;
    ManageLineScreen: undefined;
    ChildLineOptionsScreen: undefined;
  }
}

/** The screens that the cockpit of a line leads to. */
export const cockpitRoutes: RouteRow[] = [
  { name: MyLinesRouteName.ConsumptionScreen, screen: ConsumptionScreen },
  {
    name: MyLinesRouteName.OfferScreen,
    screen: OfferScreen,
    // As a function, this looks the title up when the options are asked for, not when the module
    // loads.
    options: () => ({ title: t('modules.myLines.offer.titleMobile') }),
  },
  {
    name: MyLinesRouteName.OptionsScreen,
    screen: OptionsScreen,
    options: () => ({ title: t('modules.myLines.options.title') }),
  },
  {
    name: ScreenName.MANAGE_LINE_SCREEN,
    screen: lazyScreen(async () => (await import('./manageLine/ManageLineScreen')).ManageLineScreen),
  },
  {
    name: ScreenName.CHILD_LINE_OPTIONS_SCREEN,
    screen: lazyScreen(
      async () => (await import('./childMode/ChildLineOptionsScreen')).ChildLineOptionsScreen,
    ),
  },
];

export { Main as LinesTab } from './Main';
