import type { Maybe } from '@/core/types/Answered';
import { formatDate, InvoicesStatus } from '@/packages/invoices';
import type { InvoiceDetails, InvoiceRow } from '@/packages/invoices';

import { isPaymentPA } from '../statuses';

const isNothingToPay = ({ status, total }: InvoiceDetails) =>
  status === InvoicesStatus.NO_PAYMENT || (total !== undefined && total <= 0);

/** The day on which an invoice will be debited. Empty when it won't, or when that day is over. */
export function nextDebitOf(invoice: Maybe<InvoiceDetails>, tableInvoice: InvoiceRow): string {
  const date = invoice?.debitDate ?? tableInvoice.debitDate;
  if (!invoice || !isPaymentPA(invoice) || isNothingToPay(invoice)) return '';
  const [day, today] = [date, new Date()].map((each) => formatDate(each, 'yyyy-MM-dd'));
  return day! < today! ? '' : formatDate(date);
}
