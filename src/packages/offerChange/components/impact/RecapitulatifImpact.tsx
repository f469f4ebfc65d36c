/*
 * Shows what the change does to the person's lines as a whole: discounts and invoices, before and
 * after. `useImpactPuAdvantages` builds the list of affected lines and orders from the offer
 * store, and is exported so that other sections can show the same list. `RecapitulatifImpact` adds
 * the totals from `recapitulatifPu`, and puts the list above them if asked to.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import type { Maybe } from '@/core/types/Answered';
import { formatAmount, formatOffer } from '@/core/utils/money';
import { Divider, Text } from '@/design/editions/offerChange';

import { useProfilRight } from '../../hooks/useProfilRight';
import {
  processCommercialOrdersInProgressHelper,
  processContractsGeneralHelper,
  sortImpactResults,
} from '../../rules/impactLines';
import type { ImpactLine } from '../../rules/impactLines';
import { useStore } from '../../stores';
import { t } from '../../wording.fr';
import { Panel, Row, Strong } from '../layout';

const texts = 'components.ImpactModal.impact-recapitulatif';

/** What the selected plan does to each of the other lines and orders. Call it in an observer. */
export function useImpactPuAdvantages(): ImpactLine[] {
  const { impactPUMigration, commercialOrdersInProgress } = useStore('offerStore');
  // Each helper runs twice, with `isPack` true and then false, so the list before sorting is: pack
  // contracts, other contracts, pack orders, other orders. All four go through one sort, so lines
  // and orders are ranked together.
  return sortImpactResults([
    ...[true, false].flatMap((isPack) => processContractsGeneralHelper(impactPUMigration, isPack)),
    ...[true, false].flatMap((isPack) =>
      processCommercialOrdersInProgressHelper(commercialOrdersInProgress, isPack),
    ),
  ]);
}

/**
 * `!= null` lets a discount of 0 through, so it is shown as an amount; `null` and `undefined`
 * leave the right side empty.
 */
const LineRecapitulatif = ({ message, remiseTTC }: ImpactLine) => (
  <Row end={remiseTTC != null && <Strong>{formatOffer(remiseTTC)}</Strong>}>
    <Strong>{message}</Strong>
  </Row>
);

interface SectionProps {
  title: string;
  beforePrice: Maybe<number>;
  afterPrice: Maybe<number>;
  cents?: boolean;
}

function RecapitulatifImpactSection({ title, beforePrice, afterPrice, cents }: SectionProps) {
  // `cents` changes the wording key and nothing else: the amounts of both kinds go through the
  // same `formatAmount`.
  const kind = cents ? 'Invoices' : 'Discounts';
  // A missing amount becomes an empty string, so the sentence stays without a price, while 0 is
  // formatted like other numbers.
  const priceOf = (amount: Maybe<number>) => (amount == null ? '' : formatAmount(amount));
  return (
    <View>
      <Strong>{title}</Strong>
      <Text>{t(`${texts}.beforeChange${kind}`, { price: priceOf(beforePrice) })}</Text>
      <Text>{t(`${texts}.afterChange${kind}`, { price: priceOf(afterPrice) })}</Text>
    </View>
  );
}

/** The totals of all the person's lines, before and after the change. */
export const RecapitulatifImpact = observer(function RecapitulatifImpact({
  displayLineRecapitulatif,
}: {
  displayLineRecapitulatif?: boolean;
}) {
  const { recapitulatifPu } = useStore('offerStore');
  const { isDelegated } = useProfilRight();
  // Called even when the list won't be shown, since hooks must run in the same order at each
  // render and so can't come after the early return.
  const allLines = useImpactPuAdvantages();
  if (isDelegated || !recapitulatifPu) return null;

  // An empty list also removes the divider, so the totals follow the title directly.
  const lines = displayLineRecapitulatif ? allLines : [];
  // Either side may be absent. The optional chains below then give `undefined`, which the section
  // turns into an empty price.
  const { forfaitActuel: before, impactSimulation: after } = recapitulatifPu;
  return (
    <Panel leftBorder="TERTIARY70">
      <Strong level="ONE">{t(`${texts}.recapitulatif`)}</Strong>
      {lines.map((line, index) => (
        <LineRecapitulatif key={index} {...line} />
      ))}
      {lines.length > 0 && <Divider />}
      <RecapitulatifImpactSection
        title={t(`${texts}.total-discounts`)}
        beforePrice={before?.remisesSolvanta?.montantGlobal}
        afterPrice={after?.remisesSolvanta?.montantGlobal}
      />
      <RecapitulatifImpactSection
        title={t(`${texts}.total-invoices-price`)}
        beforePrice={before?.offresPrincipales?.montantGlobal}
        afterPrice={after?.offresPrincipales?.montantGlobal}
        cents
      />
      <Text level="THREE">{t(`${texts}.additional-impact`)}</Text>
    </Panel>
  );
});
