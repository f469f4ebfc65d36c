import { useStores } from '@/core/stores';
import { InvoicesStatus } from '@/packages/invoices';
import type { InvoiceRow } from '@/packages/invoices';

/**
 * How an invoice stands, unless its account has just been paid and that doesn't show yet: nobody is told that they owe
 * what they may have paid. For an observer.
 */
export function useShownStatus({
  duplicate,
  status,
}: Pick<InvoiceRow, 'duplicate' | 'status'>): InvoicesStatus | undefined {
  const payment = useStores().invoicesStore.payments.at(duplicate?.idCompte ?? '');
  return payment.isChecking && status !== InvoicesStatus.PAID ? undefined : status;
}
