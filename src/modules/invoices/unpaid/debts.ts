import { addEuros } from '@/core/utils/money';
import { getUnpaidParams, stores, UnpaidType } from '@/packages/invoices';
import type { UnpaidParams } from '@/packages/invoices';

/** The accounts that owe something; undefined as long as the operator has not said. */
export const getDebts = (): UnpaidParams[] | undefined =>
  stores.invoicesStore.unpaidInvoices?.comptesFacturation
    ?.map(getUnpaidParams)
    .filter(({ unpaidType }) => unpaidType !== UnpaidType.NO_UNPAID);

/** What a payment of the account is charged: the disputed part is not asked for. */
export const undisputedOf = ({ amount }: UnpaidParams): number =>
  addEuros([amount.unpaid ?? 0, -(amount.dispute ?? 0)]);
