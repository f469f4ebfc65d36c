import { act, renderHook } from '@testing-library/react-native';

import { AppFlowContext } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { setCurrentEnv } from '@/core/config/environments';
import { Service } from '@/core/enums';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { files } from '@/platform/files';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { keychain } from '@/platform/keychain';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { useDeconnection } from './useDeconnection';

const reset = jest.fn();
const openSession = jest.spyOn(inAppBrowser, 'openSession');
let stores: RootStore;

beforeEach(async () => {
  reset.mockClear();
  openSession.mockReset().mockResolvedValue(null);
  stores = await operatorStores(new Operator());
  stores.authStore.setAuthToken('token');
  stores.homeStore.setPersonData({ prenom: 'Claire' });
});
afterEach(() => setCurrentEnv('PROD'));

const soon = () => new Promise((resolve) => setTimeout(resolve, 5));

async function signOut() {
  const { result } = renderHook(useDeconnection, {
    wrapper: ({ children }) => (
      <StoresContext value={stores}>
        <AppFlowContext value={{ reset } as unknown as AppFlow}>{children}</AppFlowContext>
      </StoresContext>
    ),
  });
  await act(async () => {
    await result.current.onDisconnectClick();
    await soon();
  });
}

const keep = (isProtected: boolean) =>
  stores.biometryStore.setValueBiometric(isProtected, 'refresh', Service.REFRESH_TOKEN);
const kept = async () => [await keychain.read(Service.REFRESH_TOKEN), await keychain.read(Service.USERNAME)];

test('the sign-on forgets the customer, then the phone does, also when they close its page', async () => {
  await keep(false);
  await signOut();
  expect(openSession.mock.calls[0]![0]).toContain('/cas/logout?service=');
  expect(stores.authStore.isAuthent).toBe(false);
  expect(stores.homeStore.dataPerson).toBeNull();
  expect(await kept()).toEqual([false, false]);
  expect(reset).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(localStorage)).not.toContain('Claire');
});

test('whoever closes the application while the sign-on’s page is open is signed out all the same', async () => {
  await keep(false);
  openSession.mockReturnValue(new Promise(() => {}));
  await signOut();
  expect(openSession).toHaveBeenCalled();
  expect(await kept()).toEqual([false, false]);
  expect(JSON.parse(localStorage.getItem('appFlowStore')!)).toMatchObject({ userState: 'disconnected' });
});

test('a protected sign-in stays in the keychain for the next time', async () => {
  await keep(true);
  await signOut();
  expect(openSession).not.toHaveBeenCalled();
  expect(stores.authStore.isAuthent).toBe(false);
  expect(stores.biometryStore.isRtkStrong).toBe(true);
  expect(reset).not.toHaveBeenCalled();
});

test('without a browser the phone forgets the customer all the same', async () => {
  jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValueOnce(false);
  await signOut();
  expect(stores.authStore.isAuthent).toBe(false);
  expect(stores.appFlowStore.isInappbrowserLogout).toBe(false);
});

test.each([
  ['zuvep://www.valmorin.example/logout', true],
  [null, false],
])(
  'a logout page that ends at %s leaves a browser that knows nobody: %s',
  async (end, isInappbrowserLogout) => {
    openSession.mockResolvedValue(end);
    await signOut();
    expect(JSON.parse(localStorage.getItem('appFlowStore')!)).toMatchObject({ isInappbrowserLogout });
  },
);

test.each([true, false])('documents go with the customer (protected: %s)', async (isProtected) => {
  await keep(isProtected);
  const invoice = await files.writeBase64('documents', 'facture.pdf', btoa('%PDF'));
  await signOut();
  await expect(files.openPdf(invoice)).rejects.toThrow('no such file');
});

test('the local environment has no sign-on to ask', async () => {
  setCurrentEnv('LOCAL');
  await signOut();
  expect(openSession).not.toHaveBeenCalled();
  expect(stores.authStore.isAuthent).toBe(false);
  expect(reset).toHaveBeenCalledTimes(1);
});
