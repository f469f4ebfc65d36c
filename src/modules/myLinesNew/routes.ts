import { standardHeader } from '@/components/headers/standardHeader';
import type { Stores } from '@/core/stores';
import { ConsumptionScreen } from '@/modules/consumption';
import { MyLinesRouteName, OfferScreen, OptionsScreen } from '@/modules/myLines';
import { soon } from '@/modules/soon';
import { goBack } from '@/navigation/navigate';
import type { RouteRow } from '@/navigation/routes';

import { ScreenName } from './routeNames';
import { t } from './wording.fr';

/** Rows that share a header. It leads back, but not from an order that went through. */
const withHeader = (titleKey: string, rows: RouteRow[]): RouteRow[] =>
  rows.map((row) => ({
    ...row,
    options: ({ myLinesStore }: Stores) => ({
      ...standardHeader(goBack, 'myLinesNew'),
      ...(myLinesStore.boostSuccess && { headerLeft: () => null, headerBackVisible: false }),
      headerShown: true,
      title: t(titleKey),
    }),
  }));

/** The screens that the cockpit of a line leads to. Each takes the place that `soon` keeps for it. */
export const cockpitRoutes: RouteRow[] = [
  { name: MyLinesRouteName.ConsumptionScreen, screen: ConsumptionScreen },
  {
    name: MyLinesRouteName.OfferScreen,
    screen: OfferScreen,
    options: () => ({ title: t('modules.myLines.offer.titleMobile') }),
  },
  ...soon('equipment', MyLinesRouteName.EquipmentScreen),
  {
    name: MyLinesRouteName.OptionsScreen,
    screen: OptionsScreen,
    options: () => ({ title: t('modules.myLines.options.title') }),
  },
  ...withHeader(
    'modules.myLinesNew.boostData.title',
    soon(
      'boostData',
      ScreenName.BOOST_DATA_FIRST_SCREEN,
      ScreenName.BOOST_DATA_HUB,
      ScreenName.BOOST_DATA_SAVED,
    ),
  ),
  ...soon('line', ScreenName.MANAGE_LINE_SCREEN),
  ...withHeader(
    'modules.myLinesNew.childMode.childLineOptions.title',
    soon('options', ScreenName.CHILD_LINE_OPTIONS_SCREEN),
  ),
];
