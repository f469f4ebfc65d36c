import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { createStack as createBrowserStack } from './createStack.web';
import { getRouteName, goBack, navigate, navigateUnchecked, navigationRef } from './navigate';
import { useRouteParams } from './useRouteParams';

const Empty = () => null;
const Failure = () => <Text>{useRouteParams<'Error'>()?.errorCode}</Text>;
const page = { uri: 'https://www.valmorin.example' };
const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

describe.each([
  ['a phone', createNativeStackNavigator],
  ['a browser', createBrowserStack],
])('in the stack of %s', (_, createStack) => {
  const Stack = createStack();
  const Inner = createStack();

  const Login = () => (
    <Inner.Navigator screenOptions={{ headerShown: false }}>
      <Inner.Screen name="Interstitial" component={Empty} />
      <Inner.Screen name="WebviewScreen" component={Empty} />
    </Inner.Navigator>
  );

  beforeEach(() => {
    render(
      <NavigationContainer ref={navigationRef} navigationInChildEnabled onUnhandledAction={() => {}}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="LoginScreen" component={Login} />
          <Stack.Screen name="WebviewScreen" component={Empty} />
          <Stack.Screen name="Error" component={Failure} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
  });

  test('returns to a screen that is open already, which gets the new parameters', () => {
    act(() => navigate('Error', { errorCode: 'first' }));
    const opened = navigationRef.getCurrentRoute()?.key;
    act(() => navigate('WebviewScreen', page));
    act(() => navigate('Error', { errorCode: 'second' }));
    expect(stack()).toEqual(['LoginScreen', 'Error']);
    expect(navigationRef.getCurrentRoute()?.key).toBe(opened);
    expect(screen.getByText('second')).toBeVisible();
  });

  test('reaches a route inside another navigator by its name, with new parameters', () => {
    act(() => navigate('Error'));
    act(() => navigate('Interstitial', { navigationPath: 'a' }));
    expect(getRouteName()).toBe('Interstitial');
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ navigationPath: 'a' });
    expect(stack()).toEqual(['LoginScreen']);
  });

  test('returns to an open screen that is named through its navigator', () => {
    act(() => navigate('WebviewScreen', page));
    act(() => navigate('LoginScreen', { screen: 'Interstitial', params: { navigationPath: 'a' } }));
    expect(navigationRef.getRootState()?.routes[0]?.state?.routes).toMatchObject([
      { name: 'Interstitial', params: { navigationPath: 'a' } },
    ]);
  });

  test('takes the nearest of two routes of one name', () => {
    act(() => navigate('WebviewScreen', page));
    expect(stack()).toEqual(['LoginScreen']);
    act(goBack);
    expect(getRouteName()).toBe('Interstitial');
  });

  test('changes nothing for an unknown name', () => {
    act(() => navigateUnchecked('OrganizeHome'));
    expect(getRouteName()).toBe('Interstitial');
  });
});

/** Never run: the type check fails as soon as one of these is accepted. */
export function slips() {
  // @ts-expect-error -- no such route
  navigate('Invoice');
  // @ts-expect-error -- the route needs its parameters
  navigate('WebviewScreen');
  // @ts-expect-error -- no such parameter
  navigate('Error', { code: 'a' });
  // @ts-expect-error -- the route takes none
  navigate('Notifications', { id: 'a' });
}
