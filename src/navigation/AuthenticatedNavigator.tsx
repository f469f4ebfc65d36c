import { observer } from 'mobx-react-lite';

import { standardHeader } from '@/components/headers/standardHeader';
import { useStores } from '@/core/stores';

import { createStack } from './createStack';
import { Navigators } from './routeNames';
import { drawRoutes, screenLayout } from './routes';
import type { RouteRow } from './routes';

const Stack = createStack();
// Hidden, unless a route shows it: it looks the same on every screen that has one.
const screenOptions = { ...standardHeader(), headerShown: false };

/** The stack of a signed-in customer; it opens on the first route. */
export const AuthenticatedNavigator = observer(function AuthenticatedNavigator({
  routes,
}: {
  routes: readonly RouteRow[];
}) {
  const stores = useStores();
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={screenOptions}>
      {drawRoutes(Stack.Screen, routes, stores)}
    </Stack.Navigator>
  );
});

AuthenticatedNavigator.displayName = Navigators.ROOT_AUTHENTICATED_NAVIGATOR;
