import { waitFor } from '@testing-library/react-native';

import { getURI } from '@/core/config/environments';
import { leavePages, noteAddress } from '@/core/webview/changingPages';
import { loadedStores } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';
import { customersOf } from '../../../operator/people/customers';
import { readAfterPages } from './readAfterPages';

const operator = new Operator();
const leaveChangingPage = () => {
  noteAddress(`${getURI('UKTO')}/informations-personnelles`);
  leavePages();
};

test('what was changed on a page is read for whoever is signed in, and what failed is owed', async () => {
  const stores = await loadedStores(operator, '810010');
  readAfterPages(stores);
  const { person } = customersOf(operator)[0]!;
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
