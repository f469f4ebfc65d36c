import type { Stores } from '@/core/stores';
import { IconName } from '@/design/icons/iconNames';
import { HomeTab } from '@/modules/homeScreen';
import { Main } from '@/modules/myLinesNew/Main';
import { AccountTab, soonTab } from '@/modules/soon';
import { BottomTapScreens } from '@/navigation/routeNames';
import type { TabRow } from '@/navigation/TabNavigator';
import { profileRightsOf } from '@/screenHelpers/customer/useProfileRights';

import { t } from './wording.fr';

const isCustomer = ({ authStore }: Stores) => !authStore.isCancelledCustomers;

const usesLinesOfOthers = ({ lineSelectoreStore }: Stores) =>
  profileRightsOf(lineSelectoreStore.clientCategorySolvanta).isDelegatedOrRestricted;

/** The tabs, from left to right. A feature puts its own screen in its place. */
export const tabs: TabRow[] = [
  {
    name: BottomTapScreens.HOME_SCREEN,
    label: () => t('common.home'),
    icon: IconName.HOME,
    screen: HomeTab,
  },
  {
    name: BottomTapScreens.MY_NEW_LINES_NAVIGATOR,
    label: (stores) => t(usesLinesOfOthers(stores) ? 'common.line' : 'common.lines'),
    icon: IconName.BOX_MOBILE,
    screen: Main,
  },
  {
    name: BottomTapScreens.HOME_SHOP_NAVIGATOR,
    label: () => t('common.myStore'),
    icon: IconName.SHOPPING_BAG,
    screen: soonTab('shop'),
    when: isCustomer,
  },
  {
    name: BottomTapScreens.ASSISTANCE_NAVIGATOR,
    label: () => t('common.help'),
    icon: IconName.QUESTION_CIRCLE,
    screen: soonTab('assistance'),
  },
  {
    name: BottomTapScreens.MY_ACCOUNT_NAVIGATOR,
    label: () => t('common.account'),
    icon: IconName.USER,
    screen: AccountTab,
  },
];
