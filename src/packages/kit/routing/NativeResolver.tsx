import { CommonActions, StackActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useMemo } from 'react';

import { standardHeader } from '@/components/headers/standardHeader';
import { createStack } from '@/navigation/createStack';
import { navigateUnchecked } from '@/navigation/navigate';
import { screenLayout } from '@/navigation/routes';

import type { CustomHeader } from '../types';
import { RouterContext } from './router';
import type { Destination, ResolverParams } from './router';
import type { PackageRoute, RouteTable, ScreenComponent } from './routes';

const Stack = createStack();

const headerOptions = ({ headerLeft: Left, headerTitle: Title }: CustomHeader = {}) =>
  ({
    ...standardHeader(),
    headerBackVisible: false,
    ...(Left && { headerLeft: () => <Left /> }),
    ...(Title && { headerTitle: ({ children }) => <Title title={children} /> }),
  }) satisfies NativeStackNavigationOptions;

/** Returns a function that takes the host's screen out of its stack, if it is still there. */
function useLeaveHost(): () => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const hostKey = useRoute().key;
  return useCallback(() => {
    const state = navigation.getState();
    const routes = state.routes.filter(({ key }) => key !== hostKey);
    if (routes.length === 0 || routes.length === state.routes.length) return;
    navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  }, [navigation, hostKey]);
}

interface NativeRouteProps {
  component: ScreenComponent;
  routes: readonly PackageRoute[];
  leaveHost: () => void;
}

function NativeRoute({ component: Component, routes, leaveHost }: NativeRouteProps) {
  const navigation = useNavigation();
  const params = useRoute().params as ResolverParams | undefined;
  const isFocused = useIsFocused();

  const navigate = useCallback(
    ({ name, params: next, replace }: Destination) => {
      if (!name) return;
      if (routes.some((route) => route.name === name)) {
        navigation.dispatch(
          replace ? StackActions.replace(name, next) : CommonActions.navigate(name, next, { pop: true }),
        );
      } else {
        navigateUnchecked(name, next);
        if (replace) leaveHost();
      }
    },
    [navigation, routes, leaveHost],
  );
  const back = useCallback(() => navigation.goBack(), [navigation]);
  const router = useMemo(() => ({ params, isFocused, navigate, back }), [params, isFocused, navigate, back]);

  return (
    <RouterContext value={router}>
      <Component />
    </RouterContext>
  );
}

/** A stack nested in the host's screen, so that going back and the host's route names reach the application. */
export function NativeResolver({ routes, initialRouteName, customHeader }: RouteTable) {
  const leaveHost = useLeaveHost();
  // The name may come from a link, and the stack throws on one that it lacks.
  const firstRoute = routes.find(({ name }) => name === initialRouteName);
  return (
    <Stack.Navigator
      initialRouteName={firstRoute?.name}
      screenLayout={screenLayout}
      screenOptions={headerOptions(customHeader)}
    >
      {routes.map(({ name, component, params }) => (
        <Stack.Screen key={name} name={name} options={params?.native}>
          {() => <NativeRoute component={component} routes={routes} leaveHost={leaveHost} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
