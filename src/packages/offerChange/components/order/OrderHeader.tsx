/*
 * Shows the top of an order's page in two forms: one with date, status and plan, and one for when
 * the plan can't be told, which gives a phone link instead. Both observe orderDetailsStore, so
 * they redraw when it changes, and both may end with the same cancel button. That button asks for
 * confirmation in a sheet, has the store send the cancellation, reports the outcome in a toast and
 * leaves the page once the order counts as cancelled.
 */
import { observer } from 'mobx-react-lite';
import { use, useState } from 'react';

import { sendingButton } from '@/components/sendings/sendingButton';
import { getConfigParameter } from '@/core/config/appConfig';
import type { SendingEnd } from '@/core/gateway/judge';
import { wentThrough } from '@/core/gateway/wentThrough';
import type { Maybe } from '@/core/types/Answered';
import { isAndroid } from '@/core/utils/device';
import {
  Button,
  IconName,
  Link,
  Modal,
  Tag,
  Text,
  Title,
  ToasterContext,
} from '@/design/editions/offerChange';
import { useIsThere, useIsWebArea } from '@/packages/kit';
import { formatDate, openExternalUrls } from '@/packages/shared-helpers';

import { useJourney } from '../../hooks/useJourney';
import { isUnderWay } from '../../rules/orderStatus';
import { useStore, useStores } from '../../stores';
import { t } from '../../wording.fr';
import { Centered, Row, SheetBody, Stack, Strong } from '../layout';

const texts = 'screens.OrderDetailsScreen';
const cancelTexts = `${texts}.ctas.cancel_order`;
/**
 * Maps the outcome of a sending to the last part of its wording key. There is no entry for
 * 'ignored', because cancel returns on that outcome before it reads the table.
 */
const endings = { accepted: 'success', refused: 'error', unanswered: 'unanswered' };
const toastDuration = 10_000;

/** After a failure the order stays on view, to be cancelled again. */
const CancelButton = observer(function CancelButton() {
  const { orderDetailsStore, onComplete, lineChanges, hostToaster } = useStores();
  const isThere = useIsThere();
  const toaster = use(ToasterContext);
  const isWebArea = useIsWebArea();
  const { leaveFor } = useJourney();
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  const { cancellation } = orderDetailsStore;

  // Takes one confirmed cancellation to its end. With the outcome 'refused', endings gives
  // 'error', so the toast is an ERROR titled by
  // screens.OrderDetailsScreen.ctas.cancel_order.states.error; 'unanswered' gives a WARNING
  // instead.
  async function cancel() {
    // The sheet goes before the request does, so its confirm button isn't left on view while the
    // cancellation runs.
    close();
    // Gives the store a title for whichever end it reports, from the same table as the toast
    // below, so both use the same words.
    const news = (end: SendingEnd<void>) => ({ title: t(`${cancelTexts}.states.${endings[end.outcome]}`) });
    const result = await orderDetailsStore.cancelOrder({ isThere, news, lineChanges });
    if (result.outcome === 'ignored') return;
    if (result.outcome !== 'accepted') {
      const isRefused = result.outcome === 'refused';
      toaster.show({
        alert: isRefused ? 'ERROR' : 'WARNING',
        title: t(`${cancelTexts}.states.${endings[result.outcome]}`),
        iconName: isRefused ? IconName.TIMES_CIRCLE : IconName.EXCLAMATION_CIRCLE,
        duration: toastDuration,
        closable: toaster.hide,
      });
    }
    // A refused or unanswered sending doesn't return above: it gets here too, after its toast.
    // What counts from now on is what wentThrough makes of the result and of the store's
    // isCancelled, which is read through a function so that its value is current when asked for.
    const isCancelled = await wentThrough(cancellation, result, () => orderDetailsStore.isCancelled);
    // Checked after the awaits, since the customer may have left the page meanwhile; moving them
    // to another screen would then be wrong.
    if (!isCancelled || !isThere()) return;
    const title = t(`${cancelTexts}.states.success`);
    // In the web area the page's own toaster tells of the success. Elsewhere the host's does, and
    // onComplete, if there is one, is called after the move to the offer page.
    (isWebArea ? toaster : hostToaster).show({
      alert: 'SUCCESS',
      title,
      iconName: IconName.CHECK_CIRCLE,
      duration: toastDuration,
    });
    leaveFor('OfferScreen');
    if (!isWebArea) onComplete?.();
  }

  const question = t(`${cancelTexts}.states.confirm.title`);
  return (
    <>
      <Button
        variant="SECONDARY"
        {...sendingButton(cancellation, t(`${cancelTexts}.title`))}
        pressWhileLoading={false}
        onClick={() => setAsking(true)}
      />
      <Modal active={isAsking} closeIcon title={question} onClose={close}>
        <SheetBody>
          <Title level="TWO" typo="has-text-centered">
            {question}
          </Title>
          <Centered>{t(`${cancelTexts}.states.confirm.content`)}</Centered>
          <Button onClick={() => void cancel()}>{t(`${cancelTexts}.confirm`)}</Button>
          <Button variant="SECONDARY" onClick={close}>
            {t(`${cancelTexts}.keep`)}
          </Button>
        </SheetBody>
      </Modal>
    </>
  );
});

