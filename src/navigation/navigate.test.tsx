import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { getRouteName, goBack, navigate, navigationRef } from './navigate';

const Stack = createNativeStackNavigator();
const Inner = createNativeStackNavigator();
const Empty = () => null;

const Login = () => (
  <Inner.Navigator>
    <Inner.Screen name="Interstitial" component={Empty} />
    <Inner.Screen name="WebviewScreen" component={Empty} />
  </Inner.Navigator>
);

beforeEach(async () => {
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled onUnhandledAction={() => {}}>
      <Stack.Navigator>
        <Stack.Screen name="LoginScreen" component={Login} />
        <Stack.Screen name="WebviewScreen" component={Empty} />
        <Stack.Screen name="Error" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

const go = (...to: Parameters<typeof navigate>) => act(() => navigate(...to));

test('reaches a route inside another navigator by its name, with new parameters', () => {
  go('Error');
  go('Interstitial', { navigationPath: 'a' });
  expect(getRouteName()).toBe('Interstitial');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ navigationPath: 'a' });
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

test('takes the nearest of two routes of one name', () => {
  go('WebviewScreen');
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['LoginScreen']);
  act(goBack);
  expect(getRouteName()).toBe('Interstitial');
});

test('changes nothing for an unknown name', () => {
  go('OrganizeHome');
  expect(getRouteName()).toBe('Interstitial');
});
