import { findFocusedRoute, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { replaceWebViewDeeplink } from '@/core/deepLinks/webviewLinks';
import { getRouteName, navigateUnchecked, navigationRef } from '@/navigation/navigate';

import { goToLink, stateOf } from './goToLink';

const targetOf = (link: string) => {
  const { name, params } = findFocusedRoute(stateOf(link)!)!;
  return [name, params];
};

test.each([
  ['zuvep://infos-perso', 'MyAccountScreen', undefined],
  ['zuvep://home', 'HomeScreen', { contractId: undefined }],
  ['zuvep://home/123?contractId=456&parentScreen=A', 'HomeScreen', { contractId: '123' }],
  ['zuvep://boutique-favorite?isDetail=true&screen=A', 'FavoriteShopSelectionScreen', { isDetail: 'true' }],
  ['zuvep://mes-lignes/123', 'MyLinesNewNavigator', { contractId: '123' }],
  ['zuvep://mes-lignes/123/gestion-ligne', 'ManageAndSetupLineScreen', { contractId: '123' }],
  ['zuvep://mes-lignes-contrat', 'MylinesBottomNavigator', undefined],
  ['zuvep://sas-assistance', 'MainAssistance', undefined],
  // Never to the form that replaces a login.
  ['zuvep://id-unique', 'MyCredentialsScreen', undefined],
  ['zuvep://interstitial', 'Interstitial', { navigationPath: undefined }],
  ['https://app.valmorin.example/shopping-tab', 'HomeShopScreen', undefined],
])('%s leads to %s', (link, name, params) => {
  expect(targetOf(link)).toEqual([name, params]);
});

test.each([
  'zuvep://mes-commandes?screen=PaymentConfirmation',
  'zuvep://mes-commandes?%73creen=PaymentConfirmation&initial=false',
  'zuvep://mes-commandes?state=%7B%22routes%22%3A%5B%5D%7D&params=a&path=b',
  'zuvep://mes-commandes/#?screen=PaymentConfirmation',
  'https://app.valmorin.example/mes-commandes?screen=PaymentConfirmation',
])('%s opens the orders, and no page inside them', (link) => {
  expect(targetOf(link)).toEqual(['OrderTrackingScreen', undefined]);
});

test.each([
  'zuvep://raccourcis',
  'zuvep://',
  'zuvep://webview/Titre/javascript%3Aalert(1)',
  'zuvep://webview/Titre/file%3A%2F%2F%2Fdata',
  'zuvep:////%77ebview/Titre/x?uri=https%3A%2F%2Fwww.valmorin.example',
  'zuvep:////%77ebview/Titre/%68ttps%3A%2F%2Fevil.example',
  'tel:3900',
])('%s leads nowhere', (link) => {
  expect(stateOf(link)).toBeUndefined();
});

test('a web page keeps its address and its title', () => {
  const uri = 'https://www.valmorin.example/a%2Fb/?q=50%25&r=%C3%A9t%C3%A9#fin';
  expect(targetOf(replaceWebViewDeeplink(`${uri}`, 'Été / 50 %'))).toEqual([
    'WebviewScreen',
    { title: 'Été / 50 %', uri },
  ]);
});

test('a screen that is open is returned to, and a link that nobody answers changes nothing', () => {
  const Root = createNativeStackNavigator();
  const Inner = createNativeStackNavigator();
  const Empty = () => null;
  const Orders = () => (
    <Inner.Navigator>
      <Inner.Screen name="List" component={Empty} />
      <Inner.Screen name="Order" component={Empty} />
    </Inner.Navigator>
  );
  const SignedIn = () => (
    <Inner.Navigator>
      <Inner.Screen name="TabNavigator" component={Empty} />
      <Inner.Screen name="Settings" component={Empty} />
      <Inner.Screen name="ContactUsScreen" component={Empty} />
      <Inner.Screen name="OrderTrackingScreen" component={Orders} />
    </Inner.Navigator>
  );
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled onUnhandledAction={() => {}}>
      <Root.Navigator>
        <Root.Screen name="AuthenticatedNavigator" component={SignedIn} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  const screens = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name);
  const follow = (link: string) => act(() => void goToLink(`zuvep://${link}`));
  for (const link of ['parametres', 'contact', 'parametres']) follow(link);
  expect(screens()).toEqual(['TabNavigator', 'Settings']);
  for (const link of ['raccourcis', 'interstitial']) follow(link);
  expect(getRouteName()).toBe('Settings');

  follow('mes-commandes');
  act(() => navigateUnchecked('Order'));
  expect(getRouteName()).toBe('Order');
  follow('mes-commandes');
  expect(getRouteName()).toBe('List');

  // Also when another screen lies above it.
  for (const name of ['Order', 'ContactUsScreen']) act(() => navigateUnchecked(name));
  follow('mes-commandes');
  expect(getRouteName()).toBe('List');
});
