/*
 * Gives the plan-change screen its layout with placeholder cards where the proposed plans will
 * stand. The held plan and the further offers are the real components, so they follow the store by
 * themselves.
 */
import { observer } from 'mobx-react-lite';

import { Screen } from '@/components/screen/Screen';

import { useChooseOffer } from '../../hooks/useChooseOffer';
import { CrossSection } from '../layout';
import { MyOffer } from './MyOffer';
import { OffersSkeleton } from './Offers';
import { ShowMoreOffers } from './ShowMoreOffers';

/** The first screen before its plans have come. It fetches nothing. */
export const ChangeMyOfferScreenSkeleton = observer(function ChangeMyOfferScreenSkeleton() {
  // The sheet comes back as an element and appears only because it is rendered below.
  const { choose, sheet } = useChooseOffer();
  return (
    <Screen header="none" padded={false}>
      <MyOffer />
      <CrossSection color="GREY_LIGHT">
        <OffersSkeleton />
        <ShowMoreOffers onSelect={choose} />
      </CrossSection>
      {sheet}
    </Screen>
  );
});
