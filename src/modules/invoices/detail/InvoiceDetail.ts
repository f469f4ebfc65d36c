import type { InvoiceDetails, InvoiceStore, MonthlyInvoice } from '@/packages/invoices';

/**
 * What the tabs of an invoice show. Until it `isComplete`, only the invoice's own lines are known: not its status, what
 * is due, or its history.
 */
export type InvoiceDetail = InvoiceStore & {
  readonly invoice: InvoiceDetails;
  readonly invoiceData: MonthlyInvoice;
};
