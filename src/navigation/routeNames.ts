/**
 * Names of navigators and routes. Screens, links from outside and tags use these texts, so a name never
 * changes. Equal texts are one route.
 */

export const Navigators = {
  ROOT_NAVIGATOR: 'RootNavigator',
  LOGIN_NAVIGATOR: 'LoginNavigator',
  ROOT_FORGOTTEN_PWD_NAVIGATOR: 'RootPwdForgottenNavigation',
  ROOT_UNAUTHENTICATED_NAVIGATOR: 'UnAuthenticatedNavigator',
  ROOT_AUTHENTICATED_NAVIGATOR: 'AuthenticatedNavigator',
  DEVELOPER_NAVIGATOR: 'RootNavigatorDeveloper',
  ROOT_NAVIGATOR_UBERIZATION_DEVELOPER: 'RootNavigatorUberizationDeveloper',
  ROOT_TAB_NAVIGATOR: 'TabNavigator',
  ROOT_CONSUMPTION_NAVIGATOR: 'RootNavigatorConsumption',
  ROOT_INVOICES_NAVIGATOR: 'RootNavigatorInvoices',
  ROOT_ONBOARDING_NAVIGATOR: 'RootNavigatorOnBoarding',
  ROOT_HOME_NAVIGATOR: 'HomeNavigator',
} as const;

/** Routes of the root stack and of the two stacks below it. */
export const RootScreens = {
  AUTHENTICATED_NAVIGATOR: 'AuthenticatedNavigator',
  UNAUTHENTICATED_NAVIGATOR: 'UnAuthenticatedNavigator',
  CRITICAL_ERROR: 'CriticalError',
  ERROR: 'Error',
  GENERIC_ERROR_SCREEN: 'GenericErrorScreen',
  FORGOTTEN_PWD_NAVIGATOR: 'PwdForgotten',
  UNIQUE_ID_NAVIGATOR: 'idUnique',
  WEBVIEW_SCREEN: 'WebviewScreen',
  CONSUMPTION_SCREEN: 'ConsumptionScreen',
  LOGIN_SCREEN: 'LoginScreen',
  UNAUTHENTICATED_DEV_MENU_NAVIGATOR: 'UnauthenticatedDevMenu',
  BOTTOM_TAB_NAVIGATOR: 'TabNavigator',
  ONBOARDING_NAVIGATOR: 'Onboarding',
  ONBOARDING_FIXE_NAVIGATOR: 'OnBoardingFixe',
  MOBILE_MIGRATION_SCREEN: 'MobileMigrationScreen',
  ORDER_TRACKING_SCREEN: 'OrderTrackingScreen',
  INVOICES_SCREEN: 'Invoices',
  EQUIPMENT_RESTITUTION_SCREEN: 'EquipmentRestitutionScreen',
  QUILLON_CONNECION_SCREEN: 'QuillonConnectionScreen',
  SHOPPING_SCREEN: 'ShopScreen',
  MY_LINES_CUSTOMER_CANCELLED_SCREEN: 'MyLinesCustomerCancelledScreen',
  INTERSTITIAL_SCREEN: 'Interstitial',
} as const;

/** What stands beside every navigator. */
export const NavigationContainerScreens = {
  SPLASH_SCREEN: 'SplashScreen',
  UPDATE_SCREEN: 'UpdateScreen',
  WEBVIEW_MODAL: 'WebviewModal',
} as const;

export const ForgottenPwdScreens = {
  ACCOUNT_CREATION: 'AccountCreation',
  IDENTIFICATION: 'Identification',
  NEW_PWD: 'NewPwd',
  CHAT_SCREEN: 'ChatScreen',
  OTP_VERIF: 'OTPVerif',
  UNIQUE_ID: 'UniqueIdScreen',
  NAME: 'ScreenName',
} as const;

export const BottomTapScreens = {
  ONBOARDING_NAVIGATOR: 'Onboarding',
  HOME_SCREEN: 'HomeScreen',
  MY_LINES_NAVIGATOR: 'MyLinesNavigator',
  MY_NEW_LINES_NAVIGATOR: 'MyLinesNewNavigator',
  ASSISTANCE_NAVIGATOR: 'MainAssistance',
  INVOICES_NAVIGATOR: 'Invoices',
  MY_ACCOUNT_NAVIGATOR: 'MyAccountNav',
  HOME_SHOP_NAVIGATOR: 'HomeShopNavigator',
} as const;

export const NavigationScreens = {
  BoxHandler: 'BoxHandler',
  NoWifiError: 'NoWifiError',
  Notifications: 'Notifications',
  OrganizeHome: 'OrganizeHome',
  IdentityFederationError: 'IdentityFederationError',
  MyDiscountsDetails: 'MyDiscountsDetails',
} as const;

export const LoginScreens = {
  NEXT_LOGIN_SCREEN: 'NextLogin',
  INTERSTITIAL_SCREEN: 'Interstitial',
  LOGIN_SCREEN: 'Login',
  DEVELOPER_SCREEN: 'DeveloperScreen',
  IN_APP_BROWSER_ERROR_SCREEN: 'InAppBrowserErrorScreen',
} as const;
