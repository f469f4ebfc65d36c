/*
 * Lists purchases on a tinted ground, one PricedRow each, with the day of the purchase as its
 * caption.
 */
import { StyleSheet } from 'react-native';

import type { Maybe } from '@/core/types/Answered';
import { DATE } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { SpacerSize, TesseraColor, View } from '@/design/app';

import { PricedRow } from './PricedRow';
import type { PricedRowProps } from './PricedRow';

/**
 * The caption is taken out of the type because it is made from the date. This also keeps the row's
 * remaining props, spread after it, from replacing it.
 */
type Purchase = Omit<PricedRowProps, 'caption'> & { date: Maybe<string> };

/** What was bought, each with its day and its price. */
export function Purchases({ purchases }: { purchases: Purchase[] }) {
  return (
    <View backgroundColor={TesseraColor.NEUTRAL_FADE} style={styles.list}>
      {purchases.map(({ date, ...row }, index) => (
        <PricedRow key={index} caption={formatDate(date, { format: DATE })} {...row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: SpacerSize.THREE, padding: SpacerSize.THREE, borderRadius: 6 },
});
