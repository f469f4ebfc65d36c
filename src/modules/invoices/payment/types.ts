import type { Maybe } from '@/core/types/Answered';
import type { PostedForm } from '@/core/webview/postedForm';
import type { Action, InvoiceRow, PaymentObject } from '@/packages/invoices';

/** What is to be paid. The back end knows what each element costs: the amount is for the customer alone. */
export interface Payment {
  amount?: number;
  /** Absent when a whole account is settled. */
  tableInvoice?: InvoiceRow;
  isDetailOrigin?: boolean;
  paymentAction?: Action;
  accountId?: Maybe<string>;
  paymentElements?: PaymentObject[];
}

/** The provider's form, or that none could be had. */
export type PaymentForm = (PostedForm & { isNoUrlError?: false }) | { isNoUrlError: true; uri: '' };

export interface PaymentRoute extends Payment {
  form: PaymentForm;
  variablesSpecifiques: string;
}

/** What the payment screen hands to the screen that confirms the payment. */
export interface AcceptedPayment {
  isPaymentSuccess: boolean;
  variablesSpecifiques: string;
}
