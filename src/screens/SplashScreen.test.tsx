import { act, render } from '@testing-library/react-native';

import { AppFlowContext } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { Service } from '@/core/enums';
import { userState } from '@/core/session/userState';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { cookies } from '@/platform/cookies';
import { tagManager } from '@/platform/tagManager';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../operator/operator';
import { SplashScreen } from './SplashScreen';

const signIn = jest.fn<Promise<boolean>, unknown[]>();
const send = jest.spyOn(tagManager, 'send');
let stores: RootStore;

beforeEach(async () => {
  stores = await operatorStores(new Operator());
  stores.appFlowStore.setUserState(userState.connected);
  signIn.mockReset();
  send.mockClear();
});

const appFlow = () =>
  ({ getUserSecuringAuthAndData: signIn, isAuthent: stores.authStore.isAuthent }) as unknown as AppFlow;

const splash = () => (
  <StoresContext value={stores}>
    <AppFlowContext value={appFlow()}>
      <SplashScreen />
    </AppFlowContext>
  </StoresContext>
);

async function start() {
  const { rerender } = render(splash());
  await act(async () => {});
  return () => rerender(splash());
}

const keepSignIn = (isProtected: boolean) =>
  stores.biometryStore.setValueBiometric(isProtected, 'token', Service.REFRESH_TOKEN);

test('who signed out last time gets to the screens without a request', async () => {
  stores.appFlowStore.setUserState(userState.disconnected);
  await start();
  expect(stores.appFlowStore).toMatchObject({ splashHidden: true, isSplash: false });
  expect(signIn).not.toHaveBeenCalled();
});

test('the splash stays until the kept sign-in lets the customer in, not until the data is there', async () => {
  signIn.mockReturnValue(new Promise(() => {}));
  const redraw = await start();
  expect(signIn).toHaveBeenCalledWith({ codes: [], tryRtk: true });
  expect(stores.appFlowStore.splashHidden).toBe(false);
  act(() => stores.authStore.setAuthToken('access'));
  redraw();
  expect(stores.appFlowStore.splashHidden).toBe(true);
});

test.each([
  ['is refused', () => Promise.resolve(false)],
  ['breaks off', () => Promise.reject(new Error('No network'))],
])('a sign-in that %s leads to the screens, and counts when it was protected', async (_, end) => {
  signIn.mockImplementation(end);
  await keepSignIn(true);
  await start();
  expect(stores.appFlowStore.splashHidden).toBe(true);
  expect(send.mock.calls).toEqual([[expect.objectContaining({ page: 'Erreur_utilisation_Touch_ID' })]]);
});

test('an unprotected sign-in that is refused does not count', async () => {
  signIn.mockResolvedValue(false);
  await keepSignIn(false);
  await start();
  expect(stores.appFlowStore.splashHidden).toBe(true);
  expect(send).not.toHaveBeenCalled();
});

test('what an older version left of a sign-in goes with the first attempt', async () => {
  signIn.mockImplementation(async () => {
    stores.authStore.setAuthToken('access');
    stores.appFlowStore.isMigration = true;
    return true;
  });
  await start();
  expect(stores.authStore.isAuthent).toBe(false);
  expect(stores.appFlowStore.isMigration).toBe(false);
});

test.each(Object.values(userState))(
  'a start as "%s" that lets nobody in leaves no web session',
  async (state) => {
    const site = 'https://www.valmorin.example';
    await cookies.set(site, { name: 'AUTHORIZE_ID', value: 'of the last run' });
    stores.appFlowStore.setUserState(state);
    signIn.mockResolvedValue(false);
    await start();
    expect(stores.appFlowStore.splashHidden).toBe(true);
    await expect(cookies.read(site)).resolves.toEqual({});
  },
);
