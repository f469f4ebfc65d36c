import type { GraphClient } from '@/core/gateway/GraphClient';
import { loadedStores } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';
import { loadCancelledCustomers } from './loadCancelledCustomers';

const idPerson = '810060';
const answering = (answer: object) => ({ query: async () => answer }) as unknown as GraphClient;
const holding = (items: object[]) => ({ data: { consulterPersonne: { contratsSignes: { items } } } });

const formerCustomer = (operator = new Operator()) => loadedStores(operator, idPerson, { isFormer: true });

test('the lines come with the global response, and the last one to end is known', async () => {
  const operator = new Operator();
  const { cancelledCustomersStore: store } = await formerCustomer(operator);
  expect(store.customerStatut.map(({ id }) => id)).toEqual(['81006001', '81006002', '81006003']);
  expect(store.customerStatut[2]).toMatchObject({ resignedDate: '', abonnement: { offreDataMobile: true } });
  expect(store.mostRecentlyResignedContract?.id).toBe('81006001');
  expect(operator.journal.map(({ operation }) => operation)).not.toContain('CancelledCustomersData');
});

test('a refusal keeps the lines and is told; a response replaces them', async () => {
  const stores = await formerCustomer();
  const store = stores.cancelledCustomersStore;
  const listeners = { onCompleted: jest.fn(), onError: jest.fn() };
  const load = (answer: object) =>
    loadCancelledCustomers({ stores, idPerson, client: answering(answer) }, listeners);

  expect(await load({ errors: [{ message: 'Service indisponible' }] })).toBe(false);
  expect([store.lines.hasFailed, store.customerStatut.length]).toEqual([true, 3]);
  expect(listeners.onError).toHaveBeenCalledTimes(1);
  expect(listeners.onCompleted).not.toHaveBeenCalled();

  const dates = [null, '2024-01-05', '2025-02-01', '2023-12-31'];
  expect(await load(holding(dates.map((dateResiliation, id) => ({ id: String(id), dateResiliation }))))).toBe(
    true,
  );
  expect(store.mostRecentlyResignedContract?.id).toBe('2');
  expect(listeners.onCompleted).toHaveBeenCalledTimes(1);
});
