/*
 * Renders small navigators inside the start boundary and the shared screen layout, makes a screen
 * or the whole navigator throw, and checks what the customer then sees and whether the kept global
 * data survives. `show` mounts the tree over the `stores` that `beforeEach` renews, and `press`
 * works the buttons of the error view. The mocked `sendGraphqlData` sits in the flow context, so
 * its calls tell whether the data was asked for again. One test renders nothing and reads the
 * sources instead, looking for navigators without the layout.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AppFlowContext } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { Text } from '@/design/app';
import { createStack } from '@/navigation/createStack';
import { navigationRef } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { lazyScreen, screenLayout } from '@/navigation/routes';
import { signedInStores } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';
import { StartBoundary } from './StartBoundary';

const fault = 'Un problème est survenu';
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const Stack = createStack();
const sendGraphqlData = jest.fn(async () => true);
let stores: RootStore;

const Home = () => <Text>Accueil</Text>;
function Broken(): never {
  throw new Error('Broken');
}
/**
 * Throws while global data is kept and shows the home text once it is gone. As an observer it
 * renders again when the data changes, and it reads `stores` only then, so it sees those of the
 * running test.
 */
const BrokenByAnswer = observer(() => (stores.globalDataStore.globalData ? <Broken /> : <Home />));

const Screens = ({ first = Home, other = Home }: { first?: ComponentType; other?: ComponentType }) => (
  <Stack.Navigator screenLayout={screenLayout}>
    <Stack.Screen name={BottomTapScreens.HOME_SCREEN} component={first} />
    <Stack.Screen name="Other" component={other} />
  </Stack.Navigator>
);

async function show(Navigator: ComponentType) {
  render(
    <StoresContext value={stores}>
      <AppFlowContext value={{ sendGraphqlData } as unknown as AppFlow}>
        <NavigationContainer ref={navigationRef}>
          <SafeAreaProvider initialMetrics={metrics}>
            <StartBoundary>
              <Navigator />
            </StartBoundary>
          </SafeAreaProvider>
        </NavigationContainer>
      </AppFlowContext>
    </StoresContext>,
  );
  // Lets pending promises, such as the load of a lazy screen, settle and reach the view before the
  // test looks at it.
  await act(async () => {});
}

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

beforeEach(async () => {
  // React reports every error that a boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The mock is shared by the whole module, so calls of an earlier test would otherwise spoil the
  // exact counts below.
  sendGraphqlData.mockClear();
  stores = await signedInStores(new Operator(), '810010');
  // An empty object is still truthy, so it is enough to make `BrokenByAnswer` throw.
  stores.globalDataStore.setGlobalData({});
});
afterEach(() => jest.restoreAllMocks());

test('every navigator gives its screens a boundary', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
    (file) => file.endsWith('.tsx') && !/\.test\.|gallery|^testing/.test(file),
  );
  // The check is on the text alone: a file with a tag such as `<Stack.Navigator` must also contain
  // the layout prop, spelled exactly so.
  const unguarded = files.filter((file) => {
    const source = readFileSync(join('src', file), 'utf8');
    return /<\w+\.Navigator/.test(source) && !source.includes('screenLayout={screenLayout}');
  });
  expect(unguarded).toEqual([]);
});

test('a screen that throws is traced and can be left; kept answers stay', async () => {
  await show(() => <Screens other={Broken} />);
  // The home screen is shown first, so the throwing one has something below it to go back to.
  await act(async () => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'Other' } }));
  expect(screen.getByText(fault)).toBeOnTheScreen();
  expect(stores.kaleon.traceError).toHaveBeenCalledWith(expect.any(Error), 'ScreenBoundary', {
    screen: 'Other',
  });
  await press('Retour');
  expect(screen.getByText('Accueil')).toBeOnTheScreen();
  expect(stores.globalDataStore.globalData).toBeDefined();
});

test('code that failed to load is asked for again by the retry, and costs no kept answer', async () => {
  // Only the first load fails. The retry therefore has to call the loader again; keeping the
  // rejected promise would show the error for good.
  const Late = lazyScreen(jest.fn().mockRejectedValueOnce(new Error('Offline')).mockResolvedValue(Home));
  await show(() => <Screens first={Late} />);
  // The failed screen is the first of its stack, so there is nowhere to go back to.
  expect(screen.queryByText('Retour')).toBeNull();
  await press('Réessayer');
  expect(screen.getByText('Accueil')).toBeOnTheScreen();
  expect(stores.globalDataStore.globalData).toBeDefined();
});

// In the first row the crash happens outside any screen, where only `StartBoundary` is around it.
// In the second it happens inside a screen with the shared layout.
test.each([
  ['the navigator', BrokenByAnswer],
  ['the home screen', () => <Screens first={BrokenByAnswer} />],
])('when %s crashes on a kept answer, that is forgotten and loaded again', async (_, Navigator) => {
  await show(Navigator);
  expect(screen.getByText('Accueil')).toBeOnTheScreen();
  // Nothing was pressed: the reload came by itself, once, and for the person signed in by
  // `beforeEach`.
  expect(sendGraphqlData.mock.calls).toEqual([['810010']]);
});

test.each([
  ['the navigator', Broken],
  ['the home screen', () => <Screens first={Broken} />],
])('when %s crashes all the same, the error view shows and nothing loops', async (_, Navigator) => {
  await show(Navigator);
  await press('Réessayer');
  expect(screen.getByText(fault)).toBeOnTheScreen();
  // `Broken` throws with or without data, so forgetting the answer cannot help. The count covers
  // the first crash and the one after the press: a second request would mean that each crash
  // starts another load.
  expect(sendGraphqlData).toHaveBeenCalledTimes(1);
});
