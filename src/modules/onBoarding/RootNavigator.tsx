import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { OnboardingFixe } from '@/modules/boxHandler';
import { createStack } from '@/navigation/createStack';
import { Navigators, RootScreens } from '@/navigation/routeNames';
import { drawRoutes, screenLayout } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';
import { useIgnoredBackKey } from '@/screenHelpers/screen/useBackKey';

import { ScreenName } from './ScreenName';
import { AppConfiguration } from './screens/AppConfiguration';
import { LinesScreen } from './screens/LinesScreen';
import { RenameLineScreen } from './screens/RenameLineScreen';
import { StepperScreen } from './screens/StepperScreen';

const Stack = createStack();

const rows: RouteRow[] = [
  { name: ScreenName.APP_CONFIGURATION, screen: AppConfiguration },
  { name: ScreenName.STEPPER_SCREEN, screen: StepperScreen },
  { name: ScreenName.ON_BOARDING_FIX_NAVIGATOR, screen: OnboardingFixe },
  { name: ScreenName.LINES_SCREEN, screen: LinesScreen },
  { name: ScreenName.RENAME_LINE_SCREEN, screen: RenameLineScreen },
];

/** The first launch is over once the tabs are open, whoever opened them: the form for an only line does too. */
function useEndWithTabs(): void {
  const { onboardingStore } = useStores();
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('state', ({ data }) => {
        const place = data.state.routes.findIndex(({ name }) => name === RootScreens.BOTTOM_TAB_NAVIGATOR);
        if (place <= 0) return;
        // Nothing that led to the tabs can be returned to.
        navigation.dispatch((state) =>
          CommonActions.reset({ ...state, routes: state.routes.slice(place), index: state.index - place }),
        );
        onboardingStore.end();
      }),
    [navigation, onboardingStore],
  );
}

/** The welcome and the steps of the first launch. The back key does nothing in them. */
export function RootNavigator() {
  const stores = useStores();
  useEndWithTabs();
  useIgnoredBackKey();

  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false, gestureEnabled: false }}
    >
      {drawRoutes(Stack.Screen, rows, stores)}
    </Stack.Navigator>
  );
}

RootNavigator.displayName = Navigators.ROOT_ONBOARDING_NAVIGATOR;
