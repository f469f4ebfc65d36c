import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { initialRequestInfo, stateRequest } from '@/core/appFlow/useAppFlow';
import { Service } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import { ERROR_AUTH_TYPE } from '@/core/utils/loginErrors';
import { getRouteName } from '@/navigation/navigate';
import { operatorStores } from '@/testing/operatorStores';
import { phone } from '@/testing/phone';
import { showApplication } from '@/testing/showApplication';

import { Operator } from '../../../../operator/operator';

const minute = 60_000;
const lockButton = /Nouvel essai|Me connecter/;
const failed = (subcode: string) => ({
  requestInfo: { ...initialRequestInfo, isError: true, requestState: stateRequest.RECEIVED, subcode },
});

let stores: RootStore;

beforeEach(async () => {
  stores = await operatorStores(new Operator());
  jest.useFakeTimers({ now: new Date('2026-03-02T10:00:00Z'), doNotFake: ['nextTick', 'setImmediate'] });
});

afterEach(() => jest.useRealTimers());

test.each([
  [ERROR_AUTH_TYPE.ERROR_USER_PROSPECT, 'Error', "Aucun contrat n'est encore rattaché à votre compte"],
  [ERROR_AUTH_TYPE.GRAPHQL_DOWN, 'CriticalError', 'Nos services sont momentanément indisponibles'],
])('%s opens the screen %s', async (subcode, route, title) => {
  const { change } = await showApplication(stores);
  change(failed(subcode));
  expect(getRouteName()).toBe(route);
  expect(await screen.findByText(title)).toBeTruthy();
  expect(stores.loginStore.lockDate).toBe(0);
});

test('a failed sign-in at start is told once the screens are there', async () => {
  await showApplication(stores, failed('MOBILE_ERROR_NETWORK_OFF'));
  expect(await screen.findByText("Vous n'êtes pas connecté à Internet")).toBeTruthy();
  fireEvent.press(screen.getByText('Réessayer'));
  expect(getRouteName()).toBe('Interstitial');
});

test('a start without a network goes on when it is back', async () => {
  const retryConnection = jest.fn(() => true);
  const play = (change: object) => act(() => phone.network(change));
  play({ type: 'none' });
  await showApplication(stores, { ...failed('MOBILE_ERROR_NETWORK_OFF'), retryConnection });
  await screen.findByText("Vous n'êtes pas connecté à Internet");
  expect(retryConnection).not.toHaveBeenCalled();
  play({ type: 'wifi' });
  expect(retryConnection).toHaveBeenCalledTimes(1);
});

test.each([
  [ERROR_AUTH_TYPE.GRAPHQL_DOWN, 'Nos services sont momentanément indisponibles'],
  [ERROR_AUTH_TYPE.DEFAULT, 'Vos informations sont indisponibles'],
])('a start that ended with %s goes on when the customer comes back', async (subcode, title) => {
  const retryConnection = jest.fn(() => true);
  await showApplication(stores, { ...failed(subcode), retryConnection });
  await screen.findByText(title);
  act(() => phone.toBackground());
  expect(retryConnection).not.toHaveBeenCalled();
  act(() => phone.toForeground());
  expect(retryConnection).toHaveBeenCalledTimes(1);
});

test('wrong credentials open no screen', async () => {
  (await showApplication(stores)).change(failed('INVALID_CUSTOMER_CREDENTIALS'));
  expect(getRouteName()).toBe('Interstitial');
});

test('a renewal that fails disturbs nobody who is signed in', async () => {
  await stores.biometryStore.setValueBiometric(false, 'rt', Service.REFRESH_TOKEN);
  const { change } = await showApplication(stores, { isAuthent: true });
  await waitFor(() => expect(getRouteName()).toBe('HomeScreen'));
  change(failed('MOBILE_ERROR_NETWORK_OFF'));
  expect(getRouteName()).toBe('HomeScreen');
});

test('a locked sign-in opens again after five minutes, also while the application is away', async () => {
  const { change } = await showApplication(stores);
  change(failed('LOCKED_IDENTITY'));
  await screen.findByText(/Le mot de passe a été refusé/);
  expect(screen.getByRole('button', { name: lockButton })).toHaveAccessibleName(
    'Nouvel essai dans 05 min 00 sec',
  );
  expect(screen.getByRole('button', { name: lockButton })).toBeDisabled();

  jest.setSystemTime(Date.now() + 2 * minute);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByRole('button', { name: lockButton })).toHaveAccessibleName(
    'Nouvel essai dans 02 min 59 sec',
  );

  act(() => jest.advanceTimersByTime(3 * minute));
  expect(screen.getByRole('button', { name: lockButton })).toHaveAccessibleName('Me connecter');
  fireEvent.press(screen.getByRole('button', { name: lockButton }));
  expect(getRouteName()).toBe('Interstitial');
});

test.each([
  [4 * minute, 'Error'],
  [5 * minute, 'Interstitial'],
])('started %i ms after a lock, the application opens on %s', async (elapsed, route) => {
  stores.loginStore.setLockDate(Date.now() - elapsed);
  await showApplication(stores);
  await waitFor(() => expect(getRouteName()).toBe(route));
});
