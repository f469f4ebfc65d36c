import { hasFailedField } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';

import { ClientStatus, InvoicesStatus, PaymentSubType } from '../enums';
import type { BilledContract, MonthlyInvoice, PaymentObject } from '../types';
import { isFAI } from './contracts';
import { getEDPIds, hasEdpAmount } from './invoices';

const statuses: Record<string, InvoicesStatus> = {
  [ClientStatus.UNPAID]: InvoicesStatus.UNPAID,
  [ClientStatus.SCHEDULED_UNPAID]: InvoicesStatus.SCHEDULED_UNPAID,
  [ClientStatus.PENDING]: InvoicesStatus.PENDING,
  [ClientStatus.IN_PROGRESS]: InvoicesStatus.IN_PROGRESS,
  [ClientStatus.NO_PAYMENT]: InvoicesStatus.NO_PAYMENT,
};

/** What concerns the customer most comes first. */
const priorities = [
  InvoicesStatus.UNPAID,
  InvoicesStatus.SCHEDULED_UNPAID,
  InvoicesStatus.PENDING,
  InvoicesStatus.IN_PROGRESS,
  InvoicesStatus.UNKNOWN,
  InvoicesStatus.PAID,
  InvoicesStatus.NO_PAYMENT,
];

/** What the back end has no word for is paid. Without `showsNoPayment`, nothing is said of a sum that nobody pays. */
export function getInvoiceStatusFromClientStatus(
  payment: PaymentObject,
  showsNoPayment = true,
): InvoicesStatus {
  if (hasFailedField(payment, 'statutClient')) return InvoicesStatus.UNKNOWN;
  const status = statuses[payment.statutClient ?? ''] ?? InvoicesStatus.PAID;
  return status === InvoicesStatus.NO_PAYMENT && !showsNoPayment ? InvoicesStatus.NONE : status;
}

export const getStatusByPriority = (list: InvoicesStatus[]): InvoicesStatus =>
  priorities.find((status) => list.includes(status)) ?? InvoicesStatus.NONE;

export const isUsageOrEDP = ({ sousType }: PaymentObject): boolean =>
  sousType === PaymentSubType.EDP || sousType === PaymentSubType.USAGE;

interface Billed {
  invoice: MonthlyInvoice;
  payments: PaymentObject[];
  contract?: Maybe<BilledContract>;
  /** Sums to pay are known from this day on; earlier invoices of boxes are all paid. */
  migrationDate: string;
}

export function getStatus({ invoice, payments, contract, migrationDate }: Billed): InvoicesStatus {
  const ids = [invoice.id, ...getEDPIds(invoice)];
  const [first, ...others] = payments.filter(({ id }) => !!id && ids.includes(id));
  if (first) {
    // An invoice may be paid while an instalment that it bills is not.
    const hasInstalments = invoice.edps?.length !== 0 && hasEdpAmount(invoice);
    return hasInstalments
      ? getStatusByPriority(
          [first, ...others].filter(isUsageOrEDP).map((payment) => getInvoiceStatusFromClientStatus(payment)),
        )
      : getInvoiceStatusFromClientStatus(first);
  }
  const isBeforeMigration = Date.parse(invoice.dateFacturation ?? '') < Date.parse(migrationDate);
  return contract && isFAI(contract) && isBeforeMigration ? InvoicesStatus.PAID : InvoicesStatus.UNKNOWN;
}
