import type { Stores } from '@/core/stores';
import { IconName } from '@/design/icons/iconNames';
import { AssistanceTab } from '@/modules/assistance/routes';
import { MainAccount } from '@/modules/myAccount/routes';
import { LinesTab } from '@/modules/myLinesNew/routes';
import { ShopTab } from '@/modules/shopping/routes';
import { BottomTapScreens } from '@/navigation/routeNames';
import type { TabRow } from '@/navigation/TabNavigator';
import { profileRightsOf } from '@/screenHelpers/customer/useProfileRights';

import { HomeTab } from './navigation/HomeTab';
import { t } from './wording.fr';

const isCustomer = ({ authStore }: Stores) => !authStore.isCancelledCustomers;

const usesLinesOfOthers = ({ lineSelectoreStore }: Stores) =>
  profileRightsOf(lineSelectoreStore.clientCategorySolvanta).isDelegatedOrRestricted;

/** The tabs, from left to right. Each screen comes from its feature. */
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
    screen: LinesTab,
  },
  {
    name: BottomTapScreens.HOME_SHOP_NAVIGATOR,
    label: () => t('common.myStore'),
    icon: IconName.SHOPPING_BAG,
    screen: ShopTab,
    when: isCustomer,
  },
  {
    name: BottomTapScreens.ASSISTANCE_NAVIGATOR,
    label: () => t('common.help'),
    icon: IconName.QUESTION_CIRCLE,
    screen: AssistanceTab,
  },
  {
    name: BottomTapScreens.MY_ACCOUNT_NAVIGATOR,
    label: () => t('common.account'),
    icon: IconName.USER,
    screen: MainAccount,
  },
];
