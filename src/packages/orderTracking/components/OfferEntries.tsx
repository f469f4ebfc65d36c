import { observer } from 'mobx-react-lite';

import { IconName } from '@/design/editions/orderTracking';
import { useIsWebArea, useResolverNavigate, useVisit } from '@/packages/kit';

import { externalUrlsWithParams, getUrl } from '../externalUrls';
import { internationalizePhoneNumber } from '../formats';
import { useMsisdn } from '../hooks/useRead';
import { usePlatform } from '../platform';
import { useStores } from '../stores';
import { textsAt } from '../wording.fr';
import type { OrderOffer } from './contexts';
import { Block, Entry } from './pieces';

const text = textsAt('screens.offer.entries');

const inCustomerArea = (path = '') => (getUrl('ukto') ?? '') + path;

/** For the offer's own number, else for its contract's, else for the customer's main one. */
function useEsimPage({ order, offer }: OrderOffer): string | undefined {
  const { ordersStore, clientStore } = useStores();
  const isWebArea = useIsWebArea();
  const isInstallable = offer.hasEsim && !!offer.simReference && !order.isCanceled;
  const needsNumber = isInstallable && !offer.lineNumber;
  const contractNumber = useMsisdn(ordersStore.personId, order.purchases.noReference, !needsNumber);
  useVisit(() => needsNumber && clientStore.getInfos(ordersStore.personId), needsNumber);
  if (!isInstallable) return undefined;

  const msisdn =
    offer.lineNumber || contractNumber || internationalizePhoneNumber(clientStore.mainPhoneNumber);
  const path = externalUrlsWithParams(getUrl('install-esim') ?? '', {
    simReference: offer.simReference,
    msisdn,
  });
  return inCustomerArea(isWebArea ? `/mon-compte${path}` : path);
}

const tutorials = ['install-kubo', 'install-wifi-repeat', 'use-kubo', 'wifi-diagnosis'];

/** What the gateway allows for an offer, as ways to the pages and screens that do it. */
export const OfferEntries = observer(function OfferEntries({ order, offer }: OrderOffer) {
  const navigate = useResolverNavigate();
  const { openUrl } = usePlatform();
  const esimPage = useEsimPage({ order, offer });
  const { returns, callbackUrl } = offer;

  const entry = (key: string, iconName: IconName, onClick: () => void) => (
    <Entry key={key} iconName={iconName} label={text(key)} onClick={onClick} />
  );
  const page = (key: string, iconName: IconName, url = getUrl(key) ?? '') =>
    entry(key, iconName, () => openUrl(url, { title: text(key) }));
  const screen = (name: string, iconName: IconName) =>
    entry(name, iconName, () => navigate({ name, params: { orderId: order.id, offerId: offer.id } }));

  const canReturn =
    returns.isCancellable &&
    returns.hasConsultAfterSalesActionsEligibilityLink &&
    !returns.isRetractedWhenDone;
  const actions = [
    esimPage && page('install-esim', IconName.ESIM, esimPage),
    offer.hasPTOInput && page('pto-input-page', IconName.ETHERNET),
    offer.portability &&
      !order.isCanceled &&
      page('portability-page', IconName.MOBILE_UP_DOWN, inCustomerArea(getUrl('portability-page'))),
    returns.canOrderNewSim && screen('ReshippingSim', IconName.SIM_CARD),
    canReturn && screen('Exchange', IconName.EXCLAMATION_REDO),
    returns.shouldDisplayReturn && screen('OfferReturn', IconName.PARCEL),
    callbackUrl &&
      page('callback', IconName.USER_HEADSET, inCustomerArea(callbackUrl.replace('/mon-compte', ''))),
  ].filter(Boolean);

  return (
    <>
      {actions.length > 0 && <Block title={text('title')}>{actions}</Block>}
      {offer.shouldShowTutorialKubo && (
        <Block title={text('tutorials')}>{tutorials.map((key) => page(key, IconName.LIGHTBULB_ON))}</Block>
      )}
    </>
  );
});
