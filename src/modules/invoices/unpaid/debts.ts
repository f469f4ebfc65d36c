import type { Maybe } from '@/core/types/Answered';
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

/** What is left to pay of an invoice that is overdue; undefined of any other, or when nobody has said. */
export const leftOf = ({ id }: Pick<InvoiceRow, 'id'>): Maybe<number> =>
  getDebts()
    ?.flatMap(({ payments }) => payments ?? [])
    .find((payment) => payment.id === id)?.montantOuvert;

/** What a payment of the account is charged: the disputed part is not asked for. */
export const undisputedOf = ({ amount }: UnpaidParams): number =>
  addEuros([amount.unpaid ?? 0, -(amount.dispute ?? 0)]);

/** What each account is asked to pay now; undefined when the last answer doesn't tell. */
export function getDues(): Due[] | undefined {
  const { hasFailed, lostFields } = stores.invoicesStore;
  if (hasFailed || lostFields.includes('facturesImpayees')) return undefined;
  return getDebts()?.map((debt) => ({ accountId: debt.idAccount ?? '', amount: undisputedOf(debt) }));
}
