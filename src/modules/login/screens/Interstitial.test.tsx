import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { signInAttempt } from '@/auth/signInAttempt';
import { Service } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import { getRouteName, navigate, navigateUnchecked } from '@/navigation/navigate';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { keychain } from '@/platform/keychain';
import { tagManager } from '@/platform/tagManager';
import { operatorStores } from '@/testing/operatorStores';
import { phone } from '@/testing/phone';
import { showApplication } from '@/testing/showApplication';

import { Operator } from '../../../../operator/operator';

let stores: RootStore;

beforeEach(async () => {
  stores = await operatorStores(new Operator());
  phone.journal.length = 0;
});

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));
const button = 'btnAccessMyCustomerArea';

/** The pages that the browser was opened on. */
const opened = () =>
  phone.journal.filter(({ call }) => call === 'openSession').map(({ details }) => details[0]);

async function press() {
  fireEvent.press(screen.getByTestId(button));
  await settle();
}

async function leaveBrowser(address?: string) {
  phone.leaveBrowser(address);
  await settle();
}

const logout = 'https://account.valmorin.example/cas/logout';
const logoutEnd = 'zuvep://www.valmorin.example/logout';
const signOn = 'https://sso.valmorin.example/authorize';

test('the very first sign-in has the browser forget whom it knows', async () => {
  const { appFlow } = await showApplication(stores);
  await press();
  expect(opened()).toEqual([logout]);
  await leaveBrowser(logoutEnd);
  expect(opened()).toEqual([logout, signOn]);
  expect(screen.getByTestId(button)).toBeBusy();
  await leaveBrowser();
  expect(screen.getByTestId(button)).not.toBeBusy();

  await press();
  expect(opened()).toEqual([logout, signOn, signOn]);
  await leaveBrowser('zuvep://auth?code=abc');
  expect(appFlow.getUserSecuringAuthAndData).toHaveBeenCalledWith({
    codes: ['abc', expect.stringMatching(/^[\w-]{43}$/)],
    tryRtk: false,
  });
});

test('where nobody has signed in yet, the sign-in goes on after a logout page that was closed', async () => {
  await showApplication(stores);
  await press();
  await leaveBrowser();
  expect(opened()).toEqual([logout, signOn]);
  await leaveBrowser();
  await press();
  expect(opened()).toEqual([logout, signOn, signOn]);
  await leaveBrowser('zuvep://auth?code=abc');
  await press();
  await leaveBrowser();
  expect(opened()).toEqual([logout, signOn, signOn, logout]);
});

test('a sign-in that gives way to another does not go on beside it', async () => {
  await showApplication(stores);
  await press();
  await act(async () => navigate('Interstitial', { hasToOpenInappBrowser: true }));
  await settle();
  expect(opened()).toEqual([logout, logout]);
  await leaveBrowser(logoutEnd);
  expect(opened()).toEqual([logout, logout, signOn]);
  await leaveBrowser();
});

