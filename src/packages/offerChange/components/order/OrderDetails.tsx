/*
 * Sets out the prices of an order line by line: the plan, its options, the migration fee and the
 * monthly total. The figures and totals come from the order details store, and nothing is summed
 * here. The commitment response arrives separately, so its line and the fee each deal with it not
 * being there yet.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';

import { Alert, Divider, Price, Tag, Text, Title } from '@/design/editions/offerChange';
import { useIsWebArea } from '@/packages/kit';
import { formatDate } from '@/packages/shared-helpers';

import { useStore } from '../../stores';
import { t } from '../../wording.fr';
import { Row, Strong } from '../layout';

const texts = 'screens.OrderDetailsScreen';

/**
 * Cents are on by default, yet a caller can still turn them off because its props are spread last.
 */
const Amount = (props: ComponentProps<typeof Price>) => <Price showCents {...props} />;

/**
 * Tells three cases apart: 10 shows as an amount, 0 as a free tag, and a missing cost as text.
 */
const MigrationFee = observer(function MigrationFee() {
  const { migrationCost, orderDetailsCommitmentResponse } = useStore('orderDetailsStore');
  const isWebArea = useIsWebArea();
  if (migrationCost) return <Amount amount={migrationCost} level={5} />;
  // The strict comparison matters, since a missing cost is falsy too and must not be announced as
  // free.
  if (migrationCost === 0) {
    return (
      <Tag small={!isWebArea} variant="SECONDARY">
        {t(`${texts}.misc.free`)}
      </Tag>
    );
  }
  // Without a cost, the text says either that it is loading or that there is no price, depending
  // on the commitment response.
  return (
    <Strong level="THREE">
      {t(orderDetailsCommitmentResponse.isLoading ? `${texts}.loading` : `${texts}.details.no-data.price`)}
    </Strong>
  );
});

/** The prices of the order. */
export const OrderDetails = observer(function OrderDetails() {
  const store = useStore('orderDetailsStore');
  // The same price fills both the plan's row and the catalogue price row under it.
  const { reconstructedOfferPrice: price, options } = store;
  // The commitment line waits until the response is loaded, so the text for no commitment isn't
  // shown too early. Each option shows its first pricing entry; without one, the amount is
  // undefined. An option without an offer id is keyed by its position.
  return (
    <>
      <Divider />
      <Title level="TWO">{t(`${texts}.details.title`)}</Title>
      <Row end={<Amount amount={price} level={5} />}>
        <Title level="THREE">{store.mainOffer?.label}</Title>
      </Row>
      <Row end={<Amount amount={price} level={7} />}>
        <Text>{t(`${texts}.details.catalog_price`)}</Text>
      </Row>
      {store.orderDetailsCommitmentResponse.isLoaded && (
        <Text>
          {store.commitmentStatus
            ? t(`${texts}.offer.end_date`, { date: formatDate(store.commitmentEndDate) })
            : t(`${texts}.offer.no-engagement`)}
        </Text>
      )}
      {options.length > 0 && (
        <Row end={<Amount amount={store.optionsTotalPrice} level={7} />}>
          <Title level="THREE">{t(`${texts}.details.options`)}</Title>
        </Row>
      )}
      {options.map(({ offerId, label, pricing }, index) => (
        <Row
          key={offerId ?? index}
          end={<Amount amount={pricing?.[0]?.amountIncludingTax ?? undefined} level={7} />}
        >
          <Text>{label}</Text>
        </Row>
      ))}
      <Row end={<MigrationFee />}>
        <Strong>{t(`${texts}.details.migration_fees`)}</Strong>
      </Row>
      <Row end={<Amount amount={store.orderTotalPrice} level={4} testId="order-total" />}>
        <Title level="THREE">{t(`${texts}.details.monthly_payment`)}</Title>
      </Row>
      <Alert
        display
        alert="INFO"
        title={t(`${texts}.details.alert.title`)}
        description={t(`${texts}.details.alert.description`)}
      />
    </>
  );
});
