/*
 * Sums up the new offer in one card: price and options, benefits, the cost of the change if its
 * flag is on, then the commitment. Offer and options come in as props, while the cart store
 * contributes the calculation of the total. Lines without a value, such as a duration of zero or a
 * missing start date, are left out.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { Divider, Text } from '@/design/editions/offerChange';
import { formatDate, formatOffer } from '@/packages/shared-helpers';

import { useFlags } from '../../hooks/useFlags';
import { useStore } from '../../stores';
import type { OfferOptionStore } from '../../stores/OfferOptionStore';
import type { OfferProposedStore } from '../../stores/OfferProposedStore';
import { t } from '../../wording.fr';
import { MonthlyPrice, Panel, Row, Strong } from '../layout';
import { Benefits } from '../offers/Benefits';

const texts = 'components.Confirmation.NewOfferDetails';

/**
 * The two rows share one fee and one of them carries the amount. With 10, the first row shows the
 * formatted 10 and the second has no end; with 0, the first has none and the second says that it
 * is free.
 */
const NextInvoiceFee = ({ migrationFee }: { migrationFee: number }) => (
  <View>
    <Row end={!!migrationFee && <Strong>{formatOffer(migrationFee)}</Strong>}>
      <Strong>{t(`${texts}.next-invoice-payment`)}</Strong>
    </Row>
    <Row end={!migrationFee && <Text level="THREE">{t('components.costs.free')}</Text>}>
      <Text level="THREE">{t(`${texts}.next-invoice-fee`)}</Text>
    </Row>
  </View>
);

export interface NewOfferDetailsProps {
  offer: OfferProposedStore;
  options: OfferOptionStore[];
}

export const NewOfferDetails = observer(function NewOfferDetails({ offer, options }: NewOfferDetailsProps) {
  // The function is called without the store in front of it, so it must stay usable when detached.
  // It gets the `options` prop, so the total and the labels listed under the name come from the
  // same list.
  const { getTotalCartPrice } = useStore('cartStore');
  const { isCostMigrationEnabled } = useFlags();
  return (
    <Panel>
      <Strong level="ONE">{t(`${texts}.new-offer`)}</Strong>
      <Row end={<MonthlyPrice amount={getTotalCartPrice(offer.newPrice, options)} level={4} />}>
        <Strong>{offer.name}</Strong>
        {options.map(({ id, label }) => (
          <Strong key={id}>{label}</Strong>
        ))}
      </Row>
      <Benefits benefits={offer.listOfBenefits} fromConfirmationScreen />
      <Divider />
      {isCostMigrationEnabled && (
        <>
          <NextInvoiceFee migrationFee={offer.impactCostMigration} />
          <Divider />
        </>
      )}
      {!!offer.duration && <Text>{t(`${texts}.duration-commitment`, { duration: offer.duration })}</Text>}
      <Text>
        {offer.commitmentStatus
          ? t(`${texts}.commitment`, { date: formatDate(offer.commitmentEndDate) })
          : t(`${texts}.no-commitment`)}
      </Text>
      {!!offer.startEngagementDate && (
        <Strong>{t(`${texts}.start`, { date: offer.startEngagementDate })}</Strong>
      )}
    </Panel>
  );
});
