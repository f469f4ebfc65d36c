/*
 * Draws a reduction label with a small square, turned by 45 degrees, at its left so that a corner
 * points at the price. `measuresOf` turns the level into paddings, text sizes and the size of that
 * square.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { getColorStyle } from '../../theme';

interface PriceTagProps {
  amount: number | string;
  symbol?: string;
  /** Those of the price beside it. */
  period?: string;
  level: number;
}

/**
 * Levels 1 to 3 index the table, so level 2 gives 12 above, 10 beside and a size of 18. Levels
 * over 3 share the small measures. A price without a level arrives as NaN, which fails the
 * comparison and finds no row, so the defaults 10 and 14 apply.
 */
function measuresOf(level: number) {
  if (level > 3) return { above: 1, beside: 6, size: 11, periodSize: 11, point: styles.smallPoint };
  const large = [
    [16, 22],
    [12, 18],
    [10, 16],
  ][level - 1];
  const [above = 10, size = 14] = large ?? [];
  return { above, beside: large ? 10 : 6, size, periodSize: 13, point: styles.largePoint };
}

/** A label that points at a price and names a reduction. */
export function PriceTag({ amount, symbol, period, level }: PriceTagProps) {
  const { above, beside, size, periodSize, point } = measuresOf(level);
  return (
    <View style={styles.row}>
      <View style={[styles.point, point]} />
      <View style={[styles.tag, { paddingVertical: above, paddingHorizontal: beside }]}>
        <Text
          typo="has-text-weight-semibold"
          inverted
          style={{ fontSize: size, lineHeight: Math.round(size * 1.3) }}
        >
          {`${amount} ${symbol ?? '€'}`}
          {symbol === '€' && !!period && (
            <Text inverted style={{ fontSize: periodSize }}>{` /${period}`}</Text>
          )}
        </Text>
      </View>
    </View>
  );
}

/**
 * Shared by the square and the label, which overlap and must look like one shape.
 */
const backgroundColor = getColorStyle('PRIMARY');

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginLeft: 5 },
  point: { backgroundColor, transform: [{ rotate: '45deg' }] },
  largePoint: { width: 10, height: 10, borderRadius: 3, marginRight: -6 },
  smallPoint: { width: 8, height: 8, borderRadius: 2, marginRight: -5 },
  tag: { borderRadius: 6, backgroundColor },
});
