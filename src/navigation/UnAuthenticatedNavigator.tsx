import { useStores } from '@/core/stores';

import { createStack } from './createStack';
import { Navigators } from './routeNames';
import { drawRoutes, screenLayout } from './routes';
import { useRoutes } from './RoutesContext';

const Stack = createStack();

/** The stack of a customer who is not signed in. */
export function UnAuthenticatedNavigator() {
  const stores = useStores();
  const { signedOut } = useRoutes();
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      {drawRoutes(Stack.Screen, signedOut, stores)}
    </Stack.Navigator>
  );
}

UnAuthenticatedNavigator.displayName = Navigators.ROOT_UNAUTHENTICATED_NAVIGATOR;
