/*
 * Breaks down the monthly price of an offer: subscription, benefits, total and commitment.
 * `PriceDetails` chooses the commitment's end date from the offer or the offer store and hands it
 * to `DetailsBox`, which does the drawing without reading a store itself. If its flag is on, the
 * recapitulation of the impact on the person's lines follows, with the detail of each line.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import type { Maybe } from '@/core/types/Answered';
import { Divider, PriceVariant } from '@/design/editions/offerChange';
import { formatDate, isDateBefore } from '@/packages/shared-helpers';

import { useFlags } from '../../hooks/useFlags';
import { useScreenTag, useScreenTrace } from '../../hooks/useScreenTag';
import { useStore } from '../../stores';
import type { OfferProposedStore } from '../../stores/OfferProposedStore';
import { t } from '../../wording.fr';
import { RecapitulatifImpact } from '../impact/RecapitulatifImpact';
import { Centered, MonthlyPrice, Panel, Row, Strong } from '../layout';
import { Benefits } from '../offers/Benefits';

const texts = 'components.OfferDetails.DetailsBox';

function DetailsBox({
  offer,
  dateFinEngagement,
}: {
  offer: OfferProposedStore;
  dateFinEngagement: Maybe<string>;
}) {
  const { name, oldPrice, newPrice, listOfBenefits } = offer;
  // The old price is struck out beside the new one when they differ. With 20 and 15 both appear;
  // with 20 and 20 a single price is left, as a struck price equal to the current one would
  // suggest a discount.
  const total = (
    <View style={styles.total}>
      {newPrice !== oldPrice && <MonthlyPrice amount={oldPrice} level={7} striked align="ALIGNED_CENTER" />}
      <MonthlyPrice amount={newPrice} level={4} variant={PriceVariant.SECONDARY} />
    </View>
  );
  return (
    <>
      <Strong level="ONE">{name}</Strong>
      <Row end={<MonthlyPrice amount={oldPrice} level={5} />}>
        <Strong>{t(`${texts}.subscription`)}</Strong>
      </Row>
      <Benefits benefits={listOfBenefits} />
      <Divider />
      <Row end={total}>
        <Strong>{t('components.costs.total')}</Strong>
      </Row>
      <Panel shadowless background="GREY10">
        <Centered>
          {isDateBefore(dateFinEngagement)
            ? t(`${texts}.commitment`, { date: formatDate(dateFinEngagement) })
            : t(`${texts}.no-commitment`)}
        </Centered>
      </Panel>
    </>
  );
}

export const PriceDetails = observer(function PriceDetails({ offer }: { offer: OfferProposedStore }) {
  const { engagmentEndDate } = useStore('offerStore');
  const { isSolvantaMigrationEnabled } = useFlags();
  useScreenTrace('PriceDetails');
  useScreenTag({ page: 'Details_prix', pageCategorie: 'Information' });
  // `??` turns to the store's date when the principal offer has no commitment or its date is
  // `null` or `undefined`; an empty string would be kept. Both sources may be without a date,
  // which is why `DetailsBox` accepts a `Maybe` and formats the date after `isDateBefore` has
  // returned true.
  return (
    <>
      <DetailsBox
        offer={offer}
        dateFinEngagement={offer.principalOffer.dureeEngagement?.dateFinEngagement ?? engagmentEndDate}
      />
      {isSolvantaMigrationEnabled && <RecapitulatifImpact displayLineRecapitulatif />}
    </>
  );
});

const styles = StyleSheet.create({ total: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
