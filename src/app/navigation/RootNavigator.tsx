import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { createStack } from '@/navigation/createStack';
import { Navigators, RootScreens } from '@/navigation/routeNames';
import { drawRoutes, screenLayout } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';
import { useRoutes } from '@/navigation/RoutesContext';
import { UnAuthenticatedNavigator } from '@/navigation/UnAuthenticatedNavigator';
import { appState } from '@/platform/appState';
import { notices } from '@/platform/notices';

import { useRootNavigatorErrorHandling } from './useRootNavigatorErrorHandling';

const Stack = createStack();

const unAuthenticated: RouteRow = {
  name: RootScreens.UNAUTHENTICATED_NAVIGATOR,
  screen: UnAuthenticatedNavigator,
};

/** Whoever leaves the application has seen what the number on its icon told of. */
const useBadge = () =>
  useEffect(() => appState.onChange((state) => void (state !== 'active' && notices.setBadge(0))), []);

/**
 * Shows the signed-in or the signed-out application. A token alone lets nobody in: the next start must find
 * the customer's sign-in in the keychain.
 */
export const RootNavigator = observer(function RootNavigator() {
  const stores = useStores();
  const { isAuthent } = useAppFlow();
  const { signedIn, signInErrors } = useRoutes();
  const isLetIn = isAuthent && stores.biometryStore.isUserAllowRtkLogin;
  useBadge();
  useRootNavigatorErrorHandling(isLetIn);
  const rows = isLetIn ? signedIn : [unAuthenticated, ...signInErrors];
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      {drawRoutes(Stack.Screen, rows, stores)}
    </Stack.Navigator>
  );
});

RootNavigator.displayName = Navigators.ROOT_NAVIGATOR;
