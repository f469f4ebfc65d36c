import { standardHeader } from '@/components/headers/standardHeader';
import { greyHeaderStyle } from '@/components/layout/sharedStyles';
import { OnboardingNavigator } from '@/modules/onBoarding';
import { goBack } from '@/navigation/navigate';
import { LoginScreens } from '@/navigation/routeNames';
import type { RouteName } from '@/navigation/RouteParams';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import { DeveloperScreens } from './DeveloperScreens';
import type * as Screens from './screens';
import type { Credential } from './signIn/LoginDevStore';
import { t } from './wording.fr';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    DeveloperScreen: undefined;
    AppConfigOverrider: undefined;
    FlagComparisonList: undefined;
    TogvaneOverrider: undefined;
    LoginSection: undefined;
    OverrideEnvs: undefined;
    EnvSwitcher: undefined;
    JddConnection: undefined;
    LoginAsOther: undefined;
    LoginHistory: undefined;
    Login: Credential;
    JsonMLValidator: undefined;
    UserInformation: undefined;
    NotificationDetail: undefined;
    DeveloperUberizationScreen: undefined;
    ModalDocumentation: undefined;
    TestingMobileNetwork: undefined;
    OnboardingNavigator: undefined;
  }
}

/** The tools arrive together, when the first one is opened. Without a title, a screen shows its route's name. */
const tool = (
  name: RouteName,
  screen: keyof typeof Screens,
  title: string = name,
  testId = 'devMode',
): RouteRow => ({
  name,
  screen: lazyScreen(async () => (await import('./screens'))[screen]),
  options: { ...standardHeader(goBack, testId), headerStyle: greyHeaderStyle, headerShown: true, title },
});

/** The last routes of the signed-out stack and of the signed-in one. A feature adds its tool's row. */
export const developerRoutes: RouteRow[] = [
  tool(LoginScreens.DEVELOPER_SCREEN, 'DeveloperScreen', t('modules.developer.screenTitle')),
  tool(
    DeveloperScreens.DEVELOPER_UBERIZATION_SCREEN,
    'DeveloperUberizationScreen',
    t('modules.developer.uberization.title'),
  ),
  tool(DeveloperScreens.JSON_ML_VALIDATOR_SCREEN, 'JsonMLValidatorScreen'),
  tool(DeveloperScreens.APP_CONFIG_OVERRIDER_SCREEN, 'AppConfigOverrider'),
  tool(DeveloperScreens.FLAG_COMPARISON_LIST, 'FlagComparisonList', 'Flag Comparison List'),
  tool(
    DeveloperScreens.TOGVANE_OVERRIDER_SCREEN,
    'TogvaneOverrider',
    'Togvane Overrider',
    'togvaneOverrider',
  ),
  tool(DeveloperScreens.USER_INFORMATION_SCREEN, 'Information'),
  tool(DeveloperScreens.NOTIFICATION_DETAIL_SCREEN, 'NotificationDetail'),
  { ...tool(DeveloperScreens.MODAL_DOCUMENTATION, 'ModalDocumentation'), options: { headerShown: false } },
  tool(DeveloperScreens.LOGIN_SECTION_SCREEN, 'LoginSection'),
  tool(DeveloperScreens.OVERRIDE_ENVS_SCREEN, 'OverrideEnvs'),
  tool(DeveloperScreens.ENV_SWITCHER_SCREEN, 'EnvSwitcherScreen'),
  tool(DeveloperScreens.JDD_CONNECTION, 'JddConnection'),
  tool(DeveloperScreens.LOGIN_AS_OTHER_SCREEN, 'LoginAsOther'),
  tool(DeveloperScreens.LOGIN_HISTORY_SCREEN, 'LoginHistory'),
  tool(DeveloperScreens.TESTING_MOBILE_NETWORK_SCREEN, 'TestingMobileNetwork'),
  tool(LoginScreens.LOGIN_SCREEN, 'RememberedLogin'),
  // The steps end on the tabs, which only a signed-in stack has.
  {
    name: DeveloperScreens.ONBOARDING_NAVIGATOR,
    screen: OnboardingNavigator,
    options: { headerShown: false },
    when: ({ authStore }) => authStore.isAuthent,
  },
];

/** The menu once more, for the stack of the screens before a sign-in. */
export const developerLoginRoutes: RouteRow[] = [
  tool(LoginScreens.DEVELOPER_SCREEN, 'DeveloperScreen', 'Developer Mode'),
];
