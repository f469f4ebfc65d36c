/*
 * Shows one plan in two switchable panes, its prices and what it includes, with one footer button
 * that depends on the route. A route with an offerId gets a button that leads to
 * ChangeMyOfferScreen; any other passes the plan to choose, whose sheet is rendered inside this
 * same screen. Both read the plan from offerStore.selectedOffer, so the body shows a plain text
 * until that is filled.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { ReactNode } from 'react';

import { Screen } from '@/components/screen/Screen';
import { Button, SegmentControl, SegmentControlItem, Text, Title } from '@/design/editions/offerChange';
import { useIsWebArea, useResolverParams, useVisit } from '@/packages/kit';

import { IncludedInTheOffer } from '../components/details/IncludedInTheOffer';
import { PriceDetails } from '../components/details/PriceDetails';
import { useChooseOffer } from '../hooks/useChooseOffer';
import { useJourney } from '../hooks/useJourney';
import { useScreenTrace } from '../hooks/useScreenTag';
import { useStore } from '../stores';
import { t } from '../wording.fr';

const texts = 'screens.OfferDetailScreen';

function DetailsSwitch({ items }: { items: { item: string; content: ReactNode }[] }) {
  // The position in items is the state, not the label. An index past the end renders no content
  // instead of throwing.
  const [active, setActive] = useState(0);
  return (
    <>
      <SegmentControl marginless>
        {items.map(({ item }, index) => (
          <SegmentControlItem key={item} onClick={() => setActive(index)}>
            {item}
          </SegmentControlItem>
        ))}
      </SegmentControl>
      {items[active]?.content}
    </>
  );
}

/** One plan: to be chosen or, from the cart, to be given up for another. */
export const OfferDetailScreen = observer(function OfferDetailScreen() {
  const offerStore = useStore('offerStore');
  const { offerId, offerSlug = '' } = useResolverParams() ?? {};
  const { goTo } = useJourney();
  const { choose, sheet } = useChooseOffer();
  const isWebArea = useIsWebArea();
  useScreenTrace('OfferDetailScreen');

  // An address of the web customer area names the plan before the list has come, and nobody has selected it.
  const { isLoaded } = offerId ? offerStore.chosen : offerStore.choice;
  // Selecting by slug waits for the choice to be loaded, and is skipped when the route has an
  // offerId, because that case relies on chosen instead.
  useVisit(() => isLoaded && !offerId && offerStore.setSelectedOffer(offerSlug), isLoaded);

  const offer = offerStore.selectedOffer;
  const action = offerId ? (
    <Button variant="SECONDARY" onClick={() => goTo('ChangeMyOfferScreen')}>
      {t(`${texts}.remove-offer`)}
    </Button>
  ) : (
    <Button loading={offerStore.isChoosing} onClick={() => offer && void choose(offer)}>
      {t(`${texts}.select-offer`)}
    </Button>
  );
  // Without a plan the footer is false, so neither button can be pressed while the text says that
  // the plan is loading or unknown.
  return (
    <Screen header="none" background="white" footer={!!offer && action}>
      {isWebArea && <Title level="THREE">{t('routes.offer-detail.title')}</Title>}
      {offer ? (
        <DetailsSwitch
          items={[
            { item: t(`${texts}.price-details`), content: <PriceDetails offer={offer} /> },
            { item: t(`${texts}.included-in-the-offer`), content: <IncludedInTheOffer offer={offer} /> },
          ]}
        />
      ) : (
        <Text>{t(`${texts}.${isLoaded ? 'unknown-offer' : 'loading'}`)}</Text>
      )}
      {sheet}
    </Screen>
  );
});
