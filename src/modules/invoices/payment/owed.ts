import type { RootStore } from '@/core/stores';
import { InvoicesStatus, stores } from '@/packages/invoices';

import { getDebts, isDebtLost, isPartlyPending, leftOf, sumsOf, undisputedOf } from '../unpaid/debts';
import type { Payable } from './Payments';

/** By the list of invoices. NaN where that doesn't tell, as of an invoice that it lacks. */
function owedByList(id: string): number {
  // It names no amount of a sum that isn't overdue.
  if (isPartlyPending(id)) return Infinity;
  const left = leftOf({ id });
  if (left) return left.amount;
  const status = stores.invoicesStore.invoices.find((invoice) => invoice.id === id)?.status;
  return status === InvoicesStatus.PAID ? 0 : NaN;
}

/**
 * What would be charged now for an invoice, or for all that an account owes. NaN as long as nobody knows. The list and the
 * invoice itself are read one after the other: a payment shows only once it does in both.
 */
export function owedFor({ invoicesStore }: RootStore, { accountId, invoiceId, sums }: Payable): number {
  if (invoiceId) {
    const detail = invoicesStore.getInvoiceDetail(invoiceId);
    const told = [owedByList(invoiceId), detail?.isComplete ? detail.leftOf(sums) : NaN];
    const known = told.filter((amount) => !Number.isNaN(amount));
    return known.length ? Math.max(...known) : NaN;
  }
  if (!stores.invoicesStore.data?.consulterPersonne || isDebtLost(accountId)) return NaN;
  const debt = getDebts()?.find(({ idAccount }) => idAccount === accountId);
  return debt && sumsOf(debt).some((id) => sums.includes(id)) ? undisputedOf(debt) : 0;
}

/** A payment settles its sums whole. Where less is owed than before, something else may have been paid. */
export const isPaid = (root: RootStore, payable: Payable): boolean => owedFor(root, payable) <= 0;

/** After each reading: what shows there needs no question any more. It says nothing of what somebody else has paid. */
export const endBookedPayments = (root: RootStore): void =>
  root.invoicesStore.cardPayments.forms.end(
    (form) => form.personId === root.authStore.idPerson && isPaid(root, form),
  );
