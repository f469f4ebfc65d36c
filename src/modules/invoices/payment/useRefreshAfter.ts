import { useEffect, useLayoutEffect, useRef } from 'react';

import type { GraphClient } from '@/core/gateway/GraphClient';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { reloadLines } from '@/modules/myLines';
import { stores } from '@/packages/invoices';

import { refreshInvoices } from '../loadInvoices';

/** Forgets the invoices of these sums, and loads the list again: only the operator's response makes one paid. */
function refreshAfterPayment(root: RootStore, client: GraphClient, sumIds: string[]): void {
  root.invoicesStore.notePayment(sumIds);
  stores.invoicesStore.markOutdated();
  void refreshInvoices(root);
  // As long as a debt lasts, a notice tells of it, and the line can't change its plan.
  void root.notificationsStore.refetchNotifications();
  void reloadLines(root, client);
}

/**
 * Refreshes the invoices once, when `isActive` ends or the screen goes away. `getSumIds` then names the sums that
 * may have been paid; without any, nothing is refreshed.
 */
export function useRefreshAfter(isActive: boolean, getSumIds: () => string[] | undefined): void {
  const root = useStores();
  const client = useProvidedGraphClient();
  const latest = useRef({ client, getSumIds });
  useLayoutEffect(() => {
    if (isActive) latest.current = { client, getSumIds };
  });

  useEffect(() => {
    if (!isActive) return undefined;
    const isLasting = root.signOuts.watch();
    return () => {
      const sumIds = latest.current.getSumIds();
      if (sumIds && isLasting()) refreshAfterPayment(root, latest.current.client, sumIds);
    };
  }, [isActive, root]);
}
