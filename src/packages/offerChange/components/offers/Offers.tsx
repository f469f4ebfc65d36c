/*
 * Sets the proposed plans, or their placeholders, side by side in one slider that adapts to the
 * window. The plans come from the offer store in its own order, and that order matters because
 * only the first can be marked as the main one.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { ContentSize, Slider, SliderItem } from '@/design/editions/offerChange';
import { useWindowDimensions } from '@/packages/kit';

import { useStore } from '../../stores';
import type { OfferProposedStore } from '../../stores/OfferProposedStore';
import { MobileOfferProposedItem, MobileOfferProposedItemSkeleton } from './MobileOfferProposedItem';

function OfferSlider({ children }: { children: ReactNode[] }) {
  const { is, width } = useWindowDimensions();
  // A single card on mobile is returned bare, since there is nothing to slide to.
  if (is.mobile && children.length === 1) return children[0];
  // A slide is 64 narrower than the window, up to the HUGE size: a width of 375 gives 311 unless
  // HUGE is smaller.
  return (
    <Slider bars showNextSlide contentSize={Math.min(ContentSize.HUGE, width - 64)} contained={is.desktop}>
      {children.map((card, index) => (
        <SliderItem key={index}>{card}</SliderItem>
      ))}
    </Slider>
  );
}

export const OffersSkeleton = () => (
  <OfferSlider>
    {[1, 2, 3, 4, 5].map((key) => (
      <MobileOfferProposedItemSkeleton key={key} />
    ))}
  </OfferSlider>
);

/** The plans of the held plan's family. */
export const Offers = observer(function Offers({
  onSelect,
}: {
  onSelect: (offer: OfferProposedStore) => unknown;
}) {
  // The first plan is marked only when it costs more than the held one: 20 against 15 is marked,
  // 15 against 15 is not.
  const { listOfOfferProposed, currentOfferPrice } = useStore('offerStore');
  return (
    <OfferSlider>
      {listOfOfferProposed.map((offer, index) => (
        <MobileOfferProposedItem
          key={offer.id}
          offer={offer}
          isMain={index === 0 && offer.newPrice > currentOfferPrice}
          isAlone={listOfOfferProposed.length === 1}
          onSelect={onSelect}
        />
      ))}
    </OfferSlider>
  );
});
