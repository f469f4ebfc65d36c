import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { requestGlobalData } from './requestGlobalData';

const operator = new Operator();
let stores: RootStore;

beforeEach(async () => {
  operator.reset();
  stores = await operatorStores(operator);
});

const ask = (idPerson: string) =>
  requestGlobalData(stores, graphClientFor(stores, tokensOf(operator).issue(idPerson).accessToken), idPerson);
const variables = () =>
  operator.journal
    .filter(({ operation }) => operation === 'Global')
    .map(({ body }) => (JSON.parse(body) as { variables: unknown }).variables);

test.each([
  ['a holder', '810010', 1, { contratsSignes: { items: { length: 7 } } }],
  ['a holder without any contract', '810070', 1, { contratsSignes: { items: [] } }],
  [
    'somebody who uses lines of others',
    '810040',
    2,
    { prenom: 'Malik', contratsUtilises: { items: { length: 2 } } },
  ],
])('%s', async (_, idPerson, requests, person) => {
  const { data, error } = await ask(idPerson);
  expect(error).toBeUndefined();
  expect(data?.consulterPersonne).toMatchObject(person);
  expect(stores.globalDataStore.globalData).toBe(data);
  expect(variables()).toEqual(
    [
      { id: idPerson, isQuillonCCCEnabled: false },
      { id: idPerson, isFetchUsedContracts: true },
    ].slice(0, requests),
  );
});

test('a former customer sees the contracts that have ended', async () => {
  stores.authStore.isCancelledCustomers = true;
  expect((await ask('810060')).data?.consulterPersonne?.contratsSignes?.items).toHaveLength(3);
  stores.authStore.isCancelledCustomers = false;
  expect((await ask('810060')).data?.consulterPersonne?.contratsSignes?.items).toHaveLength(0);
});

test('an answer that lacks a part is none, and what was known stays', async () => {
  const { data } = await ask('810010');
  operator.switches.turn({ on: 'Global', do: 'partial' });
  expect(await ask('810020')).toEqual({
    error: [expect.objectContaining({ message: 'Service indisponible' })],
  });
  expect(stores.globalDataStore).toMatchObject({ globalData: data, storeStatus: StoreStatus.ONLINE });
});
