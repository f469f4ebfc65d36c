/*
 * Draws one charge as a row: an optional icon, a label with an optional caption, and the price at
 * the far end. An amount that nobody knows becomes a dash.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Alignable, Price, PriceLevel, SpacerSize, Text, TextLevels, TypographyBold } from '@/design/app';

import { t } from './wording.fr';

export interface PricedRowProps {
  label: string;
  /** Stands under the label. */
  caption?: string;
  /** In euros; undefined when nobody knows. */
  amount: number | undefined;
  /** Stands before the label. */
  icon?: ReactNode;
}

/** What was charged, and for what. */
export function PricedRow({ label, caption, amount, icon }: PricedRowProps) {
  // The test is for undefined and not for a falsy value, so an amount of 0 is still shown as a
  // price and is not mistaken for an unknown one.
  return (
    <View style={styles.row}>
      {icon}
      <View style={styles.label}>
        <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
          {label}
        </Text>
        {!!caption && <Text level={TextLevels.THREE}>{caption}</Text>}
      </View>
      <View>
        {amount === undefined ? (
          <Text>{t('common.solvantaHomeScreen.alertError.dash')}</Text>
        ) : (
          <Price amount={amount} level={PriceLevel.FIVE} align={Alignable.ALIGNED_END} />
        )}
      </View>
    </View>
  );
}

/**
 * The label takes up the free width, which pushes the price to the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
  label: { flex: 1 },
});
