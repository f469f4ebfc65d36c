import { observer } from 'mobx-react-lite';

import { standardHeader } from '@/components/headers/standardHeader';
import { flag } from '@/core/config/tables/flag';
import type { FlagName } from '@/core/flags/flagKeyNames';
import { useStores } from '@/core/stores';
import { developerRoutes } from '@/modules/developer';
import { discountRoutes } from '@/modules/homeScreen';
import { consumptionRoutes } from '@/modules/consumption/routes';
import { invoiceRoutes, invoicesListRoute } from '@/modules/invoices/routes';
import { cockpitRoutes } from '@/modules/myLinesNew/routes';
import { notificationRoutes } from '@/modules/notifications/routes';
import { usePollOnAppChange } from '@/modules/notifications/usePollOnAppChange';
import { soon, SoonScreen } from '@/modules/soon';
import { AuthenticatedNavigator } from '@/navigation/AuthenticatedNavigator';
import { goBack } from '@/navigation/navigate';
import { ForgottenPwdScreens, NavigationScreens, RootScreens } from '@/navigation/routeNames';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';
import { TabNavigator } from '@/navigation/TabNavigator';
import { webviewRoute } from '@/screens/webviewRoute';

import { useSignedInServices } from './navigation/useSignedInServices';
import { tabs } from './tabs';
import { t } from './wording.fr';

const onlyWith = (name: FlagName, rows: RouteRow[]): RouteRow[] =>
  rows.map((row) => ({
    ...row,
    when: ({ distantConfigStore }) => distantConfigStore.isToggleActive(flag[name]),
  }));

const Tabs = () => <TabNavigator tabs={tabs} />;

/**
 * Every route above the tabs. A feature's routes come as one list, in the place that `soon` keeps for them;
 * until then each says that it isn't there yet. No name stands here twice.
 */
const signedInRoutes: RouteRow[] = [
  { name: RootScreens.BOTTOM_TAB_NAVIGATOR, screen: Tabs },

  ...consumptionRoutes,

  // Home
  ...notificationRoutes,
  ...soon('credentials', ForgottenPwdScreens.UNIQUE_ID),
  webviewRoute,
  ...soon('box', NavigationScreens.BoxHandler),
  ...discountRoutes,

  ...soon('assistance', 'AssistanceScreen', 'MeiliSearchScreen', 'MeiliSearchResultScreen'),
  ...invoiceRoutes,

  // My lines
  ...soon('offer', 'DetailedPriceScreen', 'DetailedMobilePackageScreen', 'ModalPriceScreen'),
  ...soon('line', 'ManageAndSetupLineScreen', 'ManageMyPhoneScreen'),
  ...onlyWith('ENABLE_BLOCKED_CALLS', soon('line', 'BlockedCallScreen')),

  ...soon('esim', 'EsimInstallScreen'),

  ...cockpitRoutes,

  ...soon('names', 'RenameAllLinesScreen', 'RenameMyLineScreen'),
  ...soon('attachLine', 'AttachLineScreen'),

  // The account
  ...soon('meansOfPayment', 'MyMeansOfPaymentScreen', 'MyMeansOfPaymentWebviewScreen'),
  ...soon('credentials', 'MyCredentialsScreen'),
  ...soon('contactDetails', 'MyContactDetailsScreen', 'ChangeContactDetailsScreen'),
  ...soon('password', RootScreens.FORGOTTEN_PWD_NAVIGATOR),
  ...soon('settings', 'Settings'),
  ...soon('chat', ForgottenPwdScreens.CHAT_SCREEN),
  ...soon('contact', 'ContactUsScreen'),
  ...soon('contracts', 'ContractsScreen', 'DocumentsScreen'),
  ...soon('about', 'AboutUsScreen'),
  ...soon('favouriteShop', 'FavoriteShopSelectionScreen'),

  ...soon('technician', 'UberizationScreen', 'UberizationAlreadyRatedScreen'),
  ...soon('shop', 'HomeShopScreen'),
  ...soon('planChange', 'MobileMigrationLineSelector'),
  ...soon('gigaDon', 'GigaDonHub'),
  ...soon('mobileNetwork', 'MobileNetwork'),
  ...soon('assistance', 'AssistanceItemScreen'),

  // Screens that belong to no group
  ...soon('box', RootScreens.ONBOARDING_FIXE_NAVIGATOR),
  ...soon('credentials', RootScreens.UNIQUE_ID_NAVIGATOR),
  ...soon('planChange', RootScreens.MOBILE_MIGRATION_SCREEN),
  ...soon('shop', RootScreens.SHOPPING_SCREEN),
  ...soon('orders', RootScreens.ORDER_TRACKING_SCREEN),
  invoicesListRoute,
  {
    name: RootScreens.MY_LINES_CUSTOMER_CANCELLED_SCREEN,
    screen: SoonScreen,
    options: ({ lineSelectoreStore }) => ({
      ...standardHeader(goBack, 'linesCustomerCancelled'),
      headerShown: true,
      title: t(
        lineSelectoreStore.lineSelectorListAll.length === 1
          ? 'modules.myLinesNew.cancelledLineScreen.titleSingular'
          : 'modules.myLines.title',
      ),
    }),
  },
  ...onlyWith('ENABLE_EQUIPMENT_RESTITUTION', soon('restitution', RootScreens.EQUIPMENT_RESTITUTION_SCREEN)),
  ...soon('landlineHolder', RootScreens.QUILLON_CONNECION_SCREEN),
  {
    name: RootScreens.ERROR,
    screen: lazyScreen(async () => (await import('@/screens/GenericErrorScreen')).GenericErrorScreen),
  },
  ...developerRoutes,
];

/** Everything that a signed-in customer can reach. */
export const SignedIn = observer(function SignedIn() {
  useSignedInServices();
  usePollOnAppChange(useStores().notificationsStore);
  return <AuthenticatedNavigator routes={signedInRoutes} />;
});
