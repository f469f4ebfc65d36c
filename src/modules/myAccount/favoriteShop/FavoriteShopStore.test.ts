import { runInAction } from 'mobx';

import { graphClientFor } from '@/core/gateway/useGraphClient';
import { loadNotifications } from '@/modules/notifications/loaders';
import { loadedStores } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';

const claire = '810010';

async function signIn(idPerson = claire) {
  const operator = new Operator();
  const stores = await loadedStores(operator, idPerson);
  const client = graphClientFor(stores, stores.authStore.authToken);
  const store = stores.favoriteShopStore;
  const choose = (idPdv: string) => runInAction(() => (store.favoriteShop = { idPdv }));
  const locate = () => store.fetchReferencePosition(stores.myAccountStore, client, idPerson);
  return { operator, stores, client, store, choose, locate };
}

test('the list is requested once a day, and renews the favourite', async () => {
  const { operator, client, store, choose } = await signIn();
  choose('PDV101');
  await Promise.all([store.fetchShopListData(client), store.fetchShopListData(client)]);
  await store.fetchShopListData(client);
  expect(operator.asked('ListPointOfSale')).toHaveLength(1);
  expect(store.favoriteShop?.libelle).toBe('Paris Bastille');
});

test('only a whole list drops a favourite that it lacks', async () => {
  const { operator, client, store, choose } = await signIn();
  choose('closed');
  operator.switches.turn({ on: 'ListPointOfSale', do: 'partial' });
  await store.fetchShopListData(client);
  expect(store.favoriteShop).toBeDefined();

  operator.switches.reset();
  await store.fetchShopListData(client);
  expect(store.favoriteShop).toBeUndefined();
});

test('each person has their own favourite, whose notice no longer comes', async () => {
  const { stores, client, store, choose } = await signIn();
  const isInvited = () =>
    stores.notificationsStore.notifications.some(({ id }) => id === 'alerte_magasin_favori');
  expect(isInvited()).toBe(true);
  choose('PDV101');
  await loadNotifications({ stores, client, idPerson: claire });
  expect(isInvited()).toBe(false);

  await stores.resetUserInfo();
  const favouriteOf = (id: string) => {
    stores.authStore.setIdPersonne(id);
    return store.favoriteShop;
  };
  expect(['', '810020', claire].map(favouriteOf)).toEqual([null, undefined, { idPdv: 'PDV101' }]);
});

test.each([
  ['the billing address of a holder', claire, 45.7578, false],
  ['Paris for somebody who gets no bills, and are not told', '810040', 48.8566, true],
])('without the location, distances start at %s', async (_, id, lat, isGuess) => {
  const { operator, store, locate } = await signIn(id);
  await locate();
  expect(store.referencePosition).toMatchObject({ lat, isGuess });

  operator.switches.turn({ on: 'geo.valmorin.example', do: 'failing' });
  await locate();
  expect([store.position.hasFailed, store.referencePosition.lat]).toEqual([true, lat]);
});

test.each([
  ['B101', true],
  ['B105', false],
  ['', false],
])('whether shop "%s" takes appointments', async (code, expected) => {
  const { store } = await signIn();
  expect(await store.fetchIsShopEligibleForAppointment(code)).toBe(expected);
});
