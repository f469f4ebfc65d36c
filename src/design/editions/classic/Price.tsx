/*
 * Draws a price with its optional overline, reduction tag and strike, and gives it a spoken form.
 * `Price` only arranges the surroundings; `Amount` checks the number, then draws it through
 * `inOneLine` or `PriceFigures`. Both take size, font and colour from `faceOf`, so the overline
 * matches the figures it stands above. All of it is computed from the properties at each render,
 * with no state.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { PriceFigures, PriceOverline, PriceStrike } from '../../components/PriceFigures';
import { alignSelf, type Alignable } from '../../helpers/alignment';
import { sayPrice, type PriceDetails } from '../../helpers/price';
import { priceLook } from '../../helpers/priceLevels';
import { drawWords, type Face } from '../../helpers/words';
import { fonts, getColorStyle } from '../../theme';
import { t } from '../../wording.fr';
import { getAlertStyle, type AlertState } from './alerts';
import { PriceTag } from './PriceTag';

/**
 * The members must stay numeric: `slopeOf` tests a level with `in`, which relies on the reverse
 * entries that TypeScript adds for numeric members, such as '1' for LEVEL1.
 */
export enum PriceLevel {
  LEVEL1 = 1,
  LEVEL2,
  LEVEL3,
  LEVEL4,
  LEVEL5,
  LEVEL6,
  LEVEL7,
}

export const PriceVariant = { PRIMARY: 'main', SECONDARY: 'main-price' } as const;
export type PriceVariant = (typeof PriceVariant)[keyof typeof PriceVariant];

/** Completes the digits behind the comma to two. */
export const checkCents = (cents: string) => cents.padEnd(2, '0');

interface Colouring {
  variant?: PriceVariant;
  alert?: AlertState;
  /** It stands on a dark background. */
  inverted?: boolean;
  /** It is a former price. */
  striked?: boolean;
}

interface PriceProps extends ViewProps, Colouring, Omit<PriceDetails, 'hideCents'> {
  /** In euros. */
  amount?: number | string;
  showCents?: boolean;
  /**
   * The number 3 and the string '3' are both accepted, which is why the helpers below convert with
   * `Number` before they compare.
   */
  level?: PriceLevel | `${PriceLevel}`;
  /** 45 high, whatever the level. */
  huge?: boolean;
  /** Everything stands on one line, in one size. */
  inline?: boolean;
  align?: Alignable;
  /** A small line above the price. */
  suptitle?: string;
  /** A label after the price; it is in euros unless it names its symbol. */
  tagAmount?: number | string;
  tagSymbol?: string;
  testId?: string;
  accessibilityActivate?: boolean;
}

/**
 * A numeric `tagAmount` of 0 counts as no tag. The alignment is applied to the outer row here and
 * again by `Amount` to its own.
 */
export function Price({ suptitle, tagAmount, tagSymbol, ...props }: PriceProps) {
  if (!suptitle && !tagAmount) return <Amount {...props} />;
  return (
    <View style={[styles.row, styles.tagged, alignSelf(props.align)]}>
      <View>
        {!!suptitle && <PriceOverline {...faceOf(props)}>{suptitle}</PriceOverline>}
        <Amount {...props} />
      </View>
      {!!tagAmount && (
        <PriceTag amount={tagAmount} symbol={tagSymbol} period={props.period} level={Number(props.level)} />
      )}
    </View>
  );
}

Price.displayName = 'Price';

function Amount(props: PriceProps) {
  const { amount: given, showCents, mention, period, level, huge, inline, align, ...others } = props;
  const { variant, alert, inverted, striked, testId, accessibilityActivate = true, ...rest } = others;
  // Totals are sums over what a server sent: one that is no number is not drawn.
  const amount = given === 0 || given ? Number(given) : NaN;
  // Zero is a real price and passes, while null, undefined and '' become NaN, since `Number` would
  // turn null and '' into 0. So '12.5' is drawn as 12.5, and 'abc' leaves an empty view that keeps
  // its `testID`.
  if (!Number.isFinite(amount)) return <View testID={testId} />;

  // `showCents` is turned round here because the shared helpers expect `hideCents`; cents are
  // therefore hidden unless asked for.
  const details = { hideCents: !showCents, mention: mention ?? '', period };
  // The spoken price also serves as the `testID` when none is given.
  const speech = sayPrice(amount, details, true);
  const face = faceOf({ level, huge, variant, alert, inverted, striked });
  const parts = { price: { fontFamily: face.family }, period: styles.regular };
  return (
    <View
      accessible={accessibilityActivate}
      // Nobody hears the line through a former price.
      accessibilityLabel={striked ? t('design.price.former', { price: speech }) : speech}
      testID={testId ?? speech}
      style={[styles.row, alignSelf(align)]}
      {...rest}
    >
      <View style={styles.figures}>
        {inline ? (
          inOneLine(amount, details, face)
        ) : (
          <PriceFigures amount={amount} {...face} gap={priceLook(level).gap} styles={parts} {...details} />
        )}
        {!!striked && (
          <PriceStrike
            color={plainColor({ variant, inverted })}
            slope={inline ? -10 : huge ? -16 : slopeOf(props)}
            short={!!period}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The mention and the period follow the price in the regular font, nested so that they stay on its
 * line. A mention of '*' with the period 'mois' gives '* / mois'; with neither, nothing is added.
 */
function inOneLine(amount: number, { hideCents, mention, period }: PriceDetails, face: Face) {
  const ending = `${mention}${period ? ` / ${period}` : ''}`;
  return drawWords(face, 0, {
    children: (
      <>
        {sayPrice(amount, { hideCents }, true)}
        {!!ending && drawWords({ ...face, family: fonts.regular }, 0, { children: ending })}
      </>
    ),
  });
}

/**
 * `huge` changes the size only: at level 6 the price is 45 high and still in the regular font, as
 * levels 6 and 7 are.
 */
function faceOf({ level, huge, ...colouring }: PriceProps) {
  const light = [6, 7].includes(Number(level));
  return {
    size: huge ? 45 : priceLook(level).size,
    family: light ? fonts.regular : fonts.bold,
    color: colorOf(colouring),
  };
}

/**
 * The strike takes this colour directly, so it keeps full strength over figures that `colorOf` has
 * faded.
 */
const plainColor = ({ variant, inverted }: Colouring) =>
  getColorStyle(inverted ? 'WHITE' : variant === PriceVariant.SECONDARY ? 'SECONDARY' : 'TERTIARY');

/**
 * The order decides: `inverted` beats an alert, and an alert beats the fading of a former price. A
 * struck price with an alert colour is thus drawn in that colour, and one without in the 60 shade
 * of its variant.
 */
function colorOf({ variant, alert, inverted, striked }: Colouring) {
  if (inverted) return striked ? '#b0b0b0' : plainColor({ inverted });
  const faded = getColorStyle(variant === PriceVariant.SECONDARY ? 'SECONDARY60' : 'TERTIARY60');
  return getAlertStyle(alert) || (striked ? faded : plainColor({ variant }));
}

/** The line is steeper through a short price, and at a level that does not exist. */
function slopeOf({ level, showCents, period }: PriceProps) {
  // Level 2 with cents gets the ordinary slope; level 9 is not in the enum and gets the steep one
  // even with cents.
  const { slope, steepSlope } = priceLook(level);
  return (showCents || period) && (!level || Number(level) in PriceLevel) ? slope : steepSlope;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
  tagged: { alignItems: 'center' },
  figures: { flexShrink: 1 },
  regular: { fontFamily: fonts.regular },
});
