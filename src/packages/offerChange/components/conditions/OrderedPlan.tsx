/*
 * Draws a flat card with the offer's name, the labels of the cart's options and the monthly total,
 * and redraws when the observed cart changes.
 */
import { observer } from 'mobx-react-lite';

import { Text } from '@/design/editions/offerChange';

import { useStore } from '../../stores';
import type { OfferProposedStore } from '../../stores/OfferProposedStore';
import { MonthlyPrice, Panel, Row, Strong } from '../layout';

/** What is about to be ordered, and what it costs in all. */
export const OrderedPlan = observer(function OrderedPlan({ offer }: { offer: OfferProposedStore }) {
  const cartStore = useStore('cartStore');
  // No option list is passed here, unlike in `NewOfferDetails`, which gives its own as second
  // argument.
  const total = cartStore.getTotalCartPrice(offer.newPrice);
  return (
    <Panel flat testId="orderedPlan">
      <Row end={<MonthlyPrice amount={total} level={5} />}>
        <Strong level="ONE">{offer.name}</Strong>
        {cartStore.options.map(({ id, label }) => (
          <Text key={id}>{label}</Text>
        ))}
      </Row>
    </Panel>
  );
});
