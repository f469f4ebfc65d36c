import { use, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { alignSelf, type Alignable } from '../helpers/alignment';
import { sayPrice, type PriceDetails } from '../helpers/price';
import { SpacerSize } from '../helpers/spacing';
import { drawWords } from '../helpers/words';
import { fonts, getColorStyle } from '../theme';
import { PriceFigures, type PriceStyles } from './PriceFigures';
import { Spacer } from './Spacer';
import { StatesContext } from './StatesContext';

export enum PriceLevel {
  ONE = 1,
  TWO,
  THREE,
  FOUR,
  FIVE,
  SIX,
  SEVEN,
}

interface Look {
  size: number;
  /** The size of a former price. */
  struck: number;
  gap: number;
  /** How the line through a former price lies, in degrees: beside cents alone it is steeper. */
  slope: number;
  steepSlope: number;
}

const standard: Look = { size: 44, struck: 20, gap: 4, slope: -15, steepSlope: -20 };

const looks: Record<number, Look> = {
  [PriceLevel.ONE]: { size: 64, struck: 44, gap: 4, slope: -15, steepSlope: -17 },
  [PriceLevel.TWO]: { size: 56, struck: 32, gap: 4, slope: -16, steepSlope: -18 },
  [PriceLevel.THREE]: { size: 44, struck: 28, gap: 4, slope: -16, steepSlope: -20 },
  [PriceLevel.FOUR]: { size: 32, struck: 24, gap: 4, slope: -16, steepSlope: -18 },
  [PriceLevel.FIVE]: { size: 28, struck: 20, gap: 2, slope: -18, steepSlope: -18 },
  [PriceLevel.SIX]: { size: 24, struck: 20, gap: 2, slope: -19, steepSlope: -22 },
  [PriceLevel.SEVEN]: { size: 20, struck: 20, gap: 2, slope: -18, steepSlope: -22 },
};

export interface PriceProps extends Omit<ViewProps, 'style'>, PriceDetails {
  /** In euros. */
  amount?: number;
  /** A former price: it stands struck through before the price. */
  oldAmount?: number;
  level?: PriceLevel;
  /** It stands on a dark background. */
  inverted?: boolean;
  align?: Alignable;
  /** A small line above the price. */
  overline?: string;
  testId?: string;
  /** Looks of single parts. */
  style?: PriceStyles;
  ref?: Ref<View>;
}

/** Some prices come from sums over what a server sent: one that is no number is not drawn. */
const known = (amount?: number) => (Number.isFinite(amount) ? amount : undefined);

export function Price({
  level,
  align,
  overline,
  testId,
  accessibilityLabel,
  style,
  ref,
  ...props
}: PriceProps) {
  const { amount, oldAmount, inverted, hideCents, mention, period, ...rest } = props;
  const { size, struck, gap, slope, steepSlope } = looks[level ?? 0] ?? standard;
  const price = known(amount);
  const formerPrice = known(oldAmount);
  const details = { hideCents, mention, period };
  const spoken = price ?? formerPrice;
  const speech = accessibilityLabel ?? (spoken === undefined ? undefined : sayPrice(spoken, details));
  const color = getColorStyle(use(StatesContext).inverted || inverted ? 'BACKGROUND' : 'MAIN');
  const line = {
    backgroundColor: getColorStyle(inverted ? 'BACKGROUND' : 'MAIN'),
    transform: [{ rotate: `${hideCents || period ? slope : steepSlope}deg` }],
  };

  return (
    <View ref={ref}>
      {!!overline &&
        drawWords({ family: fonts.bold, size: size * 0.2, color }, 0, {
          children: overline,
          style: styles.overline,
        })}
      <View
        accessible={!!speech}
        accessibilityLabel={speech}
        testID={testId ?? speech ?? 'NotSpecified'}
        style={[styles.row, alignSelf(align)]}
        {...rest}
      >
        {formerPrice !== undefined && (
          <View style={styles.former}>
            <PriceFigures
              amount={formerPrice}
              size={struck}
              color={getColorStyle(inverted ? 'MAIN_FADE' : 'NEUTRAL')}
              gap={gap}
              styles={style}
              {...details}
            />
            <View style={[styles.line, line]} />
          </View>
        )}
        {price !== undefined && formerPrice !== undefined && <Spacer horizontal size={SpacerSize.ONE} />}
        {price !== undefined && (
          <PriceFigures amount={price} size={size} color={color} gap={gap} styles={style} {...details} />
        )}
      </View>
    </View>
  );
}

Price.displayName = 'Price';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
  former: { justifyContent: 'center' },
  line: { position: 'absolute', top: '50%', left: 1, right: 0, height: 1 },
  overline: { paddingLeft: 4, marginBottom: -3 },
});
