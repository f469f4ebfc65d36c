/*
 * Presents one offer of an order: its title, line and commitment, then the timeline of its steps,
 * the parcel, the delivery and further entries. The steps come ready from the offer store, and
 * StepItem turns each into a timeline item with a link where there is somewhere to go. Blocks for
 * steps and delivery are left out when the offer has none.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import {
  Link,
  Timeline,
  TimelineContent,
  TimelineItem,
  TimelineMarker,
} from '@/design/editions/orderTracking';
import { useResolverNavigate } from '@/packages/kit';

import { useOrderOfferContext } from '../components/contexts';
import type { OrderOffer } from '../components/contexts';
import { OfferFrame } from '../components/frames';
import { OfferEntries } from '../components/OfferEntries';
import { DeliveryRows, ParcelContent } from '../components/Parcel';
import { Block, Heading, Hint, Stack, Strong } from '../components/pieces';
import { usePlatform } from '../platform';
import type { OfferStepViewModel } from '../rules/steps';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.offer');

function StepItem({ step, isLast }: { step: OfferStepViewModel; isLast: boolean }) {
  // Comes from the context, so a step needs no more than its own data as props; the item must
  // therefore be rendered under a provider of that context.
  const { order, offer } = useOrderOfferContext();
  const navigate = useResolverNavigate();
  const { openUrl } = usePlatform();
  // One text serves twice, as the label of the link and as the title given to the opened address.
  const { done, active, link, linkDescription: title, navigate: target } = step;

  // A screen of the application goes before an outside address when a step has both. With neither,
  // no link is rendered and this is not reached.
  function follow(): void {
    if (target) navigate({ name: target.screenName, params: { orderId: order.id, offerId: offer.id } });
    else if (link) openUrl(link, { title });
  }

  // A step that is neither done nor active counts as undone. The last one goes without the extra
  // height and padding, as nothing follows it.
  return (
    <TimelineItem done={done} active={active} undone={!done && !active} style={!isLast && styles.step}>
      <TimelineMarker iconName={step.iconName} />
      <TimelineContent>
        <Stack dense>
          <Strong>{step.title}</Strong>
          <Hint>{step.description}</Hint>
          <Hint>{step.subDescription}</Hint>
          {!!(target || link) && <Link onClick={follow}>{title}</Link>}
        </Stack>
      </TimelineContent>
    </TimelineItem>
  );
}

/**
 * The last step is found by position: with three steps it is index 2. Being an observer, the
 * component renders again when the offer data it reads changes.
 */
const OfferDetail = observer(function OfferDetail({ order, offer }: OrderOffer) {
  return (
    <>
      <Block>
        <Stack dense>
          <Heading>{offer.title}</Heading>
          {!!offer.lineNumber && (
            <Hint>{text('line', { number: nationalizeAndSpace(offer.lineNumber) })}</Hint>
          )}
          <Hint>{offer.commitment}</Hint>
        </Stack>
      </Block>
      {offer.steps.length > 0 && (
        <Block title={text('steps')}>
          <Timeline>
            {offer.steps.map((step, index) => (
              <StepItem key={step.key} step={step} isLast={index === offer.steps.length - 1} />
            ))}
          </Timeline>
        </Block>
      )}
      <ParcelContent items={offer.package} />
      {!!offer.delivery && (
        <Block title={text('delivery')}>
          <DeliveryRows rows={offer.detailDelivery} />
        </Block>
      )}
      <OfferEntries order={order} offer={offer} />
    </>
  );
});

export const OfferDetailScreen = () => (
  <OfferFrame
    page="Details_offre"
    shows={['apresVente', 'consulterDemandeLogistique', 'consulterPortabilite']}
    content={OfferDetail}
  />
);

/**
 * Can stand below its use because StepItem reads it while rendering, after the module has been
 * evaluated.
 */
const styles = StyleSheet.create({ step: { minHeight: 48, paddingBottom: 12 } });
