import { AnswerError, Incomplete } from '@/core/gateway/ask';
import type { RootStore } from '@/core/stores';
import { createInvoiceStore } from '@/packages/invoices';

import type { InvoiceDetail } from './InvoiceDetail';

/** Requests the invoice, then its letterings: without these, only its own lines are known. */
async function requestDetail(
  id: string,
  personId: string,
): Promise<InvoiceDetail | Incomplete<InvoiceDetail>> {
  const read = createInvoiceStore();
  await read.fetch({ id, personId });
  if (!read.httpError) await read.fetchLetterings({ id, personId });
  const { invoice, invoiceData, isComplete, hasHistoryError } = read;
  const error = read.httpError instanceof Error ? read.httpError : new AnswerError();
  if (!invoice || !invoiceData) throw error;

  const detail = {
    accountId: read.accountId,
    due: read.due,
    amount: read.amount,
    historyItems: read.historyItems,
    invoice,
    invoiceData,
    paymentAction: read.paymentAction,
    paymentElements: read.paymentElements,
    shouldPay: read.shouldPay,
    hasOnlyLandline: read.hasOnlyLandline,
    isComplete,
    hasHistoryError,
  };
  return isComplete && !hasHistoryError ? detail : new Incomplete(detail, error);
}

/** For every visit and every retry. Never rejects. */
export const loadInvoiceDetail = ({ authStore, invoicesStore }: RootStore, id: string): Promise<boolean> =>
  invoicesStore.invoiceDetails.at(id).load(() => requestDetail(id, authStore.idPerson));
