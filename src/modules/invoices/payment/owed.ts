import type { RootStore } from '@/core/stores';
import { InvoicesStatus, stores } from '@/packages/invoices';

import { areDebtsPartial, getDebts, leftOf, undisputedOf } from '../unpaid/debts';
import type { Paid } from './Payments';

/** The same by the list alone, for an invoice that has not been opened. */
function owedByList(id: string): number {
  const status = stores.invoicesStore.invoices.find((invoice) => invoice.id === id)?.status;
  return leftOf({ id })?.amount ?? (status === InvoicesStatus.PAID ? 0 : NaN);
}

/** What would be charged now for an invoice, or for all that an account owes. NaN as long as nobody knows. */
export function owedFor(
  { invoicesStore }: RootStore,
  { accountId, invoiceId }: Pick<Paid, 'accountId' | 'invoiceId'>,
): number {
  if (invoiceId) {
    const detail = invoicesStore.invoiceDetails.at(invoiceId).value;
    return detail?.isComplete ? detail.amount : owedByList(invoiceId);
  }
  if (!stores.invoicesStore.data || areDebtsPartial()) return NaN;
  const debt = getDebts()?.find(({ idAccount }) => idAccount === accountId);
  return debt ? undisputedOf(debt) : 0;
}

/** After each reading: what shows there needs no question any more. */
export const endBookedPayments = (root: RootStore): void =>
  root.invoicesStore.payments.forms.end((form) => owedFor(root, form) < form.owed);
