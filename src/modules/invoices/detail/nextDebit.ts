import { endOfDay } from 'date-fns/endOfDay';

import type { Maybe } from '@/core/types/Answered';
import { isCorrectDate, isDatePassed, readDate } from '@/core/utils/dates';
import { formatDate } from '@/packages/invoices';
import type { InvoiceDetails, InvoiceRow } from '@/packages/invoices';

import { isPaymentPA } from '../statuses';

/** The day on which an invoice will be debited. Empty when it won't, or when that day is over. */
export function nextDebitOf(invoice: Maybe<InvoiceDetails>, tableInvoice: InvoiceRow): string {
  const date = invoice?.debitDate ?? tableInvoice.debitDate;
  if (!invoice || !isPaymentPA(invoice) || !date || !isCorrectDate(date)) return '';
  return isDatePassed(endOfDay(readDate(date))) ? '' : formatDate(date);
}
