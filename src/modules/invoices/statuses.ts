import type { Maybe } from '@/core/types/Answered';
import { TagVariant } from '@/design/app';
import { InvoicesStatus, isDebit, PaymentState, PurchaseType } from '@/packages/invoices';
import type { InvoiceRow } from '@/packages/invoices';

import { t } from './wording.fr';

const statuses: Partial<Record<InvoicesStatus, { key: string; variant: TagVariant }>> = {
  [InvoicesStatus.PAID]: { key: 'paid', variant: TagVariant.SUCCESS },
  [InvoicesStatus.UNPAID]: { key: 'unpaid', variant: TagVariant.WARNING },
  [InvoicesStatus.SCHEDULED_UNPAID]: { key: 'scheduledUnpaid', variant: TagVariant.WARNING },
  [InvoicesStatus.PENDING]: { key: 'pending', variant: TagVariant.INFO },
  [InvoicesStatus.IN_PROGRESS]: { key: 'inProgress', variant: TagVariant.INFO },
  [InvoicesStatus.UNKNOWN]: { key: 'unknown', variant: TagVariant.WARNING },
};

/** Empty where there is nothing to say, as of an invoice that nobody has to pay. */
export function getInvoiceStatusString(status: InvoicesStatus): string {
  const key = statuses[status]?.key;
  return key ? t(`modules.invoices.invoice.invoiceStatus.${key}`) : '';
}

export const getInvoiceStatusVariant = (status: InvoicesStatus): TagVariant =>
  statuses[status]?.variant ?? TagVariant.INFO;

const purchaseKeys: Partial<Record<PurchaseType, string>> = {
  [PurchaseType.COMISSIONING_INVOICE]: 'comissioningInvoice',
  [PurchaseType.CREDIT]: 'credit',
  [PurchaseType.CREDIT_BAIL]: 'creditBail',
  [PurchaseType.INVOICE]: 'invoice',
  [PurchaseType.INVOICE_BAIL]: 'invoiceBail',
};

export function getPurchaseTypeString(type = PurchaseType.NONE): string {
  const key = purchaseKeys[type];
  return key ? t(`modules.invoices.invoice.purchaseType.${key}`) : '';
}

/** Whether an invoice is paid by direct debit. */
export const isPaymentPA = (invoice?: Pick<InvoiceRow, 'paymentType'>): boolean =>
  isDebit(invoice?.paymentType);

/** One of the payments of an invoice. */
interface HistoryItem {
  state?: Maybe<string>;
}

export const isPayementRejected = ({ state }: HistoryItem): boolean => state === PaymentState.REJECTED;

/** The latest payment comes first. */
export const isLastPayementRejected = ([latest]: HistoryItem[]): boolean =>
  !!latest && isPayementRejected(latest);

/** Why a payment doesn't count; empty for one that does. */
export function getStatusInvoice(item: HistoryItem): string {
  const texts = 'modules.invoices.myInvoice.payment.historyItemInvoice';
  if (isPayementRejected(item)) return t(`${texts}.paiementRefuse`);
  return item.state === PaymentState.CANCEL ? t(`${texts}.paiementAnnule`) : '';
}
