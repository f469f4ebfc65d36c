/*
 * Renders the whole top of the application for a signed-out customer, with two small screens as
 * routes, and watches it from outside. Screen changes are read from the `traceScreen` spy and from
 * the journal of the simulated phone, which records platform calls such as `trackScreen` and
 * `setBadge`. Before each test the stores are built anew and both records are emptied, so the
 * counts below start with the rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { AppFlowContext, initialRequestInfo } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { setCurrentEnv, setCurrentURIs } from '@/core/config/environments';
import { KaleonHandler } from '@/core/logger/KaleonHandler';
import { Kaleon } from '@/core/logger/KaleonProvider';
import { userState } from '@/core/session/userState';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { Text } from '@/design/app';
import { UpdateScreen } from '@/modules/onBoarding/screens/UpdateScreen';
import { navigateUnchecked } from '@/navigation/navigate';
import type { Routes } from '@/navigation/RoutesContext';
import { links } from '@/platform/links';
import { operatorStores } from '@/testing/operatorStores';
import { phone } from '@/testing/phone';

import { Operator } from '../../../operator/operator';
import { NavigationContainer } from './NavigationContainer';

const Welcome = () => <Text>Bienvenue</Text>;
const Forms = () => null;

const routes: Routes = {
  signedIn: [],
  signedOut: [
    { name: 'LoginScreen', screen: Welcome },
    { name: 'PwdForgotten', screen: Forms },
  ],
  signInErrors: [],
  UpdateScreen,
};

const kaleon = new KaleonHandler();
const traceScreen = jest.spyOn(kaleon, 'traceScreen').mockImplementation(() => {});
let stores: RootStore;

/** A customer who signed out opens the application. */
beforeEach(async () => {
  stores = await operatorStores(new Operator());
  stores.appFlowStore.setUserState(userState.disconnected);
  // Emptied after the stores are built and before rendering, so calls made by the first screen
  // stay in the journal.
  phone.journal.length = 0;
  traceScreen.mockClear();
  render(
    <Kaleon value={{ kaleon }}>
      <StoresContext value={stores}>
        <AppFlowContext value={{ isAuthent: false, requestInfo: initialRequestInfo } as AppFlow}>
          <NavigationContainer routes={routes} />
        </AppFlowContext>
      </StoresContext>
    </Kaleon>,
  );
  // Lets the promises and state changes started by rendering settle before a test looks at the
  // screen.
  await act(async () => {});
});

/**
 * Gives the first argument of each call with this name, in the order they were made.
 */
const calls = (name: string) =>
  phone.journal.filter(({ call }) => call === name).map(({ details: [first] }) => first);
const go = (name: string) => act(async () => navigateUnchecked(name));

test('the first screen is not traced, each further one is, once', async () => {
  expect(screen.getByText('Bienvenue')).toBeTruthy();
  expect(traceScreen).not.toHaveBeenCalled();
  await go('PwdForgotten');
  // Going to the screen that is already shown must add neither a trace nor a tracked screen.
  await go('PwdForgotten');
  expect(traceScreen.mock.calls).toEqual([['PwdForgotten', { label: 'navigation' }]]);
  // The start has its own `trackScreen` entry, although `traceScreen` was not called for it.
  expect(calls('trackScreen')).toEqual(['', 'PwdForgotten']);
});

test('campaigns hear nothing of a local environment', async () => {
  setCurrentEnv('LOCAL');
  setCurrentURIs('LOCAL');
  await go('PwdForgotten');
  // Set back before the expectations, so one that fails cannot leave the local environment to the
  // tests that follow.
  setCurrentEnv('PROD');
  setCurrentURIs('PROD');
  expect(traceScreen).toHaveBeenCalledTimes(1);
  // The one entry comes from the start, which was rendered before the switch to LOCAL.
  expect(calls('trackScreen')).toEqual(['']);
});

test('leaving the application clears the number on its icon, coming back does not', async () => {
  // Any state other than active sets the badge to 0; the return to active adds no second call.
  act(phone.toBackground);
  expect(calls('setBadge')).toEqual([0]);
  act(phone.toForeground);
  expect(calls('setBadge')).toEqual([0]);
});

test('an application that is too old shows the way to the new one, and nothing else', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const { setVersiontConfig, setForcingUpdate } = stores.distantConfigStore;
  // Both changes alter observed state, so they run inside `act` and the container swaps the
  // application for `UpdateScreen`.
  act(() => {
    setVersiontConfig({ minVersionAnd: 26, minVersionApp: '90.0.0' });
    setForcingUpdate();
  });
  fireEvent.press(await screen.findByText('Mettre à jour'));
  expect(open).toHaveBeenCalledWith(expect.stringContaining('/applications/ardex/android'));
  expect(screen.queryByText('Bienvenue')).toBeNull();
  // The root navigator is not rendered during a forced update, so a known route name leads nowhere
  // either.
  await go('LoginScreen');
  expect(screen.getByText('Mettre à jour')).toBeTruthy();
});

test('screens end above the keyboard, and get their room back when it leaves', async () => {
  const area = screen.getByTestId('aboveKeyboard');
  const layout = { x: 0, y: 0, width: 390, height: 844 };
  // The view needs its own frame before it can work out an overlap; without this event the padding
  // would stay 0. `persist` is there because React Native's handler calls it on the event.
  await act(async () => fireEvent(area, 'layout', { persist() {}, nativeEvent: { layout } }));
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 544 } }));
  // The view ends at 844 and the keyboard starts at 544, so 844 - 544 = 300 is covered.
  expect(area).toHaveStyle({ paddingBottom: 300 });
  await act(async () => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(area).toHaveStyle({ paddingBottom: 0 });
});
