import { createStoreContext, memoize } from '@/packages/kit';
import type { LoggerHandler } from '@/packages/kit';

import { ClientStore } from './models/ClientStore';
import { OrdersStore } from './models/OrdersStore';
import { PayedOrderStore } from './models/PayedOrderStore';

interface StoreOptions {
  personId?: string;
  contractId?: string;
  logger?: LoggerHandler;
}

export const createStore = memoize(
  ({ personId = '', logger }: StoreOptions) => ({
    ordersStore: new OrdersStore({ personId, logger }),
    clientStore: new ClientStore({ logger }),
    payedOrderStore: new PayedOrderStore({ logger }),
  }),
  ({ personId = '', contractId = '' }) => `${personId}:${contractId}`,
);

export const { storeContext, StoreProvider, useStores, useStore } = createStoreContext(() => createStore({}));
