/*
 * Presents a whole order: summary, payment still due, address checks, line activations, offers,
 * billing, refunds, documents and the way to cancel. OrderFrame supplies the order, and the parts
 * read from it directly, so they follow the store as observers. Paying, cancelling and opening an
 * offer or the payment detail happen on other screens, reached with the order id. Blocks with
 * nothing to show are mostly left out.
 */
import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { sendingButton } from '@/components/sendings/sendingButton';
import { format } from '@/core/utils/money';
import { IconName, Text } from '@/design/editions/orderTracking';
import { useOauth, useResolverNavigate } from '@/packages/kit';

import { AddressCheck } from '../components/AddressCheck';
import { OrderFrame } from '../components/frames';
import { LineActivation } from '../components/LineActivation';
import { OrderSummary } from '../components/OrderCard';
import { Action, Block, Entry, Fact, Hint, Stack } from '../components/pieces';
import { Refunds } from '../components/Refunds';
import { withoutErrors } from '../documents/gateway';
import { getDownloadLink } from '../documents/orders';
import { PromotionType } from '../enums';
import { addressLines, formatDate } from '../formats';
import { useDownload } from '../hooks/useDownload';
import { useSentPayment } from '../hooks/useSentPayment';
import type { OfferStore } from '../models/OfferStore';
import type { OrderDetails } from '../models/OrderDetails';
import type { OrderDocument } from '../types';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.order');

/**
 * The box test comes first, so an offer flagged as both gets the box icon; one with neither flag
 * counts as mobile.
 */
function iconOf({ isBox, isAccessories }: OfferStore): IconName {
  if (isBox) return IconName.BOX;
  return isAccessories ? IconName.ACCESSORIES : IconName.MOBILE;
}

/**
 * Takes the first active step; an offer without one gets an empty hint.
 */
function stateOf({ steps }: OfferStore): string {
  const current = steps.find(({ active }) => active);
  return current ? text('current-step', { step: current.title }) : '';
}

const DocumentEntry = observer(function DocumentEntry({ idDocument, typeDocument }: OrderDocument) {
  // The link is asked for inside the function handed to useDownload, not while rendering. The
  // answer passes through withoutErrors before its data is read, and a missing link comes out as
  // undefined.
  const { download, isBusy } = useDownload(async () => {
    const data = withoutErrors(await getDownloadLink({ documentId: idDocument ?? '' }));
    return data.recupererLienTelechargementUniversel?.downloadLink;
  });
  // A document type without wording gets the general label.
  const label = text(`document.${typeDocument}`) || text('document.other');
  return <Entry iconName={IconName.FILE_PDF} label={label} isBusy={isBusy} onClick={() => void download()} />;
});

const Billing = observer(function Billing({ order }: { order: OrderDetails }) {
  const navigate = useResolverNavigate();
  // Undefined means that the price is unknown and hides the amount; a price of 0 is known and is
  // shown.
  const { finalPrice } = order;
  // Both addresses are reduced to text first, so that one without any lines drops its row below.
  const address = addressLines(order.billingAddress);
  const installation = addressLines(order.installationAddress);
  return (
    <Block title={text('billing')}>
      <Entry
        iconName={IconName.FILE_EURO}
        label={text('payment-detail')}
        hint={finalPrice === undefined ? undefined : text('amount', { amount: format(finalPrice) })}
        onClick={() => navigate({ name: 'PaymentDetail', params: { orderId: order.id } })}
      />
      {!!address && <Fact iconName={IconName.USER} title={text('billing-address')} content={address} />}
      {!!installation && (
        <Fact iconName={IconName.HOME} title={text('installation-address')} content={installation} />
      )}
      {!!order.email && <Fact iconName={IconName.ENVELOPE} title={text('email')} content={order.email} />}
    </Block>
  );
});

function textOfDebt({ deadlineForPayment }: OrderDetails): string {
  // Without a deadline there is no date to format, and the text then asks for the payment without
  // naming a day.
  const date = formatDate(deadlineForPayment?.toJSON());
  return date ? text('pay-before', { date }) : text('pay-needed');
}

/** What is left to do for the payment. Nobody is asked to pay what the provider has accepted, also in an earlier run. */
const Debt = observer(function Debt({ order, onPay }: { order: OrderDetails; onPay: () => void }) {
  // Must run before the returns below, since hooks may not depend on a condition.
  const { isAwaited } = useSentPayment(order);
  // Both conditions are needed: an order that is due but not cancellable asks for nothing.
  if (!order.isDue || !order.isCancellable) return null;
  // Stands ahead of the button, so that a payment already awaited cannot be started again from
  // here.
  if (isAwaited) return <Text>{text('pay-awaited')}</Text>;
  return (
    <>
      <Text>{textOfDebt(order)}</Text>
      <Action {...sendingButton(order.payment.sending, text('pay'))} onClick={onPay} />
    </>
  );
});

const OrderDetail = observer(function OrderDetail({ order }: { order: OrderDetails }) {
  const navigate = useResolverNavigate();
  // Advisers also see the sale channel under the summary; customers do not.
  const { isCDCorCDV: isAdviser } = useOauth().user;
  // Returns a handler instead of navigating, so calling it during rendering is harmless. Targets
  // that concern the whole order leave offerId undefined.
  const open = (name: string, offerId?: string) => () =>
    navigate({ name, params: { orderId: order.id, offerId } });

  // The offers are gone through separately for each kind of block, which puts every address check
  // before the first line activation and both before the list of offers. With two offers the order
  // is check, check, activation, activation. The cancel button depends on hasCancelOrderAction,
  // which the cancel screen tests again.
  return (
    <>
      <Block>
        <Stack dense>
          <OrderSummary order={order} />
          {isAdviser && <Hint>{order.saleChannel}</Hint>}
        </Stack>
        <Debt order={order} onPay={open('PayOrder')} />
      </Block>
      {order.boxOffer?.isBoxEligibilityOnError && (
        <ErrorNotification title={text('eligibility-error')} onRetry={() => order.refresh()} />
      )}
      {order.offers.map((offer) => (
        <AddressCheck key={offer.id} order={order} offer={offer} />
      ))}
      {order.offers.map((offer) => (
        <LineActivation key={offer.id} order={order} offer={offer} />
      ))}
      {order.offers.length > 0 && (
        <Block title={text('offers')}>
          {order.offers.map((offer) => (
            <Entry
              key={offer.id}
              iconName={iconOf(offer)}
              label={offer.title}
              hint={stateOf(offer)}
              onClick={open('OfferDetail', offer.id)}
            />
          ))}
        </Block>
      )}
      <Billing order={order} />
      <Refunds {...order.getOdrAndRecovery(PromotionType.REFUND_OFFER)} />
      {order.documents.length > 0 && (
        <Block title={text('documents')}>
          {order.documents.map((document) => (
            <DocumentEntry key={document.idDocument} {...document} />
          ))}
        </Block>
      )}
      {order.hasCancelOrderAction && (
        <Action
          outlined
          {...sendingButton(order.cancellation, text('cancel'))}
          onClick={open('CancelOrder')}
        />
      )}
    </>
  );
});

/**
 * The frame is told which parts to show; the documents listed at the end of the page are named
 * among them.
 */
export const OrderDetailScreen = () => (
  <OrderFrame page="Details_commande" shows={['apresVente', 'documents']} content={OrderDetail} />
);