test.each([
  ['the button', press],
  [
    'a screen that starts the sign-in',
    () => act(async () => navigate('Interstitial', { hasToOpenInappBrowser: true })),
  ],
])('later, closing the logout page stops %s and says why, each time', async (_, start) => {
  stores.appFlowStore.setIsFirstLaunch(false);
  await showApplication(stores);
  for (const pages of [[logout], [logout, logout]]) {
    await start();
    await settle();
    expect(screen.queryByText(/doit d'abord oublier/)).toBeNull();
    await leaveBrowser();
    expect(opened()).toEqual(pages);
    expect(screen.getByText(/doit d'abord oublier/)).toBeTruthy();
    expect(screen.getByTestId(button)).not.toBeBusy();
  }
});

test('an error that the sign-on sends back is traced, and the button can be pressed again', async () => {
  const traceError = jest.spyOn(stores.kaleon, 'traceError');
  const { appFlow } = await showApplication(stores);
  await press();
  await leaveBrowser(logoutEnd);
  await leaveBrowser('zuvep://auth?error=access_denied');
  expect(traceError).toHaveBeenCalledWith(
    { name: 'login: error authorize', message: 'access_denied' },
    'useConnection',
  );
  expect(appFlow.getUserSecuringAuthAndData).not.toHaveBeenCalled();
  expect(screen.getByTestId(button)).not.toBeBusy();
});

test('once a code came back, the browser has to forget again, whatever became of the sign-in', async () => {
  stores.appFlowStore.setInappbrowserLogout();
  await showApplication(stores);
  await press();
  await leaveBrowser('zuvep://auth?code=abc');
  await act(() => stores.resetUserInfo());
  await press();
  await leaveBrowser();
  expect(opened()).toEqual([signOn, logout]);
});

describe('the end of a sign-in that starts the application', () => {
  const start = async (end = 'zuvep://auth?code=abc') => {
    const { appFlow } = await showApplication(stores);
    act(() => stores.deepLinkStore.setSignInEnd(end));
    await settle();
    return appFlow.getUserSecuringAuthAndData;
  };

  test.each([
    ['in the middle of it', 0],
    ['long after it was given up', 601_000],
  ])('leads on to the forms, %s', async (_, later) => {
    await signInAttempt.keep('verifier');
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + later);
    await start('zuvep://auth/forgotten_password');
    expect(await screen.findByRole('heading', { name: 'Mot de passe oublié' })).toBeTruthy();
    now.mockRestore();
  });

  test('is a code that signs in, once', async () => {
    stores.appFlowStore.setInappbrowserLogout();
    await showApplication(stores);
    await press();
    // The system ends the application here.
    const { secret } = (await keychain.read('valmorinSignInAttempt')) as { secret: string };
    screen.unmount();
    expect(await start()).toHaveBeenCalledWith({ codes: ['abc', secret], tryRtk: false });
    screen.unmount();
    expect(await start()).not.toHaveBeenCalled();
    await leaveBrowser();
  });

  test('is said to come too late', async () => {
    await signInAttempt.keep('verifier');
    const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 601_000);
    expect(await start()).not.toHaveBeenCalled();
    expect(await screen.findByText('Identifiez-vous à nouveau')).toBeTruthy();
    now.mockRestore();
  });
});

test('statistics hear of the screen once the installation has its name', async () => {
  const send = jest.spyOn(tagManager, 'send').mockClear();
  const shown = expect.objectContaining({ page: 'Acces_formulaire_connexion' });
  stores.distantConfigStore.uniqueId = '';
  await showApplication(stores);
  expect(send).not.toHaveBeenCalledWith(shown);
  await act(async () => {
    stores.distantConfigStore.uniqueId = 'phone';
  });
  expect(send).toHaveBeenCalledWith(shown);
});

test.each([
  ['zuvep://auth/forgotten_password', 'Mot de passe oublié'],
  ['zuvep://auth/first_login', 'Créer mon espace client'],
])('%s leads on to the forms', async (address, title) => {
  stores.appFlowStore.setInappbrowserLogout();
  await showApplication(stores);
  await press();
  await leaveBrowser(address);
  expect(await screen.findByRole('heading', { name: title })).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Retour' }));
  await waitFor(() => expect(getRouteName()).toBe('Interstitial'));
  expect(screen.getByTestId(button)).not.toBeBusy();
});

test.each([
  [{ hasToOpenInappBrowser: true }, 'Interstitial', [signOn]],
  [{ hasToOpenInappBrowser: false }, 'Interstitial', []],
  // As a link brings it.
  [{ hasToOpenInappBrowser: '1' }, 'Interstitial', []],
  [{ hasToOpenInappBrowser: true, navigationPath: 'createAccount' }, 'Identification', []],
  [{ hasToOpenInappBrowser: true, navigationPath: 'nowhere' }, 'Interstitial', [signOn]],
])('opened with %j', async (params, route, pages) => {
  stores.appFlowStore.setInappbrowserLogout();
  await showApplication(stores);
  act(() => navigateUnchecked('Interstitial', params));
  await settle();
  expect(getRouteName()).toBe(route);
  expect(opened()).toEqual(pages);
  await leaveBrowser();
});

test('a phone without a browser is told so, each time', async () => {
  stores.appFlowStore.setInappbrowserLogout();
  jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValue(false);
  await showApplication(stores);
  for (let time = 1; time <= 2; time += 1) {
    await press();
    await waitFor(() => expect(getRouteName()).toBe('InAppBrowserErrorScreen'));
    fireEvent.press(await screen.findByText('Retour'));
    await waitFor(() => expect(getRouteName()).toBe('Interstitial'));
    expect(screen.getByTestId(button)).not.toBeBusy();
  }
  jest.restoreAllMocks();
});

describe('after a first sign-in', () => {
  beforeAll(() => import('../components/BioFirstLoginModal'));

  const isLetIn = (isProtected: boolean) =>
    waitFor(() => {
      const { isUserAllowRtkLogin, isRtkStrong } = stores.biometryStore;
      expect([isUserAllowRtkLogin, isRtkStrong]).toEqual([true, isProtected]);
    });

  async function signIn() {
    stores.authStore.setAuthToken('at');
    stores.authStore.setRefreshToken('rt');
    stores.authStore.setLogin('claire@mail.example');
    await showApplication(stores, { isAuthent: true });
  }

  test.each([
    ["Utiliser l'empreinte digitale", true],
    ['Plus tard', false],
  ])('"%s" lets the customer in', async (answer, isProtected) => {
    await signIn();
    const button = await screen.findByText(answer);
    expect(stores.biometryStore.isUserAllowRtkLogin).toBe(false);
    fireEvent.press(button);
    await isLetIn(isProtected);
    expect(await keychain.read(Service.REFRESH_TOKEN)).toMatchObject({ secret: 'rt' });
    expect(await keychain.read(Service.LOGIN)).toMatchObject({ secret: 'claire@mail.example' });
  });

  test('a phone that knows no finger yet invites to show it one, and lets the customer in', async () => {
    phone.biometry({ isEnrolled: false });
    await signIn();
    expect(await screen.findByText(/ne connaît pas encore votre empreinte/)).toBeTruthy();
    fireEvent.press(screen.getByText('Plus tard'));
    await isLetIn(false);
  });

  test('a phone without a sensor asks nothing', async () => {
    phone.biometry({ sensor: null });
    await signIn();
    await isLetIn(false);
  });
});
