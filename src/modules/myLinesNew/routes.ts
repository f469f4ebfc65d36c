import { ConsumptionScreen } from '@/modules/consumption';
import { MyLinesRouteName, OfferScreen, OptionsScreen } from '@/modules/myLines';
import { soon } from '@/modules/soon';
import type { NestedParams } from '@/navigation/RouteParams';
import type { RouteRow } from '@/navigation/routes';

import { ScreenName } from './routeNames';
import { withHeader } from './withHeader';
import { t } from './wording.fr';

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

/** The screens that the cockpit of a line leads to. Each takes the place that `soon` keeps for it. */
export const cockpitRoutes: RouteRow[] = [
  { name: MyLinesRouteName.ConsumptionScreen, screen: ConsumptionScreen },
  {
    name: MyLinesRouteName.OfferScreen,
    screen: OfferScreen,
    options: () => ({ title: t('modules.myLines.offer.titleMobile') }),
  },
  {
    name: MyLinesRouteName.OptionsScreen,
    screen: OptionsScreen,
    options: () => ({ title: t('modules.myLines.options.title') }),
  },
  ...soon('line', ScreenName.MANAGE_LINE_SCREEN),
  ...withHeader(
    'modules.myLinesNew.childMode.childLineOptions.title',
    soon('options', ScreenName.CHILD_LINE_OPTIONS_SCREEN),
  ),
];

export { Main as LinesTab } from './Main';
