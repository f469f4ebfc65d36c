/*
 * Shows what a basket comes to, in three forms: a bare total, a summary bar that can be pressed,
 * and a banner with a confirm button. `BasketDetails` puts the summary above the accordion and
 * computes its figure from the same lines, so the two agree. The other forms draw the price they
 * are given. Whether a fold is open is the caller's state; nothing is kept here.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Button, Divider, Icon, IconName, Title } from '@/design/editions/offerChange';
import { useWindowDimensions } from '@/packages/kit';
import { sumOptionPrices } from '@/packages/shared-helpers';

import { t } from '../../wording.fr';
import { CrossSection, MonthlyPrice, Row, TextSkeleton } from '../layout';
import { BasketAccordion } from './BasketAccordion';
import type { BasketProps } from './BasketAccordion';

interface TotalProps {
  /** Nothing is drawn of one that isn't known. */
  price: number | undefined;
  /**
   * Takes precedence over the price, so a caller may pass any figure while it waits.
   */
  isLoading?: boolean;
}

/**
 * The title stays in place during loading, and only the figure gives way to a placeholder.
 */
export const BasketTotal = ({ price, isLoading }: TotalProps) => (
  <Row end={isLoading ? <TextSkeleton /> : <MonthlyPrice amount={price} level={4} testId="basket-total" />}>
    <Title level="THREE">{t('components.BasketDetails.BasketDetailsSummary.details')}</Title>
  </Row>
);

interface BasketDetailsSummaryProps extends TotalProps {
  children?: ReactNode;
  /**
   * Adds the arrow on a wide screen, and tells assistive technology whether the bar is open.
   */
  expandable?: boolean;
  /**
   * Has no effect unless `expandable` is set.
   */
  expanded?: boolean;
  /**
   * Without it the bar is a plain row and not a button.
   */
  onClick?: () => void;
}

/** The total and its arrow stand on a wide screen only. A small one shows just the children. */
export function BasketDetailsSummary(props: BasketDetailsSummaryProps) {
  const { price, isLoading, children, expandable, expanded = false, onClick } = props;
  // True from 768 points on, so tablets get the wide form too.
  const isWide = !useWindowDimensions().is.mobile;
  // Built once, then returned bare or wrapped in the button, so both forms look the same.
  const row = (
    <View style={styles.summary}>
      {isWide && (
        <View style={styles.cell}>
          <BasketTotal price={price} isLoading={isLoading} />
        </View>
      )}
      {!!children && <View style={styles.cell}>{children}</View>}
      {isWide && expandable && (
        <Icon name={expanded ? IconName.ARROW_DOWN : IconName.ARROW_UP} size="medium" color="TERTIARY" />
      )}
    </View>
  );
  // Returning early keeps a bar that does nothing from being announced as a button. Further down,
  // `aria-expanded` is left undefined for a bar that can't expand, since `false` would announce it
  // as collapsed.
  if (!onClick) return row;
  return (
    <Pressable
      role="button"
      aria-expanded={expandable ? expanded : undefined}
      style={styles.target}
      onPress={onClick}
    >
      {row}
    </Pressable>
  );
}

/** The total, above the lines that make it up. */
export const BasketDetails = ({ offer, options = [], isLoading }: BasketProps) => (
  <>
    <BasketDetailsSummary price={sumOptionPrices([offer, ...options])} isLoading={isLoading} />
    <Divider />
    <BasketAccordion offer={offer} options={options} isLoading={isLoading} />
  </>
);

/**
 * The price is drawn as given, so the caller must have added up the options. Only the button
 * reacts to a press, not the whole banner.
 */
export const BasketBanner = ({ price, onClick }: { price: number; onClick: () => void }) => (
  <CrossSection>
    <View style={styles.banner}>
      <Icon name={IconName.SHOPPING_CART} size="medium" color="TERTIARY" />
      <MonthlyPrice amount={price} level={5} align="ALIGNED_CENTER" />
      <Button small onClick={onClick}>
        {t('components.ctas.confirm')}
      </Button>
    </View>
  </CrossSection>
);

/**
 * `cell` shares the width evenly between the total and the children, and `target` keeps the
 * pressable bar at least 44 points high for a finger.
 */
const styles = StyleSheet.create({
  summary: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  cell: { flex: 1 },
  target: { minHeight: 44, justifyContent: 'center' },
  banner: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
