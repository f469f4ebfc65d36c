/*
 * Draws the card of a purchase or a credit note. Its heading replaces the month with the product,
 * the kind and the full date, and downloading the document is the only action.
 */
import { DATE } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { Tag, Text, TextLevels, TypographyBold } from '@/design/app';

import { INVOICE_CARD_BUTTON } from '../../constants';
import { getPurchaseTypeString } from '../../statuses';
import { t } from '../../wording.fr';
import { DownloadLink } from '../DownloadLink';
import { InvoiceCard } from './InvoiceCard';
import type { InvoiceProps } from './InvoiceCard';

/** The invoice of something bought, or the credit note of something given back. */
export function PurchaseInvoice({ invoice, tagClic }: InvoiceProps) {
  const { amount, date, productName, purchaseType } = invoice;
  // A name that is missing or made of blanks is left out, so no empty line opens the heading. The
  // trim is only for this check: the name is shown as it came.
  const heading = (
    <>
      {!!productName?.trim() && (
        <Text level={TextLevels.TWO} testId="invoiceProductName">
          {productName}
        </Text>
      )}
      <Tag small label={getPurchaseTypeString(purchaseType)} />
      <Text level={TextLevels.ONE} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD} testId="invoiceDate">
        {t('modules.invoices.invoice.invoiceDate', { date: formatDate(date, { format: DATE }) })}
      </Text>
    </>
  );
  // Without an onClick the card does not react to a press; the report, if given, is made by the
  // download link.
  return (
    <InvoiceCard heading={heading} amount={amount}>
      <DownloadLink invoice={invoice} tagClicDownload={() => tagClic?.(INVOICE_CARD_BUTTON.DOWNLOAD)} />
    </InvoiceCard>
  );
}
