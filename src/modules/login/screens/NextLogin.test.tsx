import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { Service } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import { getRouteName, navigationRef } from '@/navigation/navigate';
import { operatorStores } from '@/testing/operatorStores';
import { phone } from '@/testing/phone';
import { showApplication } from '@/testing/showApplication';

import { Operator } from '../../../../operator/operator';

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));
let stores: RootStore;

/** A customer whose sign-in is kept behind their biometry. */
beforeEach(async () => {
  phone.journal.length = 0;
  stores = await operatorStores(new Operator());
  stores.appFlowStore.setIsFirstLaunch(false);
  await stores.biometryStore.setValueBiometric(false, 'JEAN-PIERRE', Service.USERNAME);
  await stores.biometryStore.setValueBiometric(true, 'rt', Service.REFRESH_TOKEN);
});

const useFinger = "Me connecter avec l'empreinte digitale";

test('greets by name, and signs in by biometry', async () => {
  const { appFlow } = await showApplication(stores);
  expect(await screen.findByText('Bonjour Jean-Pierre')).toBeTruthy();
  fireEvent.press(await screen.findByText(useFinger));
  await settle();
  expect(appFlow.getUserSecuringAuthAndData).toHaveBeenCalledWith({ codes: [], tryRtk: true });
});

const logout = 'https://account.valmorin.example/cas/logout';

test.each([
  [
    'leads to the password, once the browser knows nobody',
    'zuvep://www.valmorin.example/logout',
    [logout, 'https://sso.valmorin.example/authorize'],
  ],
  ['lets nobody in who keeps the browser from forgetting', undefined, [logout]],
])('after a failure the same button %s', async (_, logoutEnd, pages) => {
  await showApplication(stores);
  fireEvent.press(await screen.findByText(useFinger));
  expect(await screen.findByText(/La connexion n'a pas abouti/)).toBeTruthy();
  fireEvent.press(screen.getByText('Me connecter autrement'));
  await settle();
  expect(getRouteName()).toBe('Interstitial');
  phone.leaveBrowser(logoutEnd);
  await settle();
  const opened = phone.journal.filter(({ call }) => call === 'openSession');
  expect(opened.map(({ details }) => details[0])).toEqual(pages);
  phone.leaveBrowser();
  await settle();
});

test('switching users forgets the customer, even when the browser is closed', async () => {
  const { appFlow } = await showApplication(stores);
  fireEvent.press(await screen.findByText("Changer d'utilisateur"));
  await settle();
  expect(stores.biometryStore.isRtkStrong).toBe(true);
  phone.leaveBrowser();
  await waitFor(() => expect(getRouteName()).toBe('Interstitial'));
  expect(navigationRef.canGoBack()).toBe(false);
  expect(stores.biometryStore.hasDataInKeychain).toBe(false);
  expect(appFlow.reset).toHaveBeenCalled();
});
