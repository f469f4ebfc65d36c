import { NavigationScreens, RootScreens } from '@/navigation/routeNames';
import type { NestedParams } from '@/navigation/RouteParams';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import type { Host, Rule } from './types';
import type { WifiInfo } from './wifiBands';

export { useIdentityFederationError } from './remote/useIdentityFederationError';

/** What both of the box's navigators hand to their screens. */
export interface BoxParams {
  /** Where the customer came from, for tags. */
  parentScreen?: string;
  /** The screen is a step of the first set-up. */
  isOnboarding?: boolean;
  /** The set-up stands in for the box's home. */
  handleKubo?: boolean;
}

/** What the label said. */
interface ScanParams extends BoxParams {
  ssid?: string;
  pwd?: string;
}

interface WifiParams extends BoxParams {
  /** The network to change; the main one by default. */
  selectedWifiInfo?: WifiInfo;
  wifiUnified?: boolean;
  /** The guests' network is changed instead. */
  isWifiGuestOpen?: boolean;
}

interface RuleParams {
  isWifi?: boolean;
  /** The pause to change, day by day. Without it, one is created. */
  rulesList?: Rule[];
}

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    BoxHandler: (NestedParams & Pick<BoxParams, 'parentScreen'>) | undefined;
    OnBoardingFixe: undefined;
    NoWifiError: undefined;
    IdentityFederationError: undefined;
    AdminInterface: BoxParams | undefined;
    AdminSuccessConnectScreen: BoxParams | undefined;
    BoxHandlerHomeScreen: BoxParams | undefined;
    BoxHandlerLoginScreen: BoxParams | undefined;
    CameraScreen: BoxParams | undefined;
    GateOpenedSuccess: BoxParams | undefined;
    GateScreen: BoxParams | undefined;
    KuboConnection: BoxParams | undefined;
    KuboSuccessConnectScreen: ScanParams | undefined;
    OAuthScreen: BoxParams | undefined;
    OnboardingStartScreen: BoxParams | undefined;
    OnboardingTutoScreen: BoxParams | undefined;
    PasswordScreen: BoxParams | undefined;
    ScanError: ScanParams | undefined;
    WifiPasswordChangeSuccess: BoxParams | undefined;
    WifiTutoScreen: BoxParams | undefined;
    CustomizeWifiScreen: WifiParams | undefined;
    MyEquipmentsScreen: undefined;
    DetailScreen: { isBox: boolean; device?: Host };
    AccessControl: undefined;
    RestrictedDeviceScreen: undefined;
    CreateRuleScreen: RuleParams;
    CreateWifiRuleScreen: RuleParams;
    ModifyRuleScreen: RuleParams;
    ModifyWifiRuleScreen: RuleParams;
  }
}

/** The set-up of the box, as a step of the first launch. */
export const OnboardingFixe = lazyScreen(
  async () => (await import('./navigation/SetUpNavigator')).FirstSetUpNavigator,
);

export const boxHandlerRoutes: RouteRow[] = [
  {
    name: NavigationScreens.BoxHandler,
    screen: lazyScreen(async () => (await import('./navigation/RootNavigator')).RootNavigator),
  },
  { name: RootScreens.ONBOARDING_FIXE_NAVIGATOR, screen: OnboardingFixe, options: { gestureEnabled: false } },
  {
    name: NavigationScreens.NoWifiError,
    screen: lazyScreen(async () => (await import('./remote/errorScreens')).NoWifiError),
  },
  {
    name: NavigationScreens.IdentityFederationError,
    screen: lazyScreen(async () => (await import('./remote/errorScreens')).IdentityFederationError),
  },
];
