import { useStores } from '@/core/stores';
import { InvoicesStatus } from '@/packages/invoices';
import type { InvoiceRow } from '@/packages/invoices';

import { sumsOfInvoice } from '../unpaid/debts';

/**
 * How an invoice stands, unless it has just been paid and that doesn't show yet: nobody is told that they owe what they
 * may have paid. For an observer.
 */
export function useShownStatus({
  id,
  status,
}: Pick<InvoiceRow, 'id' | 'status'>): InvoicesStatus | undefined {
  const { cardPayments } = useStores().invoicesStore;
  if (status === InvoicesStatus.PAID) return status;
  return cardPayments.isChecking(sumsOfInvoice(id)) ? undefined : status;
}
