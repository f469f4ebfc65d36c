import { graphClientFor } from '@/core/gateway/useGraphClient';
import { StoreStatus } from '@/core/StoreStatus';
import { loadedStores, signedInStores } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';
import { loadAccount } from './loaders';

const claire = '810010';
const sofia = '810030';

async function signIn(idPerson: string, prepare = loadedStores) {
  const operator = new Operator();
  const stores = await prepare(operator, idPerson);
  const client = graphClientFor(stores, stores.authStore.authToken);
  const sent = (name: string) => operator.asked(name).length;
  return { operator, stores, client, sent, account: stores.myAccountStore };
}

test.each([
  [claire, { civility: 'MME', companyName: undefined, fullNameWithUpperCasedLastName: 'Claire FONTANEL' }],
  [sofia, { civility: 'MME', companyName: 'Atelier Marchetti', fullName: 'Sofia Marchetti' }],
])('the account of %s comes with the global data', async (id, expected) => {
  const { account, sent } = await signIn(id);
  for (const [name, value] of Object.entries(expected)) expect(account).toHaveProperty(name, value);
  expect(sent('Account')).toBe(0);
});

test('without global data the loader asks, and a refusal keeps what is known', async () => {
  const { account, client, operator, stores } = await signIn(claire, signedInStores);
  const load = () => loadAccount({ stores, client, idPerson: claire });
  expect(await load()).toBe(true);
  expect(account.kuboEmails).toEqual(['famille.fontanel@kubo.example']);
  expect(account.installAddresses.map(({ numbers }) => numbers)).toEqual([
    ['+33199000104'],
    ['+33199000105'],
  ]);

  operator.switches.turn({ on: 'Account', do: 'refusing' });
  expect(await load()).toBe(false);
  expect(account.account.hasFailed).toBe(true);
  expect(account.contactNumber).toBe('06 39 98 01 01');
});

test('the addresses and the eligibility each remember their own response, until a renewal', async () => {
  const { account, client, sent } = await signIn(claire);
  await account.fetchAddress(client, claire);
  await account.fetchChangeContactNumberEligibility(client, claire);
  await account.fetchAddress(client, claire);
  expect(account.isEligibleToChangeContactNumber).toBe(true);
  expect(sent('Address')).toBe(1);

  account.setStoreStatus(StoreStatus.STALE);
  await account.fetchAddress(client, claire);
  expect(sent('Address')).toBe(2);
});

test('what is known of an eligibility stays when it fails', async () => {
  const { account, client, operator } = await signIn(claire);
  const ask = async () => {
    account.setStoreStatus(StoreStatus.STALE);
    await account.fetchChangeContactNumberEligibility(client, claire);
  };
  await ask();
  customerNamed(operator, 'claire').failing.push(
    'consulterEligibiliteChangementCoordonneesNumeroContact.eligible',
  );
  await ask();
  expect(account.numberEligibility).toMatchObject({ hasFailed: true, value: true });
});

test('each order tells what was bought, by whom, when and for which line', async () => {
  const { account, client } = await signIn(claire);
  await account.fetchContractDocuments(client, claire);
  const told = account.filteredContractOrders.map((order) => [
    account.getTitleByOrder(order),
    account.getPurchaseTypeByOrder(order),
    account.getActorTypeByOrder(order),
    account.getDateByOrder(order),
    account.getPhoneNumberByOrder(order),
    account.getContractDocumentsLengthByOrderId(order.id),
  ]);
  const date = expect.stringMatching(/^\d\d\/\d\d\/\d{4}$/);
  expect(told[0]).toEqual([
    'Forfait Pulsarine 150 Go 5G',
    'ABONNEMENT_NU',
    'PERSONNE',
    date,
    '+33639980101',
    3,
  ]);
  // The signed contract belongs to no order.
  expect(told.at(-1)).toEqual(['', '', '', date, '', 0]);
});

test('a sign-out leaves nothing for the next person', async () => {
  const { account, client, stores } = await signIn(claire);
  await account.fetchAddress(client, claire);
  await account.fetchContractDocuments(client, claire);
  await account.fetchEligibilityChangeMail(client, claire);
  const held = () =>
    [account._data, account._billingAddresses, account.contractOrders[0], account.eligibilityChangeMail].map(
      Boolean,
    );
  expect(held()).not.toContain(false);

  await stores.resetUserInfo();
  expect(held()).not.toContain(true);
});
