import type { GraphClient } from '@/core/gateway/GraphClient';
import type { RootStore } from '@/core/stores';

/** Asks for the lines again after a load that failed. What is shown stays until the answer comes. */
export async function reloadLines(stores: RootStore, client: GraphClient): Promise<void> {
  const { authStore, kaleon } = stores;
  try {
    const { loadMyLines } = await import('./questions/questions');
    await loadMyLines({ stores, client, idPerson: authStore.idPerson });
  } catch (error) {
    kaleon.traceError(error, 'reloadLines');
  }
}
