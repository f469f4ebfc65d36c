/*
 * Fills the shared card with month, amount and kind, and leaves the download as its only action.
 */
import { Tag } from '@/design/app';

import { INVOICE_CARD_BUTTON } from '../../constants';
import { t } from '../../wording.fr';
import { DownloadLink } from '../DownloadLink';
import { BillingMonth, InvoiceCard } from './InvoiceCard';
import type { InvoiceProps } from './InvoiceCard';

/** An invoice that the operator wrote beside the monthly ones. */
export function ManualInvoice({ invoice, tagClic }: InvoiceProps) {
  // No onClick is given, so the card itself does not react to a press. The report is optional; the
  // download works without it.
  return (
    <InvoiceCard heading={<BillingMonth date={invoice.date} />} amount={invoice.amount}>
      <Tag small label={t('modules.invoices.invoice.type.manualInvoices')} />
      <DownloadLink invoice={invoice} tagClicDownload={() => tagClic?.(INVOICE_CARD_BUTTON.DOWNLOAD)} />
    </InvoiceCard>
  );
}
