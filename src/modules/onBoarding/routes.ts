import type { Stores } from '@/core/stores';
import { BottomTapScreens, NavigationScreens, RootScreens } from '@/navigation/routeNames';
import type { NestedParams } from '@/navigation/RouteParams';
import { lazyScreen } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Onboarding: undefined;
    OnboardingHomeScreen: undefined;
    OnBoardingFixNavigator: NestedParams | undefined;
    /** The box's set-up hands the customer back with `shouldSkipFixScreen`. */
    StepperScreen: { shouldSkipFixScreen?: boolean } | undefined;
    LinesScreen: undefined;
    RenameLineScreen: {
      item: { title?: string; libelle?: string; num?: string };
      index: number;
      changeName: (index: number, name: string) => void;
    };
  }
}

/** Whether the steps of the first launch stand between a signed-in customer and the tabs. */
export const isOnboardingDue = ({ appFlowStore, onboardingStore, uniqueIdStore }: Stores): boolean =>
  appFlowStore.isFirstLaunch && !uniqueIdStore.skipOnboarding && !onboardingStore.hasEnded;

/** Tells the steps what the customer has. */
export const setUpOnboarding = ({ lineSelectoreStore, onboardingStore }: Stores): void =>
  onboardingStore.setup({
    externNav: {
      leave: { path: BottomTapScreens.HOME_SCREEN, nextPath: NavigationScreens.OrganizeHome },
      nextOnboarding: { path: RootScreens.ONBOARDING_FIXE_NAVIGATOR },
    },
    isBoxClient: lineSelectoreStore.accountHasKubo,
    isMobileClient: lineSelectoreStore.accountHasMobile,
  });

export const OnboardingNavigator = lazyScreen(async () => (await import('./RootNavigator')).RootNavigator);

/** They stand before the tabs, so the signed-in application opens on the first one whose `when` holds. */
export const onBoardingRoutes: RouteRow[] = [
  {
    name: RootScreens.ONBOARDING_NAVIGATOR,
    screen: OnboardingNavigator,
    options: { gestureEnabled: false },
    when: isOnboardingDue,
  },
];

export const UpdateScreen = lazyScreen(async () => (await import('./screens/UpdateScreen')).UpdateScreen);
