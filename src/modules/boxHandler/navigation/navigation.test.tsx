import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { graphClientFor } from '@/core/gateway/useGraphClient';
import { untold } from '@/core/session/news';
import type { RootStore } from '@/core/stores';
import { getRouteName, goBack, navigate, navigateUnchecked } from '@/navigation/navigate';
import '@/platform/permissions';
import { play } from '@/platform/standIn/outsideWorld';
import { becomeAdministrator, openRemoteSession } from '@/testing/boxStores';
import { openedPage, showLine, signedInStores } from '@/testing/showLine';

import { remoteConfiguration } from '../../../../operator/backends/configuration';
import { firstPassword, label } from '../../../../operator/features/box/Box';
import { federationOf } from '../../../../operator/features/box/Federation';
import { homesOf } from '../../../../operator/features/box/homes';
import { Operator } from '../../../../operator/operator';
import { contractsOf } from '../../../../operator/gateway/RootField';
import { customerNamed } from '../../../../operator/people/customers';
import { getHosts } from '../api/boxData';
import { loadPfsIds } from '../loadPfsIds';

let operator: Operator;
let stores: RootStore;

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const countOf = (path: string) => operator.journal.filter((entry) => entry.path === `/api/${path}`).length;

async function type(field: string, text: string) {
  fireEvent.changeText(await screen.findByLabelText(field), text);
}

/** Second by second, since each tick is drawn before the next one. */
async function tick(seconds: number) {
  for (let count = 0; count < seconds; count += 1) await pass(1);
}

beforeEach(() => {
  operator = new Operator();
  jest.useFakeTimers({ advanceTimers: true });
});

afterEach(() => {
  runInAction(() => untold.clear());
  jest.useRealTimers();
});

test('the set-up leads from the label through the gate to the Wi-Fi, and back to where it began', async () => {
  homesOf(operator).isAtHome = false;
  play('permit', 'camera', 'granted');
  stores = await showLine(operator, '81001004', 'OnBoardingFixe');
  await press("Je scanne l'étiquette");
  for (const code of [label.name, label.key]) {
    await type('Texte du code-barres', code);
    await press('Lire le code');
  }
  await tick(9);
  expect(await screen.findByText(label.key)).toBeOnTheScreen();

  await press('Continuer');
  await press('Réinitialiser le mot de passe');
  await screen.findByRole('timer');
  homesOf(operator).box.pressButton();
  await tick(5);
  await press('Choisir mon mot de passe');

  await type('Nouveau mot de passe', 'x');
  await type('Nouveau mot de passe', '');
  await type('Confirmez le mot de passe', 'court');
  await press('Valider');
  expect(await screen.findByText(/dans les deux champs/)).toBeOnTheScreen();
  expect(countOf('reset_password')).toBe(0);
  await type('Nouveau mot de passe', 'court');
  await press('Valider');

  await screen.findByText('Vous êtes administrateur de votre Kubo');
  await press('Continuer');
  expect(await screen.findByDisplayValue(label.key)).toBeOnTheScreen();
  expect(screen.getAllByRole('checkbox', { name: /GHz/ })).toHaveLength(3);

  await press('Configurer plus tard');
  await press('Quitter la configuration');
  await waitFor(() => expect(getRouteName()).toBe('HomeScreen'));
});

test('whoever leaves the set-up while the Wi-Fi is saved is not pulled back, and is told', async () => {
  stores = await showLine(operator, '81001004', 'HomeScreen');
  await act(() => becomeAdministrator(stores));
  await act(async () => navigateUnchecked('OnBoardingFixe', { screen: 'WifiTutoScreen', initial: false }));
  await type('Nom du Wi-Fi', 'Salon');
  fireEvent.press(screen.getByRole('checkbox', { name: /reconnecter mes appareils/ }));
  operator.switches.turn({ on: 'mabox.kubo.example/api/wireless/24', do: 'slow', milliseconds: 2000 });
  await press('Créer mon mot de passe');
  await press('Configurer plus tard');
  await press('Quitter la configuration');
  await tick(4);
  expect(homesOf(operator).box.networks[24].id).toBe('Salon');
  expect(untold.map(({ title }) => title)).toEqual(['Votre Wi-Fi est modifié']);
  expect(getRouteName()).toBe('HomeScreen');
});

