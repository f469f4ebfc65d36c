/*
 * Draws the price part of a banner in the layout that its price_type names. PriceLayout finds the
 * component in a map and hands it a copy of the record with a tidied period. The layouts share
 * small pieces for prices, logo, stamp and description, and those with a discount arrange their
 * columns through DiscountRow.
 */
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import {
  Alignable,
  Columns,
  ColumnsItem,
  Headline,
  Price,
  PriceLevel,
  SpacerSize,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  TypographyAlign,
  TypographyBold,
} from '@/design/editions/shopBanner';

import { readAmount } from '../ShopBannerRecord';
import { FittedImage, Markup } from './sections';
import type { SectionProps } from './sections';

const { ALIGNED_CENTER, ALIGNED_END, ALIGNED_START } = Alignable;

/**
 * 19 gives false and 19.99 gives true. A missing amount also gives true, as undefined is no
 * integer.
 */
const hasCents = (amount?: number) => !Number.isInteger(amount);

const Description = ({ data, centered }: SectionProps & { centered?: boolean }) => (
  <Markup text={data.price_description} level={TextLevels.TWO} centered={centered} />
);

const Logo = ({ data }: SectionProps) => (
  <FittedImage stem={data.price_logo_src} ratio={6} suffix="-app.webp" />
);

const Stamp = ({ data }: SectionProps) => <FittedImage stem={data.price_stamp_src} ratio={5} />;

type PriceProps = SectionProps & ComponentProps<typeof Price>;

/**
 * The caller's props are spread last and win over the record's. PriceStrickedStamp relies on this
 * to force the cents and, with an undefined suptitle, to take away the one from the record.
 */
const CurrentPrice = ({ data, ...price }: PriceProps) => (
  <Price
    amount={data.price_value}
    level={PriceLevel.LEVEL3}
    showCents={hasCents(data.price_value)}
    period={data.price_period}
    mention={data.price_value_mention}
    suptitle={data.price_suptitle}
    {...price}
  />
);

/**
 * Has no default amount, since its callers take it from different fields: price_striked_value in
 * one layout, price_discount_value in another.
 */
const FormerPrice = ({ data, ...price }: PriceProps) => (
  <Price striked level={PriceLevel.LEVEL5} period={data.price_period} {...price} />
);

/** With a discount, the row has a `first` column and an empty one on each side. */
function DiscountRow({ data, first, children }: SectionProps & { first: ReactNode; children: ReactNode }) {
  const hasDiscount = !!data.price_discount_value;
  // The same empty column on both sides keeps the pair in the middle. Without a discount this is
  // false, which React does not draw, so the children stand alone in the row.
  const side = hasDiscount && <ColumnsItem size={2} />;
  return (
    <Columns style={styles.row}>
      {side}
      {hasDiscount && first}
      {children}
      {side}
    </Columns>
  );
}

const MiddleColumn = ({ children }: { children: ReactNode }) => (
  <ColumnsItem size={3} centered verticalCenter style={styles.middle}>
    {children}
  </ColumnsItem>
);

function PriceStricked({ data }: SectionProps) {
  const former = data.price_striked_value;
  // A former price that is absent, unreadable or 0 leaves the current one alone and centred.
  // Otherwise the two are aligned towards each other.
  const hasFormer = !!former;
  return (
    <>
      <Columns style={styles.row}>
        {hasFormer && (
          <ColumnsItem size={9} verticalCenter align={ALIGNED_END}>
            <FormerPrice data={data} amount={former} showCents={hasCents(former)} align={ALIGNED_END} />
          </ColumnsItem>
        )}
        <ColumnsItem>
          <CurrentPrice data={data} align={hasFormer ? ALIGNED_START : ALIGNED_CENTER} />
        </ColumnsItem>
      </Columns>
      <Description data={data} centered />
    </>
  );
}

/**
 * The words in price_discount_text decide: with them the row shows the discount, without them the
 * plain price appears. Words without a discount value stand alone, and price_value is then not
 * shown even if it is filled in.
 */
