import { waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { getURI } from '@/core/config/environments';
import { leavePages, noteAddress } from '@/core/webview/changingPages';
import { loadedStores } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';
import { dataCounter } from '../../../operator/people/consumption';
import { customerNamed } from '../../../operator/people/customers';
import { sendGraphqlData } from '../appFlow/sendGraphqlData';
import { readAfterPages } from './readAfterPages';

const operator = new Operator();
const leavePage = (path: string) => {
  noteAddress(`${getURI('UKTO')}${path}`);
  leavePages();
};
const leaveChangingPage = () => leavePage('/informations-personnelles/numero-de-contact');
const asked = () => operator.journal.flatMap(({ operation }) => operation ?? []).sort();

test('after a page that changes one thing, no more is asked than that', async () => {
  const stores = await loadedStores(operator, '810010');
  readAfterPages(stores);
  const { person } = customerNamed(operator, 'claire');
  const known = stores.myLinesStore.fullName;
  person.civilite = 'M';
  for (const line of person.lignes!.items!) line.utilisateur = { prenom: 'JULIE', nom: 'fontanel' };
  operator.journal = [];
  leavePage('/informations-personnelles/identite');
  await waitFor(() => expect(stores.myAccountStore.civility).toBe('M'));
  expect(asked()).toEqual(['Civility']);

  operator.journal = [];
  leavePage('/lignes/utilisateur?contrat=81001002');
  await waitFor(() => expect(stores.myLinesStore.details.userLine.at('81001002').isLoaded).toBe(true));
  await waitFor(() =>
    expect(asked()).toEqual(['ConsulterPreferencesUtilisateur', 'LineSelector', 'RefreshLineUser']),
  );
  expect(stores.myLinesStore.fullName).toBe(known);
  runInAction(() => (stores.lineSelectoreStore.currentContractId = '81001002'));
  expect(stores.myLinesStore.fullName).toBe('Julie Fontanel');
  const { getCurrentUsername } = stores.lineSelectoreStore;
  await waitFor(() => expect(getCurrentUsername('+33639980102')).toBe('fontanel JULIE'));
  await stores.resetUserInfo();
});

test('what was changed on a page is read for whoever is signed in, and what failed is owed', async () => {
  const stores = await loadedStores(operator, '810010');
  readAfterPages(stores);
  const { person } = customerNamed(operator, 'claire');
  person.coordonneesContact = { telephones: [{ numero: '0639980102', telephonePrincipal: true }] };
  person.lignes!.items![0]!.utilisateur = { prenom: 'JULIE', nom: 'fontanel' };
  leaveChangingPage();
  await waitFor(() => expect(stores.myAccountStore.contactNumber).toBe('06 39 98 01 02'));
  await waitFor(() => expect(stores.myLinesStore.fullName).toBe('Julie Fontanel'));
  expect(stores.globalDataStore.hasFailures).toBe(false);

  operator.switches.turn({ on: 'Account', do: 'failing' });
  leaveChangingPage();
  await waitFor(() => expect(stores.globalDataStore.hasFailures).toBe(true));
  expect(stores.myAccountStore.contactNumber).toBe('06 39 98 01 02');

  await stores.resetUserInfo();
  operator.journal.length = 0;
  leaveChangingPage();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(operator.journal).toEqual([]);
});

test('a renewal that is under way takes back nothing of what was bought on a page', async () => {
  operator.reset();
  const stores = await loadedStores(operator, '810010');
  readAfterPages(stores);
  const shown = () => JSON.stringify(stores.consumptionStore.data).includes('Nouvelle recharge');
  // Its one answer has come, and what it says of the lines' consumption waits for its turn.
  operator.switches.turn({ on: 'Notifications', do: 'slow', milliseconds: 300 });
  const { globalData } = stores.globalDataStore;
  const renewal = sendGraphqlData(stores, '810010');
  await waitFor(() => expect(stores.globalDataStore.globalData).not.toBe(globalData));
  const line = customerNamed(operator, 'claire').person.contratsSignes!.items![0]!;
  line.suiviConsoMobile!.compteursConsoDATA!.push(
    dataCounter(0, 10, { type: 'RECHARGE', libelleCompteur: 'Nouvelle recharge' }),
  );
  leavePage('/options-mobile');
  await waitFor(() => expect(shown()).toBe(true));
  await renewal;
  expect(shown()).toBe(true);
  await stores.resetUserInfo();
});
