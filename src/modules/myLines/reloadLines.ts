import type { GraphClient } from '@/core/gateway/GraphClient';
import type { RootStore } from '@/core/stores';

import type { DetailName } from './store/LineDetails';

async function reload(stores: RootStore, client: GraphClient): Promise<void> {
  const { authStore, kaleon, myLinesStore } = stores;
  try {
    const { loadMyLines } = await import('./requests/requests');
    await loadMyLines({ stores, client, idPerson: authStore.idPerson });
    const names = Object.keys(myLinesStore.details) as DetailName[];
    const failed = names.filter((name) => myLinesStore.detail(name).hasFailed);
    await myLinesStore.loadDetails({ stores, client }, failed);
  } catch (error) {
    kaleon.traceError(error, 'reloadLines');
  }
}

const reloads = new WeakMap<RootStore, Promise<void>>();

/** Asks for the lines again, and for what failed of the one on view. What is shown stays, and callers share one reload. */
export function reloadLines(stores: RootStore, client: GraphClient): Promise<void> {
  const running = reloads.get(stores) ?? reload(stores, client).finally(() => reloads.delete(stores));
  reloads.set(stores, running);
  return running;
}
