import { StyleSheet, View } from 'react-native';

import { Button, Divider, Icon, IconName, Title } from '@/design/editions/offerChange';
import { sumOptionPrices } from '@/packages/shared-helpers';

import { t } from '../../wording.fr';
import { CrossSection, MonthlyPrice, Row, TextSkeleton } from '../layout';
import { BasketAccordion } from './BasketAccordion';
import type { BasketProps } from './BasketAccordion';

export const BasketDetailsSummary = ({ price, isLoading }: { price: number; isLoading?: boolean }) => (
  <Row end={isLoading ? <TextSkeleton /> : <MonthlyPrice amount={price} level={4} testId="basket-total" />}>
    <Title level="THREE">{t('components.BasketDetails.BasketDetailsSummary.details')}</Title>
  </Row>
);

/** The total, above the lines that make it up. */
export const BasketDetails = ({ offer, options = [], isLoading }: BasketProps) => (
  <>
    <BasketDetailsSummary price={sumOptionPrices([offer, ...options])} isLoading={isLoading} />
    <Divider />
    <BasketAccordion offer={offer} options={options} isLoading={isLoading} />
  </>
);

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

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
