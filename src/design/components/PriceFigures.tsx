import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { spaceThousands } from '@/core/utils/numbers';

import { splitPrice, type PriceDetails } from '../helpers/price';
import { drawWords } from '../helpers/words';
import { fonts } from '../theme';

/** Looks of single parts, over their own. */
export interface PriceStyles {
  price?: StyleProp<TextStyle>;
  cents?: StyleProp<TextStyle>;
  period?: StyleProp<TextStyle>;
}

interface PriceFiguresProps extends PriceDetails {
  amount: number;
  /** The size of the whole euros; the rest is in proportion. */
  size: number;
  color: string;
  /** The space before each column. */
  gap: number;
  styles?: PriceStyles;
}

/** The whole euros, and beside them the cents above the period. */
export function PriceFigures({
  amount,
  size,
  color,
  gap,
  styles: parts = {},
  ...details
}: PriceFiguresProps) {
  const { hideCents, mention = '', period } = details;
  const { units, cents } = splitPrice(amount);
  const face = (height: number) => ({
    family: fonts.bold,
    size: height,
    lineHeight: Math.round(height * 1.2),
    color,
  });
  const column = [styles.column, { paddingLeft: gap }];
  return (
    <View style={styles.row}>
      <View style={column}>
        {drawWords(face(size), 0, { children: spaceThousands(units), style: parts.price })}
      </View>
      <View style={column}>
        {drawWords(face(size * 0.4), 0, {
          children: `€${hideCents ? '' : cents}${mention}`,
          style: parts.cents,
        })}
        {!!period && drawWords(face(size * 0.4), 0, { children: `/${period}`, style: parts.period })}
      </View>
    </View>
  );
}

interface PriceOverlineProps {
  children: string;
  /** The size of the price below it. */
  size: number;
  color: string;
  family?: string;
}

export const PriceOverline = ({ children, size, color, family = fonts.bold }: PriceOverlineProps) =>
  drawWords({ family, size: size * 0.2, color }, 0, { children, style: styles.overline });

/** The line through a former price, at a `slope` in degrees. A `short` one ends before the price does. */
export function PriceStrike({ color, slope, short }: { color: string; slope: number; short?: boolean }) {
  const look = { backgroundColor: color, transform: [{ rotate: `${slope}deg` }] };
  return <View testID="price-strike" style={[styles.line, short && styles.shortLine, look]} />;
}

const styles = StyleSheet.create({
  line: { position: 'absolute', top: '50%', left: 1, right: 0, height: 1 },
  shortLine: { right: '4%' },
  overline: { paddingLeft: 4, marginBottom: -3 },
  row: { flexDirection: 'row' },
  column: { justifyContent: 'center' },
});