/**
 * Renders nothing when the wording for the status is empty, so a caller can pass a status without
 * checking it first.
 */
function StatusTag({ status }: { status: Maybe<string> }) {
  const isWebArea = useIsWebArea();
  const label = t(`${texts}.main.status.${status}`);
  return (
    !!label && (
      <Tag small={!isWebArea} variant="SECONDARY">
        {label}
      </Tag>
    )
  );
}

export const OrderHeader = observer(function OrderHeader() {
  const store = useStore('orderDetailsStore');
  const { currentOrderStatus, mainOffer, mainOfferDescription, isCancelableOrder } = store;
  // The order may be missing, and then the date line is left out while the rest of the header
  // still shows.
  const createdAt = store.currentOrder?.createdAt;
  return (
    <>
      <Row end={<StatusTag status={currentOrderStatus} />}>
        {!!createdAt && <Text>{t(`${texts}.main.ordered_at`, { date: formatDate(createdAt) })}</Text>}
      </Row>
      <Stack>
        <Title level="TWO">{t(`${texts}.offer.title`)}</Title>
        <Strong level="ONE">{mainOffer?.label}</Strong>
        {!!mainOfferDescription && <Text>{mainOfferDescription}</Text>}
      </Stack>
      {isCancelableOrder && <CancelButton />}
    </>
  );
});

/** For an order whose products are not known, or that is not known at all. */
export const OrderNotXeltoHeader = observer(function OrderNotXeltoHeader() {
  const { currentOrder, currentOrderStatus, hasFailed, isCancelableOrder } = useStore('orderDetailsStore');
  // One that was cancelled or is done isn't called registered.
  const status = !currentOrder || isUnderWay(currentOrder) ? 'INIT_COMMANDE' : currentOrderStatus;
  const number = getConfigParameter('customer_service_number') ?? '';
  const call = () => void openExternalUrls(`${isAndroid ? 'tel:' : 'tel://'}${number}`);
  return (
    <>
      <Stack>
        <Row end={<StatusTag status={status} />}>
          <Title level="TWO">{t(`${texts}.xeltoOffer.title`)}</Title>
        </Row>
        <Text>
          {t(`${texts}.xeltoOffer.xelto-description`)}
          <Link inline onClick={call}>
            {t(`${texts}.xeltoOffer.phone`, { number })}
          </Link>
        </Text>
      </Stack>
      {/* Whether it can be cancelled is known from the order itself, whatever else failed. */}
      {hasFailed && isCancelableOrder && <CancelButton />}
    </>
  );
});
