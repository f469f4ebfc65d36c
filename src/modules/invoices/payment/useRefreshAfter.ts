import { useEffect, useLayoutEffect, useRef } from 'react';

import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { stores } from '@/packages/invoices';

import { refreshInvoices } from '../loadInvoices';

/** Forgets the invoices of these sums, and loads the list again: only the operator's response makes one paid. */
function refreshAfterPayment(root: RootStore, sumIds: string[]): void {
  root.invoicesStore.notePayment(sumIds);
  stores.invoicesStore.markOutdated();
  void refreshInvoices(root);
}

/**
 * Refreshes the invoices once, when `isActive` ends or the screen goes away. `getSumIds` then names the sums that
 * may have been paid; without any, nothing is refreshed.
 */
export function useRefreshAfter(isActive: boolean, getSumIds: () => string[] | undefined): void {
  const root = useStores();
  const latest = useRef(getSumIds);
  useLayoutEffect(() => {
    if (isActive) latest.current = getSumIds;
  });

  useEffect(() => {
    if (!isActive) return undefined;
    const isLasting = root.signOuts.watch();
    return () => {
      const sumIds = latest.current();
      if (sumIds && isLasting()) refreshAfterPayment(root, sumIds);
    };
  }, [isActive, root]);
}
