import type { GraphClient } from '@/core/gateway/GraphClient';
import type { RootStore } from '@/core/stores';

import { loadNotifications } from './loaders';

/** Asks for the notices again, after something that may have settled one. Never rejects. */
export async function reloadNotices(stores: RootStore, client: GraphClient): Promise<void> {
  const { authStore, kaleon } = stores;
  try {
    await loadNotifications({ stores, client, idPerson: authStore.idPerson });
  } catch (error) {
    kaleon.traceError(error, 'reloadNotices');
  }
}
