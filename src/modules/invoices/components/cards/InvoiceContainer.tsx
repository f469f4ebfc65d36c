/*
 * Picks the card that fits the invoice's type and hands it the invoice and the click report. It is
 * memoised, so a parent's redraw is skipped only while it passes the same invoice, tag and testId.
 */
import { memo } from 'react';

import { InvoicesType } from '@/packages/invoices';

import type { InvoiceProps } from './InvoiceCard';
import { ManualInvoice } from './ManualInvoice';
import { MonthlyInvoice } from './MonthlyInvoice';
import { PurchaseInvoice } from './PurchaseInvoice';

interface InvoiceContainerProps extends Pick<InvoiceProps, 'invoice'> {
  tag?: InvoiceProps['tagClic'];
  testId?: string;
}

/** The card of an invoice of any kind. */
export const InvoiceContainer = memo(function InvoiceContainer({
  invoice,
  tag,
  testId,
}: InvoiceContainerProps) {
  switch (invoice.type) {
    case InvoicesType.MONTHLY:
      // Only this card takes the test id, which ends up on its consult or pay button.
      return <MonthlyInvoice invoice={invoice} tagClic={tag} testId={testId} />;
    case InvoicesType.MANUAL:
      return <ManualInvoice invoice={invoice} tagClic={tag} />;
    case InvoicesType.PURCHASE:
      return <PurchaseInvoice invoice={invoice} tagClic={tag} />;
    // A type without a card of its own draws nothing.
    default:
      return null;
  }
});
