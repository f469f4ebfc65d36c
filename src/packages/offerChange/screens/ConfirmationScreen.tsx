/*
 * Confirms an order and closes the journey. The screen depends on what the cart store holds as
 * ordered: with it, the new plan and its options are shown; without it, the customer goes to the
 * choice of offers. The footer button and the back key both run finish, which leaves for the host
 * and empties the stores.
 */
import { observer } from 'mobx-react-lite';

import { Screen } from '@/components/screen/Screen';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { Alert, Button, Icon, IconName, Text, Title } from '@/design/editions/offerChange';
import { useIsWebArea, useVisit, useWindowDimensions } from '@/packages/kit';
import { useBackKey } from '@/screenHelpers/screen/useBackKey';

import { NewOfferDetails } from '../components/confirmation/NewOfferDetails';
import type { NewOfferDetailsProps } from '../components/confirmation/NewOfferDetails';
import { CrossSection, Panel, Strong } from '../components/layout';
import { useJourney } from '../hooks/useJourney';
import { useScreenTag, useScreenTrace } from '../hooks/useScreenTag';
import { useStore, useStores } from '../stores';
import { t } from '../wording.fr';

const texts = 'screens.ConfirmationScreen.confirmation';
const banner = require('@/assets/offerChange/confirmationBanner.webp') as ImageSource;

/**
 * Rendered only for an offer that has a startEngagementDate, which the first text names.
 */
const ConfirmationInfo = ({ startDate }: { startDate: string }) => (
  <Alert
    display
    alert="INFO"
    description={
      <>
        <Text>{t('components.Confirmation.ConfirmationInfo.part1', { date: startDate })}</Text>
        <Text>{t('components.Confirmation.ConfirmationInfo.part2')}</Text>
      </>
    }
  />
);

const OrderId = () => (
  <Panel>
    <Strong level="ONE">{t('components.Confirmation.OrderId.thanks')}</Strong>
    <Text>{t('components.Confirmation.OrderId.tracking')}</Text>
  </Panel>
);

/** Ends the journey. The back key does the same, since the cart behind has been ordered. */
function useFinish(): () => void {
  const { offerStore, cartStore, fromPath, onComplete } = useStores();
  const { leaveFor } = useJourney();
  const isWebArea = useIsWebArea();

  // Leaving comes before the resets: if ordered were dropped first, this screen would turn blank
  // while it is still open.
  function finish() {
    // With || an empty fromPath also falls back to the default, OfferScreen in the web area and
    // HomeScreen elsewhere.
    leaveFor(fromPath || (isWebArea ? 'OfferScreen' : 'HomeScreen'));
    cartStore.reset();
    offerStore.reset();
    // Outside the web area, the host is told last, when both stores have been reset.
    if (!isWebArea) onComplete?.();
  }

  useBackKey(finish);
  return finish;
}

/**
 * Kept apart from ConfirmationScreen so that the tag and the back key are set up only when there
 * is an order, and not for a visitor who is about to be sent on.
 */
const Confirmation = ({ offer, options }: NewOfferDetailsProps) => {
  const { contractId } = useStore('cartStore');
  const { is } = useWindowDimensions();
  // A wide window outside the web area gets the plain colour without the banner.
  const hasBanner = useIsWebArea() && !is.mobile;
  const finish = useFinish();
  // The basket is read from the stores here, so they must stay filled until finish.
  useScreenTag({
    page: 'Confirmation_commande',
    acte: 'Migration_mobile',
    categorieActe: 'Business',
    etapeEcommerce: 'Confirmation_commande',
    variablesSpecifiques: contractId,
    about: 'basket',
  });
  return (
    <Screen header="none" padded={false} footer={<Button onClick={finish}>{t(`${texts}.cta.home`)}</Button>}>
      <CrossSection color={is.mobile ? 'WHITE' : 'TERTIARY'} backgroundSrc={hasBanner ? banner : undefined}>
        <Icon
          name={IconName.CHECK_CIRCLE}
          size="large"
          color={is.mobile ? 'SUCCESS' : 'WHITE'}
          align="ALIGNED_CENTER"
        />
        <Title isSpoken level="THREE" typo="has-text-centered" inverted={!is.mobile}>
          {t(`${texts}.title`)}
        </Title>
        {!!offer.startEngagementDate && <ConfirmationInfo startDate={offer.startEngagementDate} />}
      </CrossSection>
      <CrossSection color="GREY_LIGHT">
        <NewOfferDetails offer={offer} options={options} />
        <OrderId />
      </CrossSection>
    </Screen>
  );
};

/** Only an accepted order is confirmed: an address that leads here without one starts the journey. */
export const ConfirmationScreen = observer(function ConfirmationScreen() {
  const { goTo } = useJourney();
  const { ordered } = useStore('cartStore');
  useScreenTrace('ConfirmationScreen');
  // The third argument replaces this address, so that going back does not lead to a confirmation
  // without an order.
  useVisit(() => !ordered && goTo('ChangeMyOfferScreen', {}, true));
  // The null covers the moment until the navigation above takes effect.
  return ordered ? <Confirmation {...ordered} /> : null;
});
