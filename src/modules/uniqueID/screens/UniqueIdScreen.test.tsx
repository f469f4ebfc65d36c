import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { showApplication } from '@/testing/showApplication';
import { loadPerson, signedInStores } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';

const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

const idPerson = '810100';
const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirmer' }));

type Load = (stores: RootStore) => Promise<boolean>;
const loadAccount: Load = (stores) =>
  stores.myAccountStore.fetchAccount({ stores, idPerson, client: graphClientFor(stores) });
const loadAll: Load = (stores) => loadPerson(stores).catch(() => false);

/** Fills the form in while the account is still to be asked for. */
async function fillIn(operator: Operator, email: string, load = loadAccount) {
  const stores = await signedInStores(operator, idPerson);
  stores.authStore.setIdIdentite(`9${idPerson}`);
  if (load === loadAll) await load(stores);
  await showApplication(stores, {
    isAuthent: true,
    sendGraphqlData: () => load(stores),
    getUserSecuringAuthAndData: () => load(stores),
  });
  act(() => navigate('UniqueIdScreen'));
  await type('Adresse e-mail', email);
  await type('Nouveau mot de passe', 'Grand-Large7');
  await type('Répétez le mot de passe', 'Grand-Large7');
  await type('Numéro de mobile', '0639981001');
  return stores;
}

test('the address by which the customer is reached is theirs to choose, also when it came late', async () => {
  const operator = new Operator();
  // It is none of those that the operator proposes.
  customerNamed(operator, 'thomas').person.comptesAcces = [];
  const stores = await fillIn(operator, 'thomas@mail.example');
  confirm();
  await screen.findByText(/n'a pas abouti/);
  await waitFor(() => expect(stores.myAccountStore.contactEmail).toBeDefined());
  confirm();
  expect(await screen.findByText('Votre identifiant unique est prêt')).toBeTruthy();
});

test('the address of somebody else is refused as such, whatever else of the account failed', async () => {
  const operator = new Operator();
  const { failing, person } = customerNamed(operator, 'thomas');
  person.coordonneesContact = { emails: [] };
  failing.push('consulterPersonne.comptesAcces');
  const stores = await fillIn(operator, 'hugo@mail.example');
  confirm();
  await screen.findByText(/n'a pas abouti/);
  await waitFor(() => expect(stores.myAccountStore.account.isPartial).toBe(true));
  confirm();
  expect(await screen.findByText(/déjà associée/)).toBeTruthy();
});

test('a login that was set in an outage lets the customer go on once the operator can be asked', async () => {
  const operator = new Operator();
  await fillIn(operator, 'thomas.leroy@mail.example', loadAll);
  operator.switches.turn({ on: 'CommandeGestionIdentiteIdUnique', do: 'losing' });
  operator.switches.turn({ on: 'Global', do: 'failing' });
  confirm();
  await screen.findByText(/n'a pas abouti/);
  operator.switches.reset();
  confirm();
  // Nobody must take for chosen what they type now.
  for (const label of [
    'Adresse e-mail',
    'Nouveau mot de passe',
    'Répétez le mot de passe',
    'Numéro de mobile',
  ])
    expect(screen.getByLabelText(label)).toBeDisabled();
  expect(await screen.findByText('Votre identifiant unique est prêt')).toBeTruthy();
});

test('whoever has chosen a login elsewhere is told that it holds, and not this one', async () => {
  const operator = new Operator();
  await fillIn(operator, 'thomas.leroy@mail.example', loadAll);
  customerNamed(operator, 'thomas').hasPersonalLogin = true;
  confirm();
  expect(await screen.findByText('Vous avez déjà un identifiant unique')).toBeTruthy();
  expect(screen.queryByText('Votre identifiant unique est prêt')).toBeNull();
});
