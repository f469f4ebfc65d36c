import type { GraphClient } from '@/core/gateway/GraphClient';
import { StoreStatus } from '@/core/StoreStatus';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { loadNotifications } from './loadNotifications';

test.each([
  [undefined, StoreStatus.ONLINE],
  [[{ message: 'Panne' }], StoreStatus.ERROR],
])('an answer without notices, and with the errors %j, is %s', async (errors, status) => {
  const stores = await operatorStores(new Operator());
  const query = async () => ({ data: { consulterListeNotification_consulterNotifications: null }, errors });
  await loadNotifications({ stores, client: { query } as unknown as GraphClient, idPerson: '810010' });
  expect(stores.notificationsStore.list.status).toBe(status);
});
