import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { createStack } from '@/navigation/createStack';
import { createTabs } from '@/navigation/createTabs';
import { getRouteName, navigateUnchecked, navigationRef } from '@/navigation/navigate';
import { hostPage } from '@/platform/hostPage';
import { pageHistory } from '@/platform/pageHistory';

import {
  Resolver,
  RouteProvider,
  RouteResolver,
  useResolverBack,
  useResolverNavigate,
  useResolverParams,
  useVisit,
  withAdviserTwins,
} from '..';
import type { Destination } from '..';

let current: { navigate: (destination: Destination) => void; back: () => void };
let visits: string[];
beforeEach(() => (visits = []));

const page = (name: string) =>
  function Page({ children }: { children?: ReactNode }) {
    const navigate = useResolverNavigate();
    const [back] = useResolverBack();
    useVisit(() => {
      current = { navigate, back };
      visits.push(name);
    });
    return (
      <>
        <Text>{[name, ...Object.values(useResolverParams() ?? {})].join(' ')}</Text>
        {children}
      </>
    );
  };

function Redirect() {
  const navigate = useResolverNavigate();
  useEffect(() => {
    navigate({ name: 'Home', replace: true });
    navigate({ name: 'Notices', replace: true });
  }, [navigate]);
  return null;
}

const Detail = page('detail');
const modals = [{ path: ':slug', component: Detail }];
const routes = withAdviserTwins(
  [
    { name: 'List', path: '/offers/:id', component: page('list'), params: { web: { modals } } },
    {
      name: 'Detail',
      path: '/offers/:id/:slug',
      component: Detail,
      params: { web: { presentation: 'modal' } },
    },
    { name: 'Terms', path: '/offers/:id/terms', component: page('terms') },
    { name: 'Redirect', path: '/offers', component: Redirect },
  ],
  ['List', 'Detail'],
);
const go = (destination: Destination) => act(() => current.navigate(destination));

describe('in the application', () => {
  const [Stack, Tabs] = [createStack(), createTabs()];
  const Nothing = () => null;
  const Main = () => (
    <Tabs.Navigator tabBar={Nothing}>
      <Tabs.Screen name="Home" component={Nothing} />
    </Tabs.Navigator>
  );
  const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

  function open(initialRouteName?: string) {
    const Host = () => (
      <RouteProvider routeResolver={Resolver.NATIVE} routes={routes} initialRouteName={initialRouteName}>
        <RouteResolver />
      </RouteProvider>
    );
    render(
      <StoresContext value={{ webviewStore: { isClosed: true } } as RootStore}>
        <NavigationContainer ref={navigationRef} navigationInChildEnabled>
          <Stack.Navigator>
            <Stack.Screen name="Main" component={Main} />
            <Stack.Screen name="Host" component={Host} />
            <Stack.Screen name="Notices" component={Nothing} />
          </Stack.Navigator>
        </NavigationContainer>
      </StoresContext>,
    );
    act(() => navigateUnchecked('Host'));
  }

  test('routes stack up, each return is a visit, and going back from the first leaves the host', () => {
    open('Unknown');
    go({ name: 'Detail', params: { slug: 'max' } });
    expect(screen.getByText('detail max')).toBeOnTheScreen();
    go({ name: 'Terms', replace: true });
    act(() => current.back());
    expect(visits).toEqual(['list', 'detail', 'terms', 'list']);
    act(() => current.back());
    expect(openScreens()).toEqual(['Main']);
  });

  test.each([
    [{ name: 'Notices' }, ['Main', 'Host', 'Notices']],
    [{ name: 'Notices', replace: true }, ['Main', 'Notices']],
    [{ name: 'Home' }, ['Main']],
    [{ name: '', replace: true }, ['Main', 'Host']],
  ])('%j leaves open %j', (destination, expected) => {
    open('Terms');
    go(destination);
    expect(openScreens()).toEqual(expected);
  });

  test('a first screen may leave at once, for two routes of the host', () => {
    open('Redirect');
    expect([openScreens(), getRouteName()]).toEqual([['Main', 'Notices'], 'Notices']);
  });
});

describe('in the web customer area', () => {
  const Modal = ({ children }: { children?: ReactNode }) => <View testID="modal">{children}</View>;

  function open(path: string) {
    pageHistory.push(`/base${path}`);
    render(
      <RouteProvider routeResolver={Resolver.WEB} routes={routes} customBaseName="/base" customModal={Modal}>
        <RouteResolver />
      </RouteProvider>,
    );
  }

  test.each([
    ['/offers/1/terms', 'terms 1'],
    ['/offers/1/personne/7', 'list 1 7'],
    ['/offers/1/personne/7/max', 'detail 1 7 max'],
    ['/elsewhere', 'list'],
  ])('%s shows "%s"', (path, text) => {
    open(path);
    expect(screen.getByText(text)).toBeOnTheScreen();
  });

  test('a nested modal opens over its page, and the routes of the host are left to the page', () => {
    const goTo = jest.spyOn(hostPage, 'goTo').mockResolvedValue();
    open('/offers/1');
    go({ name: 'Detail', params: { slug: 'a/b' } });
    expect(pageHistory.path()).toBe('/base/offers/1/a%2Fb');
    expect(screen.getByTestId('modal')).toHaveTextContent('detail 1 a/b');
    act(() => current.back());
    expect([screen.queryByTestId('modal'), visits]).toEqual([null, ['list', 'detail']]);
    go({ name: 'OfferScreen', path: '/offre/1' });
    expect(goTo).toHaveBeenCalledWith('/offre/1');
  });
});
