import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useStores } from '@/core/stores';

import { Navigators } from './routeNames';
import { drawRoutes, screenLayout } from './routes';
import { useRoutes } from './RoutesContext';

const Stack = createNativeStackNavigator();

/** The stack of a customer who is not signed in. */
export function UnAuthenticatedNavigator() {
  const stores = useStores();
  const { signedOut } = useRoutes();
  return (
    <Stack.Navigator screenLayout={screenLayout}>
      {drawRoutes(Stack.Screen, signedOut, stores)}
    </Stack.Navigator>
  );
}

UnAuthenticatedNavigator.displayName = Navigators.ROOT_UNAUTHENTICATED_NAVIGATOR;
