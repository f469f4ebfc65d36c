import { createHttpClient } from '@/core/http/httpClient';
import type { Toaster } from '@/design/components/ToasterContext';
import { createStoreContext, memoize, tracerOf } from '@/packages/kit';
import type { LoggerHandler } from '@/packages/kit';

import { createCartStore } from './CartStore';
import { ClientStore } from './ClientStore';
import { DistantLabelsStore } from './DistantLabelsStore';
import { createOfferStore } from './OfferStore';
import type { LineChanges } from './OfferStore';
import { OrderDetailsStore } from './OrderDetailsStore';
import type { Line } from './requests';
import { TogvaneStore } from './TogvaneStore';
import type { TogvaneObject } from './TogvaneStore';

interface StoreOptions extends Omit<Line, 'tracer'> {
  logger?: LoggerHandler;
  togvaneObject: TogvaneObject;
}

function buildStores({ logger, togvaneObject, ...ids }: StoreOptions) {
  const line = { ...ids, tracer: tracerOf(logger) };
  const http = createHttpClient();
  const offerStore = createOfferStore(line);
  return {
    offerStore,
    cartStore: createCartStore(line, offerStore),
    orderDetailsStore: new OrderDetailsStore(line, offerStore),
    togvaneStore: new TogvaneStore(http, togvaneObject, logger),
    distantLabelsStore: new DistantLabelsStore(http),
    clientStore: new ClientStore(line),
  };
}

export const createStore = memoize(
  buildStores,
  ({ personId, contractId, xBench }) => `${personId}:${contractId}:${xBench}`,
);

/** What the screens need of the host, beside the stores. */
export interface HostServices {
  /** Called in the application, after an order or its cancellation. */
  onComplete?: () => void;
  /** What the host shows of the line's change of plan: an order has it read again. */
  lineChanges?: LineChanges;
  /** The host's route to return to. */
  fromPath?: string;
  /** For a message that must outlast the package. */
  hostToaster: Toaster;
}

export const { StoreProvider, useStores, useStore } = createStoreContext<
  ReturnType<typeof buildStores> & HostServices
>();
