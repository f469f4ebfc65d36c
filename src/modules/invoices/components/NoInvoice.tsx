/*
 * Turns the reason for an empty list into a box with a title and a sentence, or into nothing when
 * the reason has no text here.
 */
import { StyleSheet } from 'react-native';

import { Box, BoxContent, SpacerSize, Text, TextLevels, TypographyAlign, TypographyBold } from '@/design/app';

import { NO_INVOICE_STATUS } from '../constants';
import { t } from '../wording.fr';

/**
 * Each value is the stem of two wordings, to which `.title` and `.content` are added.
 * NO_INVOICE_ERROR is left out on purpose of the type: Partial allows the gap, and the lookup
 * below then yields undefined.
 */
const texts: Partial<Record<NO_INVOICE_STATUS, string>> = {
  [NO_INVOICE_STATUS.NO_INVOICE_RIGHT]: 'modules.invoices.invoice.noInvoiceRight',
  [NO_INVOICE_STATUS.NO_INVOICE_AVAILABLE]: 'modules.invoices.invoice.noInvoice',
  [NO_INVOICE_STATUS.NO_INVOICE_FILTRED]: 'modules.invoices.invoice.noInvoiceWithFilter',
};

/** Says why the list is empty, where nothing went wrong. */
export function NoInvoice({ invoiceStatus }: { invoiceStatus: NO_INVOICE_STATUS }) {
  const key = texts[invoiceStatus];
  // A status without texts, such as NO_INVOICE_ERROR, draws nothing at all.
  if (!key) return null;
  return (
    <Box>
      <BoxContent style={styles.content}>
        <Text
          level={TextLevels.TWO}
          typo={[TypographyAlign.TEXT_CENTERED, TypographyBold.TEXT_WEIGHT_SEMIBOLD]}
          testId="noInvoiceTitle"
        >
          {t(`${key}.title`)}
        </Text>
        <Text level={TextLevels.TWO} typo={TypographyAlign.TEXT_CENTERED} testId="noInvoiceText">
          {t(`${key}.content`)}
        </Text>
      </BoxContent>
    </Box>
  );
}

const styles = StyleSheet.create({ content: { gap: SpacerSize.TWO, paddingVertical: SpacerSize.FIVE } });
