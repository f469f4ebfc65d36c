import { clientOfLoad } from '@/core/gateway/clientOfLoad';
import type { Loader } from '@/core/gateway/Loader';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { onPagesLeft } from '@/core/webview/changingPages';
import type { PageChange } from '@/core/webview/changingPages';
import { loadConsumption } from '@/modules/consumption/loaders';
import { getUserInvoices } from '@/modules/invoices';
import { readAccountAgain } from '@/modules/myAccount/loaders';
import { loadMyLines, refreshLineUser } from '@/modules/myLines/loaders';
import { loadLines } from '@/screenHelpers/lineSelector/loadLines';

/** What reads again what customers may have changed on the pages of a kind. */
const loaders: Record<PageChange, (address: string) => Loader[]> = {
  anything: () => [
    readAccountAgain,
    loadMyLines,
    loadConsumption,
    loadLines,
    getUserInvoices,
    ({ stores }) => stores.notificationsStore.refetchNotifications(),
  ],
  identity: () => [
    ({ client, idPerson, stores }) => stores.myAccountStore.refreshCivilityAndCompanyName(client, idPerson),
  ],
  lineUser: (address) => [
    (request) => loadLines(request, { shouldFetchData: false }),
    (request) => refreshLineUser(request, address),
  ],
};

/**
 * Reads again what may have been changed once the customer comes back from such a page, however they got there. The old
 * values stay on view meanwhile. What fails is loaded again with everything else, once the network allows.
 */
export function readAfterPages(stores: RootStore): void {
  const { authStore, globalDataStore, kaleon, signOuts } = stores;

  const read = (change: PageChange, address: string) => {
    if (!authStore.isAuthent) return;
    const isLasting = signOuts.watch();
    const client = clientOfLoad(stores, isLasting);
    // A renewal that is under way brings what was true before.
    globalDataStore.markOutdated();
    if (change === 'anything') {
      stores.consumptionHorsForfaitStore.setStoreStatus(StoreStatus.STALE);
      stores.eligibiliteDeblocageStore.setStoreStatus(StoreStatus.STALE);
    }
    for (const load of loaders[change](address)) {
      load({ stores, client, idPerson: authStore.idPerson, isLasting }).catch((error: unknown) => {
        if (isLasting()) kaleon.traceError(error, 'readAfterPages');
      });
    }
  };
  for (const change of Object.keys(loaders) as PageChange[])
    onPagesLeft(change, (address) => read(change, address));
}
