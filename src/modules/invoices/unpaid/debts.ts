import { getUnpaidParams, stores, UnpaidType } from '@/packages/invoices';
import type { UnpaidParams } from '@/packages/invoices';

/** The accounts that owe something; undefined as long as the operator has not said. */
export const getDebts = (): UnpaidParams[] | undefined =>
  stores.invoicesStore.unpaidInvoices?.comptesFacturation
    ?.map(getUnpaidParams)
    .filter(({ unpaidType }) => unpaidType !== UnpaidType.NO_UNPAID);