function PriceDiscount({ data }: SectionProps) {
  const discount = (
    <ColumnsItem align={ALIGNED_END}>
      {!!data.price_suptitle && (
        <Text level={TextLevels.TWO} typo={TypographyAlign.TEXT_CENTERED} marginless>
          {data.price_suptitle}
        </Text>
      )}
      <Headline level="1" typo={TypographyAlign.TEXT_RIGHT}>
        {data.price_discount_value}
      </Headline>
    </ColumnsItem>
  );
  return (
    <>
      {data.price_discount_text ? (
        <DiscountRow data={data} first={discount}>
          <ColumnsItem style={styles.bottom}>
            <Title level={TitleLevels.THREE} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {data.price_discount_text}
            </Title>
          </ColumnsItem>
        </DiscountRow>
      ) : (
        <Price
          amount={data.price_value}
          level={PriceLevel.LEVEL2}
          showCents={hasCents(data.price_value)}
          suptitle={data.price_suptitle}
          align={ALIGNED_CENTER}
        />
      )}
      <Description data={data} centered />
    </>
  );
}

const PriceLogoOnly = ({ data }: SectionProps) => (
  <>
    <Logo data={data} />
    <Description data={data} />
  </>
);

/**
 * The price needs a discount value to appear. With a price_value of 19.99 alone only the logo is
 * drawn; a price_discount_value of 5 adds 19€99 before it, and the 5 itself is not shown.
 */
function PriceLogoPrice({ data }: SectionProps) {
  const price = (
    <MiddleColumn>
      <CurrentPrice data={data} align={ALIGNED_START} />
    </MiddleColumn>
  );
  return (
    <>
      <DiscountRow data={data} first={price}>
        <MiddleColumn>
          <Logo data={data} />
        </MiddleColumn>
      </DiscountRow>
      <Description data={data} />
    </>
  );
}

const PriceStamp = ({ data }: SectionProps) => (
  <>
    {!!data.price_value && <CurrentPrice data={data} align={ALIGNED_CENTER} />}
    <Description data={data} centered />
    <Stamp data={data} />
  </>
);

/**
 * In this layout price_discount_value holds the former price. readBanner keeps that field as text,
 * so it is turned back into a number here: 29.5 from the feed arrives as '29,5' and becomes 29.5
 * again.
 */
function PriceStrickedStamp({ data }: SectionProps) {
  const former = (
    <MiddleColumn>
      <FormerPrice
        data={data}
        amount={readAmount(data.price_discount_value)}
        showCents
        align={ALIGNED_CENTER}
      />
    </MiddleColumn>
  );
  return (
    <>
      <DiscountRow data={data} first={former}>
        <MiddleColumn>
          <CurrentPrice data={data} showCents suptitle={undefined} align={ALIGNED_CENTER} />
        </MiddleColumn>
      </DiscountRow>
      <Stamp data={data} />
    </>
  );
}

const PriceDiscountStamp = ({ data }: SectionProps) => (
  <>
    <PriceDiscount data={data} />
    <Stamp data={data} />
  </>
);

/**
 * A Map finds only the names entered here. On a plain object, a price_type from the feed such as
 * 'constructor' would reach an inherited member.
 */
const layouts = new Map<string | undefined, ComponentType<SectionProps>>([
  ['price_stricked', PriceStricked],
  ['price_discount', PriceDiscount],
  ['price_logo_only', PriceLogoOnly],
  ['price_logo_price', PriceLogoPrice],
  ['price_stamp', PriceStamp],
  ['price_stricked_stamp', PriceStrickedStamp],
  ['price_discount_stamp', PriceDiscountStamp],
  ['price_none', Description],
]);

/** The layout that a banner names, if there is such a one. */
export function PriceLayout({ data }: SectionProps) {
  // An unknown or missing type draws nothing at all, whereas price_none still draws the
  // description.
  const Layout = layouts.get(data.price_type);
  // A price writes the stroke before its period by itself.
  const period = data.price_period?.replace(/^\//, '');
  // '/mois' is passed on as 'mois', in a copy, because the record itself is the caller's and is
  // used again at the next drawing.
  return Layout ? <Layout data={{ ...data, price_period: period }} /> : null;
}

const styles = StyleSheet.create({
  row: { gap: SpacerSize.SMALL, justifyContent: 'center' },
  // A price with cents and a period is wider than its share of a phone's row.
  middle: { minWidth: 100 },
  bottom: { justifyContent: 'flex-end' },
});
