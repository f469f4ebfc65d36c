/*
 * Shows the plan held on the line, or a placeholder until the store's choice is loaded. The card
 * takes its label, price and contract from the offer store, and its links depend on whether it
 * runs in the web area or in the app.
 */
import { observer } from 'mobx-react-lite';

import { Headline, IconName, Link, Sticker, Text } from '@/design/editions/offerChange';
import { useIsWebArea, useResolverNavigate, useWindowDimensions } from '@/packages/kit';
import { externalUrls } from '@/packages/shared-helpers';

import { useFlags } from '../../hooks/useFlags';
import { useStore } from '../../stores';
import { t } from '../../wording.fr';
import { CrossSection, MonthlyPrice, Panel, Row, Strong, TextSkeleton } from '../layout';

const texts = 'screens.ChangeMyOfferScreen.components.my-offer';

/**
 * It follows the card's outline, a row with something at its end and a line below, so the layout
 * moves little when the card takes its place.
 */
const MobileOfferCardSkeleton = () => (
  <Panel>
    <Row end={<TextSkeleton />}>
      <TextSkeleton length={24} />
    </Row>
    <TextSkeleton length={50} />
  </Panel>
);

/**
 * The app gets one link, which opens the price modal; the web area gets two, which lead to account
 * pages of this contract.
 */
function DetailLinks({ contractId }: { contractId: string }) {
  const navigate = useResolverNavigate();
  // Both hooks have run before this early return, so their order stays the same on each render.
  if (!useIsWebArea()) {
    const showPrice = () => navigate({ name: 'ModalPriceScreen', params: { activeIndex: 0 } });
    return <Link onClick={showPrice}>{t('components.MobileOfferCard.details')}</Link>;
  }
  // Each key is also the end of a wording key: cost-details is looked up as
  // components.MobileOfferCard.cost-details. Renaming one means renaming its text.
  const pages = {
    'offer-details': externalUrls.AccountOfferDetails(contractId),
    'cost-details': externalUrls.AccountOfferPricing(contractId),
  };
  return Object.entries(pages).map(([key, path]) => (
    <Link key={key} iconName={IconName.EYE} onClick={() => navigate({ name: '', path })}>
      {t(`components.MobileOfferCard.${key}`)}
    </Link>
  ));
}

const MobileOfferCard = observer(function MobileOfferCard() {
  // The eligibility function is taken off the store and called on its own, so it must work without
  // its receiver.
  const { contractId, currentOfferLabel, currentOfferPrice, isEligibleToSolvantaTag } =
    useStore('offerStore');
  const { isSolvantaMigrationEnabled } = useFlags();
  // A mobile width makes the title plain strong text and the price smaller. A price of 0 or a
  // missing one leaves the end of the row empty.
  const { is } = useWindowDimensions();
  const title = t(`${texts}.title`);
  return (
    <Panel>
      {isSolvantaMigrationEnabled && isEligibleToSolvantaTag() && (
        <Sticker small>{t(`${texts}.solvanta`)}</Sticker>
      )}
      <Row end={!!currentOfferPrice && <MonthlyPrice amount={currentOfferPrice} level={is.mobile ? 5 : 3} />}>
        {is.mobile ? <Strong level="ONE">{title}</Strong> : <Headline level={3}>{title}</Headline>}
        <Text>{currentOfferLabel}</Text>
      </Row>
      <DetailLinks contractId={contractId} />
    </Panel>
  );
});

/** The plan that the line holds. */
export const MyOffer = observer(function MyOffer() {
  // The card is mounted only once the choice is loaded, so it needs no loading state of its own.
  const { choice } = useStore('offerStore');
  return (
    <CrossSection color="TERTIARY">
      {choice.isLoaded ? <MobileOfferCard /> : <MobileOfferCardSkeleton />}
    </CrossSection>
  );
});
