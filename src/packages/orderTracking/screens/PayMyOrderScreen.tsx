import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { sendingButton } from '@/components/sendings/sendingButton';
import { SendingNotice } from '@/components/sendings/SendingNotice';
import { useSendAgain } from '@/components/sendings/useSendAgain';
import { format } from '@/core/utils/money';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { AlertState, IconName, InfoBlockStatus, Text } from '@/design/editions/orderTracking';
import { useResolverParams, useVisit } from '@/packages/kit';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import { Choices } from '../components/Choices';
import { OrderFrame } from '../components/frames';
import { Action, Block, Entry, Hint, Message, Notice } from '../components/pieces';
import { Amount } from '../components/PriceLines';
import { isAwaited } from '../documents/gateway';
import { useContractDocuments } from '../hooks/useDownload';
import { useOrderNavigation } from '../hooks/useOrderNavigation';
import { usePageTag } from '../hooks/usePageTag';
import { usePaymentApi } from '../hooks/usePaymentApi';
import { useSentPayment } from '../hooks/useSentPayment';
import type { OrderDetails } from '../models/OrderDetails';
import type { OrderPayment } from '../models/OrderPayment';
import { ProviderRefusal } from '../rules/providerReturn';
import { textsAt } from '../wording.fr';
import { Credit } from './PaymentDetailScreen';

const text = textsAt('screens.pay');

function LastAttempt() {
  const { status, code = '' } = useResolverParams() ?? {};
  if (!status) return null;
  const isCancelled = status === 'ANNULE';
  const key = isCancelled ? 'cancelled' : 'refused';
  return (
    <Notice
      alert={isCancelled ? AlertState.WARNING : AlertState.ERROR}
      title={text(`${key}.title`)}
      description={text(`${key}.text`, { code })}
    />
  );
}

const hasNoForm = ({ hasFailed, isUnanswered, error }: OrderPayment['sending']) =>
  hasFailed && !isUnanswered && !(error instanceof ProviderRefusal);

interface PaymentMethodsProps {
  order: OrderDetails;
  /** What may have been paid already. */
  sent: ReturnType<typeof useSentPayment>;
}

/** Whoever may have paid is warned until they try again, however often they come back. */
const PaymentEnding = observer(function PaymentEnding({ order, sent }: PaymentMethodsProps) {
  const { sending } = order.payment;
  if (!order.shouldBePayed)
    return <SendingNotice sending={sending} refused={{ title: text('finish-error') }} />;
  if (hasNoForm(sending))
    return (
      <SendingNotice
        sending={sending}
        refused={{ title: text('ticket.title'), description: text('ticket.text') }}
      />
    );
  if (!sent.mayStand) return null;
  const description = text('unsettled.text');
  return <Notice alert={AlertState.WARNING} title={text('unsettled.title')} description={description} />;
});

const PaymentMethods = observer(function PaymentMethods({ order, sent }: PaymentMethodsProps) {
  const { payment, shouldBePayed } = order;
  const { checkAgain, pay, sending } = usePaymentApi(order);
  const [picked, setPicked] = useState<string>();
  useVisit(() => payment.load());
  // The provider knows the amount: nobody has to wait for it here.
  useHealing(payment.initial.hasFailed, () => order.fetchInitialPayment());

  const modes = payment.modes.value ?? [];
  const mode = picked ?? (modes.includes('CB') ? 'CB' : modes[0]);
  const { amount } = payment;
  const isLoading = payment.modes.isLoading || payment.initial.isLoading;
  const payLabel = amount ? text('pay-amount', { amount: format(amount) }) : text('pay');
  const retryLabel = hasNoForm(sending) ? text('retry') : payLabel;
  const { isBusy, isChecking } = sending;
  const again = { checkAgain, isBusy, isChecking: isChecking || order.detail.isOutdated, ...sent };
  const { press, question } = useSendAgain(again, payLabel, () => void pay(mode));
  return (
    <LoadSwitch
      hasFailed={payment.modes.hasFailed}
      isLoading
      isEmpty={payment.modes.value === undefined}
      onRetry={() => payment.load()}
      errorTitle={text('modes-error')}
      skeleton={<SkeletonBoxes heights={[20, 54, 54, 52]} />}
    >
      {shouldBePayed ? (
        <>
          {amount !== undefined && <Amount look="total" label={text('amount')} amount={amount} />}
          {modes.length > 0 && (
            <Choices
              label={text('mode')}
              options={modes.map((value) => ({ value, label: text(`modes.${value}`) || value }))}
              chosen={mode}
              onChoose={setPicked}
            />
          )}
          <Hint>{text('secure')}</Hint>
        </>
      ) : (
        <Text>{text('nothing')}</Text>
      )}
      <PaymentEnding order={order} sent={sent} />
      <Action
        {...sendingButton(sending, shouldBePayed ? retryLabel : text('finish'))}
        disabled={isLoading || sending.isChecking}
        onClick={shouldBePayed ? press : () => pay(mode)}
      />
      {question}
    </LoadSwitch>
  );
});

/** Why there is nothing to pay. Without a response to the customer's payment, only the order tells that it is paid. */
function settledText({ isCanceled, payment: { amount, sending } }: OrderDetails): string {
  if (isCanceled) return text('canceled');
  if (isAwaited(sending)) return text('awaited');
  if (!sending.isUnanswered) return text('not-due');
  return text(amount ? 'paid' : 'finished');
}

const PayMyOrder = observer(function PayMyOrder({ order }: { order: OrderDetails }) {
  const { toOrder } = useOrderNavigation();
  const { download, isBusy } = useContractDocuments(order.id);
  const sent = useSentPayment(order);
  usePageTag('Paiement_commande', true, {
    parcours: 'Paiement',
    panier: { idCommande: order.id, canalVente: order.saleChannelTag },
  });

  // The frame says that it could not be read.
  if (!order.isDue && !order.isSettled) return null;
  // What the provider has accepted is waited for, also by the next run.
  if (!order.hasPendingPayment || sent.isAwaited) {
    const title = sent.isAwaited ? text('awaited') : settledText(order);
    return (
      <Block>
        <Message status={InfoBlockStatus.SUCCESS} title={title}>
          <Action onClick={() => toOrder(order.id)}>{text('to-order')}</Action>
        </Message>
      </Block>
    );
  }
  return (
    <>
      <LastAttempt />
      <Block title={text('title', { id: order.id })}>
        <Entry
          iconName={IconName.FILE_PDF}
          label={text('summary')}
          hint={text('summary-hint')}
          isBusy={isBusy}
          onClick={() => void download()}
        />
        <PaymentMethods order={order} sent={sent} />
      </Block>
      <Credit order={order} />
    </>
  );
});

export const PayMyOrderScreen = () => (
  <OrderFrame withCredit shows={['consulterEligibiliteFixe']} content={PayMyOrder} />
);