test('the gate gives up after its two minutes, and stops asking the box', async () => {
  stores = await showLine(operator, '81001004', 'BoxHandler');
  await press('Réinitialiser le mot de passe');
  await screen.findByRole('timer');
  await tick(122);
  expect(screen.getByText('Le délai est écoulé')).toBeOnTheScreen();
  const polls = countOf('recovery_verify');
  await tick(10);
  expect(countOf('recovery_verify')).toBe(polls);

  await press('Réessayer');
  await waitFor(() => expect(countOf('recovery')).toBe(2));
  expect(screen.queryByText('Le délai est écoulé')).toBeNull();
});

test('the pairing ends after its two minutes too, and starts again with another code', async () => {
  operator.remember(remoteConfiguration).toggles['enable-oauth'] = true;
  stores = await showLine(operator, '81001004', 'BoxHandler');
  await press('Je me connecte');
  await screen.findByRole('timer');
  await tick(121);
  homesOf(operator).isAtHome = false;
  await press('Réessayer');
  await tick(5);
  expect(screen.getByText('Votre Kubo ne répond pas')).toBeOnTheScreen();

  homesOf(operator).isAtHome = true;
  await press('Réessayer');
  await tick(1);
  homesOf(operator).box.pressButton();
  await tick(5);
  expect(screen.getByText('Votre téléphone est connecté à votre Kubo')).toBeOnTheScreen();
});

test('a form stays, with what was typed, while its customer signs in to the box again', async () => {
  const { box } = homesOf(operator);
  stores = await showLine(operator, '81001004', 'BoxHandler');
  const signIn = async () => {
    await press('Je me connecte');
    await type('Mot de passe', firstPassword);
    await press('Valider');
  };
  await signIn();
  await screen.findByText('Décodeur TV');
  await act(async () => navigate('CustomizeWifiScreen'));
  await type('Nom du Wi-Fi', 'Chez Claire');
  box.endSessions();
  await press('Valider');
  fireEvent.press(await screen.findByTestId('btnValidate'));
  await pass(1);
  await press('Cette fréquence seulement');

  await press('Me reconnecter');
  await signIn();
  expect(await screen.findByDisplayValue('Chez Claire')).toBeOnTheScreen();
  expect(getRouteName()).toBe('CustomizeWifiScreen');

  box.endSessions();
  await act(() => getHosts(stores));
  await press('Quitter cet écran');
  expect(await screen.findByRole('button', { name: 'Je me connecte' })).toBeOnTheScreen();
  expect(screen.queryByDisplayValue('Chez Claire')).toBeNull();
});

test('a form of the box at home goes when its customer signs in to a box remotely', async () => {
  stores = await showLine(operator, '81001004', 'HomeScreen');
  await act(() => becomeAdministrator(stores));
  await act(async () => navigate('BoxHandler'));
  await act(async () => navigate('CustomizeWifiScreen'));
  await type('Nom du Wi-Fi', 'Chez Claire');
  await act(() => openRemoteSession(stores, operator));
  await pass(1);
  expect(getRouteName()).toBe('BoxHandlerHomeScreen');
  expect(screen.queryByText('Me reconnecter')).toBeNull();
});

test('a remote session is renewed shortly before it expires, and not earlier', async () => {
  federationOf(operator).sessionLife = 90;
  stores = await showLine(operator, '81001004', 'HomeScreen');
  await act(() => openRemoteSession(stores, operator));
  await act(async () => navigate('BoxHandler'));
  await screen.findByText('Décodeur TV');
  await pass(31);
  expect(countOf('session/refresh')).toBe(0);
  await pass(30);
  await waitFor(() => expect(countOf('session/refresh')).toBe(1));
});

