import { observer } from 'mobx-react-lite';

import { Service } from '@/core/enums';
import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import { createStack } from '@/navigation/createStack';
import { LoginScreens, Navigators } from '@/navigation/routeNames';
import { drawRoutes, screenLayout } from '@/navigation/routes';

import { routes } from './loginRoutes';

const Stack = createStack();

/** Whoever keeps a sign-in behind their biometry is greeted, and can use it. */
function firstRoute({ biometryStore }: Stores): string {
  const { stored, strong } = biometryStore.biometricValuesInfos[Service.REFRESH_TOKEN] ?? {};
  return stored && strong ? LoginScreens.NEXT_LOGIN_SCREEN : LoginScreens.INTERSTITIAL_SCREEN;
}

/** The stack of the screens before a sign-in. */
export const LoginNavigator = observer(function LoginNavigator() {
  const stores = useStores();
  // The first screen depends on what the keychain holds.
  if (!stores.biometryStore.hydrated) return null;
  return (
    <Stack.Navigator initialRouteName={firstRoute(stores)} screenLayout={screenLayout}>
      {drawRoutes(Stack.Screen, routes, stores)}
    </Stack.Navigator>
  );
});

LoginNavigator.displayName = Navigators.LOGIN_NAVIGATOR;
