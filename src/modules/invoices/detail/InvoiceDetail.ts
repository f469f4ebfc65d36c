import type { Maybe } from '@/core/types/Answered';
import type { Action, HistoryItem, InvoiceDetails, MonthlyInvoice, PaymentObject } from '@/packages/invoices';

/** All that the tabs of an invoice show, and what is cached of it. */
export interface InvoiceDetail {
  accountId: Maybe<string>;
  due: number;
  /** What a payment is charged: `due` without its disputed part. */
  amount: number;
  historyItems: HistoryItem[];
  invoice: InvoiceDetails;
  invoiceData: MonthlyInvoice;
  paymentAction: Action | undefined;
  paymentElements: PaymentObject[];
  shouldPay: boolean;
  hasOnlyLandline: boolean;
  /** Without it, only the invoice's own lines are known: not its status, what is due, or its history. */
  isComplete: boolean;
  hasHistoryError: boolean;
}
