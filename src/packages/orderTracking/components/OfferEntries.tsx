/*
 * Builds the list of what a customer can do with an offer, each entry opening a web page or
 * navigating to a screen. Flags on the offer and the order decide which entries exist, and their
 * block disappears when none is left. Installing an eSIM stands apart, because the phone number it
 * needs may first have to be read from the contract or the client.
 */
import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { StoreStatus } from '@/core/StoreStatus';
import { AlertState, IconName } from '@/design/editions/orderTracking';
import { useIsWebArea, useResolverNavigate, useVisit } from '@/packages/kit';

import { externalUrlsWithParams, getUrl } from '../externalUrls';
import { internationalizePhoneNumber } from '../formats';
import { useMsisdn } from '../hooks/useRead';
import { usePlatform } from '../platform';
import { useStores } from '../stores';
import { textsAt } from '../wording.fr';
import type { OrderOffer } from './contexts';
import { Block, Entry, Notice } from './pieces';

const text = textsAt('screens.offer.entries');

/**
 * Without a base url the path is returned alone.
 */
const inCustomerArea = (path = '') => (getUrl('ukto') ?? '') + path;

/** The way to install an eSIM. Its page needs a number: the offer's own, else its contract's, else the main one. */
const EsimEntry = observer(function EsimEntry({ order, offer }: OrderOffer) {
  const { ordersStore, clientStore } = useStores();
  const { openUrl } = usePlatform();
  const isWebArea = useIsWebArea();
  const noReference = order.contractOf(offer.offer);
  // The last argument is true when the contract's number isn't needed, or when there is no
  // contract to ask.
  const contract = useMsisdn(ordersStore.personId, noReference, !!offer.lineNumber || !noReference);
  // The main number is wanted only if there is no contract to ask, or once the contract has
  // answered with an empty value. A value still undefined is no answer yet, so it doesn't start
  // the second read.
  const needsMain = !offer.lineNumber && (!noReference || contract.entry.value === '');
  const readMain = () => clientStore.getInfos(ordersStore.personId);
  useVisit(() => needsMain && readMain(), needsMain);

  // Follows whichever source is being waited for, so that the error and its retry concern the same
  // read.
  const status = needsMain ? clientStore.storeStatus : contract.entry.status;
  // The first non-empty number wins. The needsMain test keeps a main number already in the store
  // from being used before the contract has answered.
  const msisdn =
    offer.lineNumber ||
    contract.entry.value ||
    (needsMain && internationalizePhoneNumber(clientStore.mainPhoneNumber));
  if (!msisdn && status === StoreStatus.ERROR) {
    return <ErrorNotification title={text('esim-error')} onRetry={needsMain ? readMain : contract.retry} />;
  }
  // The read is over and gave no number. Any status other than this and the error falls through to
  // the entry, shown busy until a number comes.
  if (!msisdn && status === StoreStatus.ONLINE)
    return <Notice alert={AlertState.INFO} title={text('esim-without-number')} />;

  function install(): void {
    const path = externalUrlsWithParams(getUrl('install-esim') ?? '', {
      simReference: offer.simReference,
      // Left as it is, the plus of an international number would be read as a space.
      msisdn: encodeURIComponent(msisdn || ''),
    });
    openUrl(inCustomerArea(isWebArea ? `/mon-compte${path}` : path), { title: text('install-esim') });
  }
  return <Entry iconName={IconName.ESIM} label={text('install-esim')} isBusy={!msisdn} onClick={install} />;
});

/**
 * Each name serves as both url key and wording key, so a new tutorial needs an entry in both
 * places.
 */
const tutorials = ['install-kubo', 'install-wifi-repeat', 'use-kubo', 'wifi-diagnosis'];

/** What the gateway allows for an offer, as ways to the pages and screens that do it. */
export const OfferEntries = observer(function OfferEntries({ order, offer }: OrderOffer) {
  const navigate = useResolverNavigate();
  const { openUrl } = usePlatform();
  const { callbackUrl } = offer;

  const entry = (key: string, iconName: IconName, onClick: () => void) => (
    <Entry key={key} iconName={iconName} label={text(key)} onClick={onClick} />
  );
  const page = (key: string, iconName: IconName, url = getUrl(key) ?? '') =>
    entry(key, iconName, () => openUrl(url, { title: text(key) }));
  // The name is at once the screen to resolve and the key of its label.
  const screen = (name: string, iconName: IconName) =>
    entry(name, iconName, () => navigate({ name, params: { orderId: order.id, offerId: offer.id } }));

  const canReturn =
    offer.isCancellable && offer.hasConsultAfterSalesActionsEligibilityLink && !offer.isRetractedWhenDone;
  // The SIM reference is required because the install path carries it.
  const canInstallEsim =
    offer.hasEsim && !!offer.simReference && !order.isCanceled && !offer.cancelledOrDoneInActivation;
  // Conditions that fail leave falsy items, filtered out so that the length tells whether the
  // block has content. The callback path loses its first "/mon-compte" before the base url is
  // added: "/mon-compte/x" gives the base followed by "/x".
  const actions = [
    canInstallEsim && <EsimEntry key="esim" order={order} offer={offer} />,
    offer.hasPTOInput && page('pto-input-page', IconName.ETHERNET),
    offer.portability &&
      !order.isCanceled &&
      page('portability-page', IconName.MOBILE_UP_DOWN, inCustomerArea(getUrl('portability-page'))),
    offer.canOrderNewSim && screen('ReshippingSim', IconName.SIM_CARD),
    canReturn && screen('Exchange', IconName.EXCLAMATION_REDO),
    offer.shouldDisplayReturn && screen('OfferReturn', IconName.PARCEL),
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
