import { TypeLines } from '@/core/enums';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import { hydrate } from '@/core/persistence/hydrate';
import { attribution } from '@/platform/attribution';
import { storage } from '@/platform/storage';
import { sendAdjustEvent } from '@/screenHelpers/tags/sendAdjustEvent';
import { loadedStores, signedInStores } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';
import { loadShopping } from './loadShopping';
import { ShoppingStore } from './ShoppingStore';
import { BannersLocation } from './types';

const claire = '810010';
const operator = new Operator();
const sent = (name: string) =>
  operator.journal.filter(({ operation, path }) => operation === name || path.endsWith(name));

beforeEach(() => operator.reset());

test('the account comes with the global data, and attribution events say its type', async () => {
  const track = jest.spyOn(attribution, 'track');
  const stores = await loadedStores(operator, claire);
  sendAdjustEvent('event', stores);
  expect(sent('Shopping')).toEqual([]);
  expect(track).toHaveBeenLastCalledWith('event', expect.objectContaining({ ligneDeMarche: 'CONVERGENT' }));
});

test('without global data the account is asked for, and a failure keeps what is known', async () => {
  const stores = await signedInStores(operator, '810110');
  const load = (client: GraphClient) => loadShopping({ stores, idPerson: '810110', client });
  expect(await load(graphClientFor(stores, stores.authStore.authToken))).toBe(true);

  const broken = { data: { consulterPersonne: { contratsSignes: null } }, errors: [{ message: 'Panne' }] };
  expect(await load({ query: async () => broken } as GraphClient)).toBe(false);
  expect(stores.shoppingStore).toMatchObject({ accountType: TypeLines.FAI, hasFtth: true });
  expect(stores.shoppingStore.account.hasFailed).toBe(true);
});

test('who signed no contract lacks none when only their fibre is unknown', async () => {
  const stores = await signedInStores(operator, claire);
  const data = { consulterPersonne: { contratsSignes: null }, consulterEligibiliteFibre: null };
  const errors = [{ message: 'Panne', path: ['consulterEligibiliteFibre'] }];
  const client = { query: async () => ({ data, errors }) } as GraphClient;
  await loadShopping({ stores, idPerson: claire, client });
  expect(stores.shoppingStore.account).toMatchObject({ isPartial: true, value: { contracts: [] } });
});

test('the account is known after a restart, and forgotten by a reset', async () => {
  const { kaleon, httpClient } = await signedInStores(operator, claire);
  await storage.setItem('shop', JSON.stringify({ contracts: [{ typeLigne: 'MOBILE' }], isEligFtth: true }));
  const store = new ShoppingStore(kaleon, httpClient);
  await hydrate('shop', store, kaleon);
  expect([store.accountType, store.getStringEligFtth()]).toEqual([TypeLines.MOBILE, 'eligibleFTTH']);

  const fibre = { typeLigne: 'FIXE', lignes: { items: [{ technologieAcces: 'FTTH' }] } };
  store.setShoppingData({
    consulterPersonne: { contratsSignes: { items: [fibre] } },
    consulterEligibiliteFibre: { offreRaccordement: { eligibleFTTH: true } },
  });
  expect(store.getStringEligFtth()).toBe('nonEligibleFTTH');

  store.reset();
  expect([store.contracts, store.isEligFtth]).toEqual([[], false]);
});

test('two options are kept, and asked for once between two resets', async () => {
  const stores = await loadedStores(operator, claire);
  const { shoppingStore: store, myLinesStore, authStore } = stores;
  const load = () =>
    store.fetchOptions(graphClientFor(stores, authStore.authToken), myLinesStore.data?.contratsSignes);
  await load();
  await load();
  expect(store.recommandedOptions.map(({ gencode }) => gencode)).toEqual(['12802', '12803']);
  expect(sent('CatalogueConsulterOptions')).toHaveLength(1);
  store.reset();
  await load();
  expect(sent('CatalogueConsulterOptions')).toHaveLength(2);
});

test('the platform accepts the signature, and the segments choose among the banners', async () => {
  const { shoppingStore: store } = await signedInStores(operator, claire);
  await store.fetchMediarithmicsSegments(claire);
  await store.fetchContentEditorShopTemplate(BannersLocation.BANNERS_ONE);
  store.filterMediarithmicsAudience(store.mediarithmicsSegments.value, store.shopFirstLocation.value, true);
  expect(store.bannerShopData.map(({ id }) => id)).toEqual(['fibre', '5g']);

  store.filterMediarithmicsAudience([], await store.fetchContentEditorTemplate(), false);
  expect(store.bannerData.map(({ id }) => id)).toEqual(['5g', 'reprise']);
});

test('a feed is asked for while it is empty, and no longer', async () => {
  const get = jest.fn().mockResolvedValueOnce({ data: { banners: null } });
  get.mockResolvedValue({ data: { banners: { items: [null, { id: 1 }] } } });
  const store = new ShoppingStore({ traceError: jest.fn() }, { get, post: jest.fn() });
  for (let visit = 0; visit < 3; visit++) {
    await store.fetchContentEditorShopTemplate(BannersLocation.BANNERS_TWO);
    expect(store.shopSecondLocation.hasFailed).toBe(false);
  }
  expect(get).toHaveBeenCalledTimes(2);
  expect(store.shopSecondLocation.value).toHaveLength(1);
});
