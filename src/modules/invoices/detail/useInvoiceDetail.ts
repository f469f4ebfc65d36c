import { onRenewal } from '@/core/session/recoveries';
import { useStores } from '@/core/stores';
import { stores } from '@/packages/invoices';
import type { InvoiceRow } from '@/packages/invoices';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';

import { useShownStatus } from '../payment/useShownStatus';
import { loadInvoiceDetail } from './loadInvoiceDetail';

/**
 * Reads an invoice again at each visit, since it may be paid elsewhere, and when the session is renewed meanwhile: whoever
 * comes back after days may still look at it. What is known of it stays on view.
 */
export function useLoadInvoiceDetail(id: string): void {
  const root = useStores();
  useFocusEffect(
    (isFocused) => {
      if (!isFocused) return undefined;
      const read = () => void loadInvoiceDetail(root, id);
      root.invoicesStore.invoiceDetailList.at(id).markStale();
      read();
      return onRenewal(read);
    },
    [id, root],
  );
}

/** The detail of an invoice as far as it is known. For an observer. */
export function useInvoiceDetail(row: InvoiceRow) {
  const { id } = row;
  const root = useStores();
  const entry = root.invoicesStore.invoiceDetailList.at(id);
  const { isOutdated } = entry;
  const detail = root.invoicesStore.getInvoiceDetail(id);
  // A lost history is no reason to hide the amounts.
  const hasFailed = entry.hasFailed && (isOutdated || !detail?.isComplete);
  const listed = stores.invoicesStore.invoices.find((candidate) => candidate.id === id) ?? row;
  const status = (!hasFailed && detail?.invoice.status) || listed.status;
  return {
    detail,
    /** What is left to pay is missing, or could not be read again. */
    hasFailed,
    /** What was paid is missing, or could not be read again. */
    hasHistoryFailed: entry.hasFailed && (isOutdated || !detail?.isHistoryKnown),
    /** The amount is that of an earlier visit, or from before a payment. */
    isOutdated,
    status: useShownStatus({ id, status }),
    retry: () => loadInvoiceDetail(root, id),
    /** What is known may be too old for a payment. */
    checkAgain() {
      entry.markStale();
      void loadInvoiceDetail(root, id);
    },
  };
}
