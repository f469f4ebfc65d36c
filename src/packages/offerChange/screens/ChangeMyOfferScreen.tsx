/*
 * Opens the journey with the plans proposed for a line. useOffers empties the stores, checks that
 * the line is eligible and then fetches the offers, or notes a refusal that sends the customer to
 * a route of the host. The screen follows the offer store through skeleton, list, best-plan
 * message and error page, and the retry there runs the same load again.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import type { ReactNode } from 'react';

import { useHealing } from '@/screenHelpers/screen/useHealing';
import { Screen } from '@/components/screen/Screen';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Button } from '@/design/editions/offerChange';
import { useResolverBack, useVisit } from '@/packages/kit';

import { CrossSection } from '../components/layout';
import { BestForfaitCase } from '../components/offers/BestForfaitCase';
import { ErrorPage } from '../components/offers/ErrorPage';
import { MyOffer } from '../components/offers/MyOffer';
import { Offers, OffersSkeleton } from '../components/offers/Offers';
import { ShowMoreOffers } from '../components/offers/ShowMoreOffers';
import { useChooseOffer } from '../hooks/useChooseOffer';
import { usePlatformType } from '../hooks/useFlags';
import { useJourney } from '../hooks/useJourney';
import { useScreenTag, useScreenTrace } from '../hooks/useScreenTag';
import { useStore, useStores } from '../stores';
import type { LineChanges } from '../stores/OfferStore';
import { t } from '../wording.fr';

/**
 * The marks come before the read, which could otherwise take the old data for fresh. Without
 * lineChanges nothing happens.
 */
function readAgain({ changes, read }: Partial<LineChanges> = {}) {
  changes?.forEach((changed) => changed.markStale());
  return read?.();
}

/** Starts the journey afresh. No offer is asked for before the line is known to be eligible. */
function useOffers() {
  const { offerStore, cartStore, togvaneStore, lineChanges } = useStores();
  const { personId, leaveFor } = useJourney();
  const platform = usePlatformType();
  const [isRefused, setRefused] = useState(false);

  // Three answers are told apart: true fetches the offers, false leads to the refusal, and any
  // other does neither, so a check without an answer is not taken for a no. The toggles are not
  // awaited and don't hold up the check.
  async function load() {
    offerStore.reset();
    void togvaneStore.fetchToggles(platform);
    const isEligible = await offerStore.fetchConsultEligibilityMaintenanceOffer();
    if (isEligible) return offerStore.fetchData(personId);
    // The host still thought that it may, and must say why not.
    if (isEligible === false) await readAgain(lineChanges);
    // Set after the awaited read, so the customer leaves only once the host has read the line
    // again.
    setRefused(isEligible === false);
  }

  // The cart is emptied here and not in load, so a retry leaves it alone.
  const start = useEffectEvent(() => {
    cartStore.reset();
    void load();
  });
  // Runs on opening and again for another personId.
  useLayoutEffect(() => start(), [offerStore, personId]);
  // Through a state, so that a customer who has left already is not sent anywhere.
  useVisit(() => isRefused && leaveFor('OfferScreen'), isRefused);
  useHealing(offerStore.isFetchedDataInError, load);
  // The extras heal on their own, so their failure does not empty the store and load everything
  // again.
  useHealing(offerStore.haveExtrasFailed, () => offerStore.fetchExtras(personId));
  return load;
}

export const ChangeMyOfferScreen = observer(function ChangeMyOfferScreen({
  children,
}: {
  children?: ReactNode;
}) {
  const { choice, isFetchedDataInError, listOfOfferProposed } = useStore('offerStore');
  const load = useOffers();
  const { choose, sheet } = useChooseOffer();
  const [back] = useResolverBack();
  useScreenTrace('ChangeMyOfferScreen');
  useScreenTag({ page: 'Choix_forfait' });

  // All hooks stand above this return, because React needs the same hooks on every render.
  if (isFetchedDataInError) return <ErrorPage onRetry={load} />;
  // Before the choice is loaded, an empty list only means that nothing has arrived yet.
  const isBest = choice.isLoaded && listOfOfferProposed.length === 0;
  const backButtonLabel = t('screens.ChangeMyOfferScreen.components.best-forfait.button');
  const footer = isBest && (
    <Button variant="SECONDARY" onClick={back}>
      {backButtonLabel}
    </Button>
  );
  return (
    <Screen header="none" padded={false} footer={footer}>
      <MyOffer />
      <CrossSection color="GREY_LIGHT">
        {!choice.isLoaded && <OffersSkeleton />}
        {choice.isLoaded && (isBest ? <BestForfaitCase /> : <Offers onSelect={choose} />)}
        <ShowMoreOffers onSelect={choose} />
      </CrossSection>
      {sheet}
      {children}
    </Screen>
  );
});