test('a lapsed remote access is asked for on the box’s screens, and covers no other one', async () => {
  Object.assign(federationOf(operator), { tokenLife: 20, sessionLife: 40 });
  stores = await showLine(operator, '81001004', 'HomeScreen');
  await act(() => openRemoteSession(stores, operator));
  await act(async () => navigate('BoxHandler'));
  await act(async () => navigate('NoWifiError'));
  await pass(31);
  expect(stores.boxLoginStore.shouldRefreshIdentityFederation).toBe(true);
  expect(stores.webviewStore.params.uri).toBe('');
  await act(async () => goBack());
  expect(await openedPage(stores)).toContain('/federation/authorize');
});

test('the card of a box without remote access works at home', async () => {
  stores = await showLine(operator, '81004002', 'MyLinesNewNavigator');
  await press('Gérer ma Kubo');
  expect(await screen.findByRole('button', { name: 'Je me connecte' })).toBeOnTheScreen();
});

test.each([
  ['one', undefined, []],
  ['two', 'PFS81001005', ['Voici la Kubo de votre Wi-Fi']],
])('with %s of them, the box at home that stands in for a line’s own is named', async (_, idPfs, told) => {
  const claire = customerNamed(operator, 'claire');
  Object.assign(
    contractsOf(claire).find(({ id }) => id === '81001005')!,
    { idPfs },
  );
  stores = await showLine(operator, '81001004', 'MyLinesNewNavigator');
  act(() => stores.boxLoginStore.update({ federationFailedAt: Date.now(), currentPfsId: 'PFS81001004' }));
  await press('Gérer ma Kubo');
  expect(await screen.findByRole('button', { name: 'Je me connecte' })).toBeOnTheScreen();
  expect(untold.map(({ title }) => title)).toEqual(told);
});

test('a minute after it failed, the operator’s sign-in page is tried again', async () => {
  stores = await showLine(operator, '81001004', 'MyLinesNewNavigator');
  const federationFailedAt = Date.now() - 61_000;
  act(() => stores.boxLoginStore.update({ federationFailedAt, currentPfsId: 'PFS81001004' }));
  await press('Gérer ma Kubo');
  expect(await openedPage(stores)).toContain('/federation/authorize');
});

test('a retry leads to the box at home, however long its customer has waited', async () => {
  stores = await showLine(operator, '81001004', 'IdentityFederationError');
  const federationFailedAt = Date.now() - 61_000;
  act(() => stores.boxLoginStore.update({ federationFailedAt, currentPfsId: 'PFS81001004' }));
  await press('Réessayer');
  expect(await screen.findByRole('button', { name: 'Je me connecte' })).toBeOnTheScreen();
});

test('without the global data, the accounts of the boxes are asked for', async () => {
  stores = await signedInStores(operator, '810010');
  const client = graphClientFor(stores, stores.authStore.authToken);
  await loadPfsIds({ stores, client, idPerson: '810010' });
  expect(['81001004', '81001001'].map((id) => stores.boxLoginStore.getPfsId({ id }))).toEqual([
    'PFS81001004',
    '',
  ]);
});

test('a person whom the operator does not know has no box, which is no failure', async () => {
  stores = await signedInStores(operator, '810010');
  const client = graphClientFor(stores, stores.authStore.authToken);
  globalThis.fetch = async () => Response.json({ data: { consulterPersonne: null } });
  await expect(loadPfsIds({ stores, client, idPerson: '810010' })).resolves.toBe(true);
});

test.each([
  ['81001004', "Je scanne l'étiquette"],
  ['81011001', 'Ouvrir les réglages Wi-Fi'],
])('without the box, sharing leads line %s to the way of its model', async (contractId, wayIn) => {
  homesOf(operator).isAtHome = false;
  // A change of holder would keep Lucie on the screen that is about it.
  customerNamed(operator, 'lucie').person.changementProprietaireFixeEncours = false;
  stores = await showLine(operator, contractId, 'NoWifiError');
  await press('Me connecter au Wi-Fi');
  expect(await screen.findByRole('button', { name: wayIn })).toBeOnTheScreen();
  expect(getRouteName()).toBe('KuboConnection');
});
