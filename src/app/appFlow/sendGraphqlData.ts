import { stateAppFlow } from '@/core/enums';
import { clientOfLoad } from '@/core/gateway/clientOfLoad';
import type { GraphClient, GraphError } from '@/core/gateway/GraphClient';
import type { IsLasting } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';

import { requestGlobalData } from './requestGlobalData';
import { scheduledInitialization } from './scheduledInitialization';

const textOf = (errors?: readonly GraphError[]) => errors?.map(({ message }) => message).join(' | ');

/** Runs the loaders without sending their requests, so that each feature says that it failed instead of waiting. */
async function failLoaders(stores: RootStore, idPerson: string, isLasting: IsLasting, cause: unknown) {
  const client: GraphClient = {
    query: () => Promise.reject(new Error('The global request failed', { cause })),
  };
  await scheduledInitialization(
    { stores, client, idPerson: idPerson || stores.authStore.idPerson },
    isLasting,
  );
}

async function load(stores: RootStore, idPerson: string, isLasting: IsLasting): Promise<boolean> {
  const { appFlowStore, authStore, kaleon } = stores;
  const client = clientOfLoad(stores, isLasting);

  appFlowStore.setAppFlowState(stateAppFlow.REQUEST_USER_DATA);
  const { data, error } = await requestGlobalData(stores, client, idPerson);
  appFlowStore.setAppFlowState(stateAppFlow.USER_WITH_GLOBAL_DATA);

  const request = { stores, client, idPerson: idPerson || authStore.idPerson, globalData: data };
  const isAllFailed = await scheduledInitialization(request, isLasting);
  if (!isLasting()) return false;
  if (error || isAllFailed) {
    kaleon.traceError({ message: textOf(error), name: 'UseAppFlow: Error graphql' }, 'useAppFlow');
    return false;
  }
  appFlowStore.setAppFlowState(stateAppFlow.USER_WITH_DATA);
  return true;
}

/** Has the connection watcher ask again, unless there is something to show already. */
function askLater({ globalDataStore }: RootStore): void {
  const isLoaded = globalDataStore.globalData && globalDataStore.storeStatus === StoreStatus.ONLINE;
  if (!isLoaded) globalDataStore.setGlobalData(undefined);
}

/**
 * Loads the data of the person who is signed in. Resolves to whether there is any, and rejects when the
 * gateway did not answer. After a sign-out, nothing more is written.
 */
export async function sendGraphqlData(stores: RootStore, idPerson = ''): Promise<boolean> {
  const isLasting = stores.signOuts.watch();
  stores.globalDataStore.beginLoad();
  try {
    return await load(stores, idPerson, isLasting);
  } catch (error) {
    if (!isLasting()) return false;
    askLater(stores);
    await failLoaders(stores, idPerson, isLasting, error);
    throw error;
  } finally {
    stores.globalDataStore.endLoad();
  }
}
