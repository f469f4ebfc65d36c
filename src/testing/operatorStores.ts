import axios from 'axios';

import { createRootStore } from '@/app/RootStore';
import type { GraphLink } from '@/core/gateway/GraphLink';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';

import type { Operator } from '../../operator/operator';
import { answerFetch } from './answerFetch';
import { operatorHttpClient } from './operatorHttpClient';

const passOn = (): GraphLink => (operation, forward) => forward(operation);

/** The application's stores, all of them restored, in front of a local operator. Nothing is sent to the log. */
export async function operatorStores(operator: Operator): Promise<RootStore> {
  answerFetch(operator);
  Object.assign(axios.defaults, { adapter: 'fetch', baseURL: 'http://localhost' });
  const kaleon = {
    idPerson: '',
    traceError: jest.fn(),
    traceInfo: jest.fn(),
    traceScreen: jest.fn(),
    reset: jest.fn(),
    graphInstanceLogger: { getKaleonGraphLink: passOn },
  };
  const stores = createRootStore(kaleon as unknown as KaleonHandler, operatorHttpClient(operator), {});
  await stores.restored;
  // A sign-in leads straight to the tabs, unless a test asks for the first launch.
  stores.onboardingStore.end();
  return stores;
}
