import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { DATE_MONTH_YEAR_FULL } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { capitalize } from '@/core/utils/texts';
import {
  Box,
  BoxContent,
  Price,
  PriceLevel,
  SpacerSize,
  Text,
  TextLevels,
  TypographyBold,
  View,
} from '@/design/app';
import type { InvoiceRow } from '@/packages/invoices';

import type { INVOICE_CARD_BUTTON } from '../../constants';

export interface InvoiceProps {
  invoice: InvoiceRow;
  /** Is told which of the card's buttons was pressed. */
  tagClic?: ((button: INVOICE_CARD_BUTTON) => void) | undefined;
}

interface InvoiceCardProps {
  /** What stands beside the amount. */
  heading: ReactNode;
  amount: InvoiceRow['amount'];
  children: ReactNode;
  /** A press beside the card's buttons. One of them does the same, so the card itself is no control. */
  onClick?: () => void;
}

const noControl = { role: 'none', accessible: false, tabIndex: -1 } as const;

/** What the cards of all kinds of invoices share. */
export function InvoiceCard({ heading, amount, children, onClick }: InvoiceCardProps) {
  return (
    <Box testId="invoiceCard" chevron={false} {...(onClick && { onClick, ...noControl })}>
      <BoxContent style={styles.content}>
        <View style={styles.top}>
          <View fullwidth={false} flexable style={styles.heading}>
            {heading}
          </View>
          <Price amount={amount ?? undefined} level={PriceLevel.FIVE} align="ALIGNED_END" testId="amount" />
        </View>
        {children}
      </BoxContent>
    </Box>
  );
}

export function BillingMonth({ date }: Pick<InvoiceRow, 'date'>) {
  return (
    <Text level={TextLevels.ONE} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD} testId="curMonth">
      {capitalize(formatDate(date, { format: DATE_MONTH_YEAR_FULL }))}
    </Text>
  );
}

const styles = StyleSheet.create({
  content: { gap: SpacerSize.THREE },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: SpacerSize.TWO },
  heading: { gap: SpacerSize.TWO },
});
