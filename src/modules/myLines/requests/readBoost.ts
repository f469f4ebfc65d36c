import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { loadConsumption } from '@/modules/consumption';

/** What a boost changes: what the line can have now, and its gauges. Never rejects. */
export async function readBoost(stores: RootStore, contractId: string): Promise<void> {
  const { authStore, kaleon, myLinesStore } = stores;
  // The session may have been renewed since the press.
  const request = { stores, client: graphClientFor(stores), idPerson: authStore.idPerson };
  await Promise.all([
    myLinesStore.fetchBoostDataForContract(request, contractId),
    loadConsumption(request).catch((error: unknown) => kaleon.traceError(error, 'useCreateOrder')),
  ]);
}
