import type { Loader } from '@/core/gateway/Loader';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import { watchFailures } from '@/core/gateway/watchFailures';
import type { RootStore } from '@/core/stores';
import { onPagesLeft } from '@/core/webview/changingPages';
import { loadConsumption } from '@/modules/consumption/loaders';
import { getUserInvoices } from '@/modules/invoices';
import { readAccountAgain } from '@/modules/myAccount/loaders';
import { loadMyLines } from '@/modules/myLines/loaders';
import { loadLines } from '@/screenHelpers/lineSelector/loadLines';

/** What customers change on the operator's pages. */
const loaders: Loader[] = [
  readAccountAgain,
  loadMyLines,
  loadConsumption,
  loadLines,
  getUserInvoices,
  ({ stores }) => stores.notificationsStore.refetchNotifications(),
];

/**
 * Reads again what may have been changed once the customer comes back from such a page, however they got there. The old
 * values stay on view meanwhile. What fails is loaded again with everything else, once the network allows.
 */
export function readAfterPages(stores: RootStore): void {
  const { authStore, consumptionHorsForfaitStore, globalDataStore, kaleon, signOuts } = stores;

  onPagesLeft(() => {
    if (!authStore.isAuthent) return;
    const isLasting = signOuts.watch();
    const client = watchFailures(graphClientFor(stores), () => {
      if (isLasting()) globalDataStore.noteFailure();
    });
    consumptionHorsForfaitStore.charges.markStale();
    for (const load of loaders) {
      load({ stores, client, idPerson: authStore.idPerson, isLasting }).catch((error: unknown) => {
        if (isLasting()) kaleon.traceError(error, 'readAfterPages');
      });
    }
  });
}
