import type { GraphClient } from '@/core/gateway/GraphClient';
import type { RootStore } from '@/core/stores';

async function reload(stores: RootStore, client: GraphClient): Promise<void> {
  const { authStore, kaleon } = stores;
  try {
    const { loadMyLines } = await import('./questions/questions');
    await loadMyLines({ stores, client, idPerson: authStore.idPerson });
  } catch (error) {
    kaleon.traceError(error, 'reloadLines');
  }
}

const reloads = new WeakMap<RootStore, Promise<void>>();

/** Asks for the lines again after a load that failed. What is shown stays meanwhile, and callers share one reload. */
export function reloadLines(stores: RootStore, client: GraphClient): Promise<void> {
  const running = reloads.get(stores) ?? reload(stores, client).finally(() => reloads.delete(stores));
  reloads.set(stores, running);
  return running;
}
