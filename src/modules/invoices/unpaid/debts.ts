import { addEuros } from '@/core/utils/money';
import { getUnpaidParams, stores, UnpaidType } from '@/packages/invoices';
import type { InvoiceRow, UnpaidParams } from '@/packages/invoices';

export interface Due {
  accountId: string;
  amount: number;
}

/** The accounts that owe something; undefined as long as the operator has not said. */
export const getDebts = (): UnpaidParams[] | undefined =>
  stores.invoicesStore.unpaidInvoices?.comptesFacturation
    ?.map(getUnpaidParams)
    .filter(({ unpaidType }) => unpaidType !== UnpaidType.NO_UNPAID);

interface Left {
  amount: number;
  /** What the customer contests beside it, and is not asked for. */
  disputed: number;
}

/** What is left to pay of an invoice that is overdue; undefined of any other, or when nobody has said. */
export function leftOf({ id }: Pick<InvoiceRow, 'id'>): Left | undefined {
  if (areDebtsPartial()) return undefined;
  for (const { objetsPaiement, soldeLitige } of stores.invoicesStore.unpaidInvoices?.comptesFacturation ??
    []) {
    const open = objetsPaiement?.find((payment) => payment.id === id)?.montantOuvert;
    if (open != null) {
      // What is contested is told of the whole account, so it is known whose it is when a single invoice is overdue.
      const disputed = objetsPaiement?.length === 1 ? (soldeLitige ?? 0) : 0;
      return { amount: addEuros([open, -disputed]), disputed };
    }
  }
  return undefined;
}

/** What a payment of the account is charged: the disputed part is not asked for. */
export const undisputedOf = ({ amount }: UnpaidParams): number =>
  addEuros([amount.unpaid ?? 0, -(amount.dispute ?? 0)]);

/** Something is missing from what is known of the debts: no sum of them holds. */
export const areDebtsPartial = (): boolean =>
  !!stores.invoicesStore.errors?.some(({ path }) => path?.[1] === 'facturesImpayees');

/** They could not be read again, or not in whole. */
export const haveDebtsFailed = (): boolean => stores.invoicesStore.hasFailed || areDebtsPartial();

/** What each account is asked to pay now; undefined when the last answer doesn't tell. */
export function getDues(): Due[] | undefined {
  return haveDebtsFailed()
    ? undefined
    : getDebts()?.map((debt) => ({ accountId: debt.idAccount ?? '', amount: undisputedOf(debt) }));
}
