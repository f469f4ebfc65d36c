import { use, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { alignSelf, type Alignable } from '../helpers/alignment';
import { sayPrice, type PriceDetails } from '../helpers/price';
import { priceLook } from '../helpers/priceLevels';
import { SpacerSize } from '../helpers/spacing';
import { getColorStyle } from '../theme';
import { t } from '../wording.fr';
import { PriceFigures, PriceOverline, PriceStrike, type PriceStyles } from './PriceFigures';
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
  /** A former price is grey on any background, and so is its line on a light one. */
  neutralStrike?: boolean;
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
  const { amount, oldAmount, inverted, hideCents, mention, period, neutralStrike, ...rest } = props;
  const { size, struck, gap, slope, steepSlope } = priceLook(level);
  const price = known(amount);
  const formerPrice = known(oldAmount);
  const details = { hideCents, mention, period };
  const spoken = price ?? formerPrice;
  const said = spoken === undefined ? undefined : sayPrice(spoken, details);
  // Nobody hears the line through a former price.
  const speech =
    accessibilityLabel ?? (said && price === undefined ? t('design.price.former', { price: said }) : said);
  const formerColor = !inverted ? 'TERTIARY60' : neutralStrike ? 'NEUTRAL' : 'MAIN_FADE';
  const color = getColorStyle(use(StatesContext).inverted || inverted ? 'BACKGROUND' : 'MAIN');

  return (
    <View ref={ref}>
      {!!overline && (
        <PriceOverline size={size} color={color}>
          {overline}
        </PriceOverline>
      )}
      <View
        accessible={!!speech}
        accessibilityLabel={speech}
        testID={testId ?? accessibilityLabel ?? said ?? 'NotSpecified'}
        style={[styles.row, alignSelf(align)]}
        {...rest}
      >
        {formerPrice !== undefined && (
          <View style={styles.former}>
            <PriceFigures
              amount={formerPrice}
              size={struck}
              color={getColorStyle(formerColor)}
              gap={gap}
              styles={style}
              {...details}
            />
            <PriceStrike
              color={getColorStyle(inverted ? 'BACKGROUND' : neutralStrike ? 'NEUTRAL' : 'MAIN')}
              slope={hideCents || period ? slope : steepSlope}
            />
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
});
