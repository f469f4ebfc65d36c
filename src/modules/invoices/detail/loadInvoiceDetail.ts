import { AnswerError, Incomplete } from '@/core/gateway/ask';
import type { RootStore } from '@/core/stores';
import { stores } from '@/packages/invoices';
import type { InvoiceStore } from '@/packages/invoices';

import { endBookedPayments } from '../payment/owed';
import type { InvoiceDetail } from './InvoiceDetail';

const isThere = (detail: InvoiceStore): detail is InvoiceDetail => !!detail.invoice && !!detail.invoiceData;

/** Requests the invoice, then its letterings. Each reading has a store of its own, so the last one stays on view. */
async function requestDetail(
  id: string,
  personId: string,
): Promise<InvoiceDetail | Incomplete<InvoiceDetail>> {
  const detail = stores.invoiceStore();
  await detail.fetch({ id, personId });
  // What was paid is known even where what is left to pay can't be told.
  if (detail.id) await detail.fetchLetterings({ id, personId });
  const error = detail.httpError instanceof Error ? detail.httpError : new AnswerError();
  if (!isThere(detail)) throw error;
  const isWhole = detail.isComplete && !detail.hasHistoryError && !detail.hasLostCharges;
  return isWhole ? detail : new Incomplete(detail, error);
}

/** For every visit and every retry. Never rejects. */
export async function loadInvoiceDetail(root: RootStore, id: string): Promise<boolean> {
  const { authStore, invoicesStore } = root;
  const isLoaded = await invoicesStore.addInvoiceDetail(id, () => requestDetail(id, authStore.idPerson));
  endBookedPayments(root);
  return isLoaded;
}
