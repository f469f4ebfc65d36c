import { TZDate } from '@date-fns/tz';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';

import type { InvoiceDetails, InvoiceRow } from '@/packages/invoices';

import { nextDebitOf } from './nextDebit';

const inDays = (days: number) => addDays(new Date(), days).toISOString();
const written = (days: number) => format(addDays(TZDate.tz('Europe/Paris'), days), 'dd/MM/yyyy');

test.each<[string, string, string | null, string, object?]>([
  ['a day to come', 'PA', inDays(3), written(3)],
  ['today', 'PA', inDays(0), written(0)],
  ['a day that is over, when nothing more will be debited', 'PA', inDays(-1), ''],
  ['no debit at all', 'AUTRE', inDays(3), ''],
  ['the day of the list, without one of its own', 'PA', null, written(5)],
  ['nothing to pay', 'PA', inDays(3), '', { total: 0 }],
  ['a sum that nobody collects', 'PA', inDays(3), '', { status: 'no-payment', total: 4 }],
])('an invoice has %s', (_, paymentType, debitDate, expected, others = {}) => {
  const invoice = { paymentType, debitDate, ...others } as InvoiceDetails;
  expect(nextDebitOf(invoice, { debitDate: inDays(5) } as InvoiceRow)).toBe(expected);
});
