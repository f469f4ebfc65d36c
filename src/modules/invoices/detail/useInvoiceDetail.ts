import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { stores } from '@/packages/invoices';

import type { InvoiceDetail } from './InvoiceDetail';

/** What the package holds, if it is this invoice. */
function heldDetail(id: string): InvoiceDetail | undefined {
  const held = stores.invoiceStore;
  if (held.id !== id || !held.invoice || !held.invoiceData) return undefined;
  return {
    accountId: held.accountId,
    due: held.due,
    amount: held.amount,
    historyItems: held.historyItems,
    invoice: held.invoice,
    invoiceData: held.invoiceData,
    paymentAction: held.paymentAction,
    paymentElements: held.paymentElements,
    shouldPay: held.shouldPay,
    hasOnlyLandline: held.hasOnlyLandline,
    isComplete: held.isComplete,
    hasHistoryError: held.hasHistoryError,
  };
}

/** Requests the invoice, then its letterings. Only a whole detail is cached: any other is requested again. */
export async function loadInvoiceDetail({ authStore, invoicesStore }: RootStore, id: string): Promise<void> {
  const { invoiceStore } = stores;
  const wanted = { id, personId: authStore.idPerson };
  await invoiceStore.fetch(wanted);
  if (invoiceStore.id !== id || invoiceStore.httpError) return;
  await invoiceStore.fetchLetterings(wanted);
  const detail = heldDetail(id);
  if (detail?.isComplete && !detail.hasHistoryError) invoicesStore.addInvoiceDetail(id, detail);
}

/** Loads the invoice of a screen unless it is cached, and again whenever the cache drops it. For an observer. */
export function useLoadInvoiceDetail(id: string): void {
  const root = useStores();
  const isCached = root.invoicesStore.containsInvoiceDetail(id);
  const { paymentCount } = root.invoicesStore;
  useEffect(() => {
    if (isCached || !root.authStore.idPerson) return undefined;
    void loadInvoiceDetail(root, id);
    return stores.invoiceStore.reset;
  }, [id, isCached, paymentCount, root]);
}

/** The detail of an invoice as far as it is known. For an observer. */
export function useInvoiceDetail(id: string) {
  const root = useStores();
  const cached = root.invoicesStore.getInvoiceDetail(id);
  const hasFailed = !cached && !!stores.invoiceStore.httpError;
  const detail = cached ?? heldDetail(id);
  return {
    // An invoice without its letterings is only shown once it is clear that they won't come.
    detail: detail?.isComplete || hasFailed ? detail : undefined,
    hasFailed,
    retry: () => loadInvoiceDetail(root, id),
  };
}
