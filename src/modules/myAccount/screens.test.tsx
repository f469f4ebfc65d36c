import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import mapValues from 'lodash/mapValues';
import { runInAction } from 'mobx';

import { announceRenewal } from '@/core/session/recoveries';
import { starts } from '@/core/session/starts';
import { getRouteName, navigateUnchecked } from '@/navigation/navigate';
import { journal } from '@/platform/standIn/outsideWorld';
import { showApplication } from '@/testing/showApplication';
import { loadedStores, openedPage } from '@/testing/showLine';

import { remoteConfiguration } from '../../../operator/backends/configuration';
import { movedBillsOf } from '../../../operator/features/account/addresses';
import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';

async function show(
  route: string,
  who: string,
  toggles: Record<string, boolean> = {},
  operator = new Operator(),
) {
  const active = Object.assign(operator.remember(remoteConfiguration).toggles, toggles);
  const { idPersonne } = customerNamed(operator, who);
  const stores = await loadedStores(operator, idPersonne);
  runInAction(
    () => (stores.distantConfigStore.distantToggles = mapValues(active, (enabled) => ({ enabled }))),
  );
  stores.homeStore.productTourStatus = true;
  await showApplication(stores, { isAuthent: true });
  await act(async () => navigateUnchecked(route));
  return stores;
}

const eligibilityDecides = { 'enable-quillon-ccc': true };

test('the operator’s eligibility lets a delegated user change their number', async () => {
  const stores = await show('MyContactDetailsScreen', 'malik', eligibilityDecides);
  fireEvent.press(await screen.findByRole('button', { name: /06\s39\s98\s04\s01/ }));
  expect(await openedPage(stores)).toContain('/numero-de-contact');
});

test.each([
  ['ines', /^Seul le titulaire de la ligne peut les modifier/],
  ['claire', 'Les modifier'],
])('%s, who checks her details, is offered only the changes that she can make', async (who, text) => {
  await show('ChangeContactDetailsScreen', who);
  await screen.findByText(text);
  expect(screen.queryAllByText(/les modifier/i)).toHaveLength(1);
});

test('a failed eligibility says so; the retry opens a user’s own page for the login', async () => {
  const operator = new Operator();
  operator.switches.turn({ on: 'ConsulterEligibiliteChangementCoordonneesMailContact', do: 'refusing' });
  const stores = await show('MyCredentialsScreen', 'malik', eligibilityDecides, operator);
  await screen.findByText(/cet identifiant est modifiable/);
  expect(screen.queryByRole('button', { name: /malik@/ })).toBeNull();

  operator.switches.reset();
  fireEvent.press(screen.getByText('Réessayer'));
  fireEvent.press(await screen.findByRole('button', { name: /malik@/ }));
  expect(await openedPage(stores)).toContain('/identifiants/utilisateur');
});

test('of two lines at one address, the customer says which one moves', async () => {
  const operator = new Operator();
  const lines = customerNamed(operator, 'claire').person.lignes!.items!;
  const [first, second] = lines.filter(({ adresseInstallation }) => adresseInstallation);
  second!.adresseInstallation = first!.adresseInstallation;
  const stores = await show('MyContactDetailsScreen', 'claire', {}, operator);
  await screen.findByText(/cours des Canuts/);
  fireEvent.press(screen.getAllByText(/rue des Lilas/).at(-1));
  fireEvent.press(await screen.findByRole('radio', { name: /01\s05/ }));
  fireEvent.press(screen.getByText('Continuer'));
  expect(await openedPage(stores)).toContain('/demenagement?contrat=81001005');
});

test('an open screen shows what was changed elsewhere once the session was renewed', async () => {
  const operator = new Operator();
  await show('MyContactDetailsScreen', 'claire', {}, operator);
  await screen.findByText(/cours des Canuts/);
  movedBillsOf(customerNamed(operator, 'claire')).rue = 'rue Neuve';
  starts.begin();
  announceRenewal();
  expect(await screen.findAllByText(/rue Neuve/)).not.toEqual([]);
});

test('a box moves by its contract, also when somebody else signed it', async () => {
  const stores = await show('MyContactDetailsScreen', 'malik');
  fireEvent.press(await screen.findByText(/44000 Nantes/));
  expect(await openedPage(stores)).toContain('/demenagement?contrat=81004002');
});

test('a wallet link without an address opens nothing, and says so', async () => {
  await show('MyMeansOfPaymentScreen', 'yanis');
  fireEvent.press(await screen.findByText('Gérer mes cartes bancaires'));
  expect(await screen.findByText('Vos informations sont indisponibles')).toBeOnTheScreen();
});

test('somebody without papers is told so', async () => {
  await show('ContractsScreen', 'yanis');
  expect(await screen.findByText(/aucun document contractuel/)).toBeOnTheScreen();
});

test('with their toggle off, the contracts are a page of the site', async () => {
  await show('MyAccountNav', 'hugo', { 'enable-contract-documents': false });
  fireEvent.press(await screen.findByText('Mes contrats'));
  await waitFor(() => expect(JSON.stringify(journal())).toMatch(/mon-compte(\/|%2F)contrats/));
  expect(getRouteName()).toBe('MyAccountScreen');
});

test('a number that failed is not taken for none', async () => {
  const operator = new Operator();
  customerNamed(operator, 'claire').failing.push('consulterPersonne.coordonneesContact');
  await show('MyContactDetailsScreen', 'claire', {}, operator);
  expect(await screen.findByText('Numéro de contact indisponible')).toBeOnTheScreen();
});

test('the details of the favourite shop, which a link opens, follow the list that comes meanwhile', async () => {
  const { favoriteShopStore } = await show('HomeScreen', 'claire');
  const etablissement = { adresse: { num: '2', rue: 'rue Ancienne' } };
  favoriteShopStore.favoriteShop = { idPdv: 'PDV101', libelle: 'Paris Bastille', etablissement };
  await act(async () => navigateUnchecked('FavoriteShopSelectionScreen', { isDetail: true }));
  await screen.findByRole('link', { name: /14 rue des Ébénistes/ });
});
