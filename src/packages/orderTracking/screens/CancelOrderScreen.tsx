/*
 * Lets the customer cancel an order by giving a reason, and reports the outcome in the same place.
 * OrderFrame receives the form as its content and hands it the order, while the screen looks the
 * same order up in the store for the footer. Both sides ask isCancelled, so the footer turns from
 * keeping the order to returning to the list when the body turns to the success message. The
 * sending held by the order drives the notice and both buttons.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { sendingButton } from '@/components/sendings/sendingButton';
import { SendingNotice } from '@/components/sendings/SendingNotice';
import { AlertState, InfoBlockStatus, Text } from '@/design/editions/orderTracking';
import { useResolverParams } from '@/packages/kit';

import { Choices } from '../components/Choices';
import { OrderFrame } from '../components/frames';
import { Action, Block, Message, Notice } from '../components/pieces';
import { OrderStep, OrderStepStatus } from '../enums';
import { useFollowing } from '../hooks/useFollowing';
import { useOrderNavigation } from '../hooks/useOrderNavigation';
import type { OrderDetails } from '../models/OrderDetails';
import type { OrderKey } from '../models/OrdersStore';
import { getOrderStepStatus } from '../rules/order';
import { useStore } from '../stores';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.cancel');

/**
 * Also true for an order that is not cancellable, and false while no order is found, so that the
 * footer then still leads to the order.
 */
const isCancelled = (order?: OrderDetails) => !!order && (!order.isCancellable || order.isCanceled);

const CancelOrder = observer(function CancelOrder({ order }: { order: OrderDetails }) {
  const follow = useFollowing(order);
  const { cancellation, cancelReasons } = order;
  // A single reason is chosen beforehand; with none or several the choice stays undefined and the
  // confirm button disabled. The hooks stand above the early returns because React needs them in
  // the same order at each render.
  const [reason, setReason] = useState(cancelReasons.length === 1 ? cancelReasons[0] : undefined);
  useEffect(() => cancellation.dismiss(), [cancellation]);

  if (isCancelled(order)) {
    // What was paid a moment ago may not show yet.
    const isPaid =
      order.payment.sending.isAccepted ||
      getOrderStepStatus(order.order, OrderStep.PAYMENT) === OrderStepStatus.DONE;
    // Only a price of exactly 0 rules out the refund text: a paid order whose price is undefined
    // still gets it.
    const hasPaid = isPaid && order.finalPrice !== 0;
    return (
      <Block>
        <Message
          status={InfoBlockStatus.SUCCESS}
          title={text('done.title')}
          text={text(hasPaid ? 'done.refund' : 'done.text', { id: order.id })}
        />
      </Block>
    );
  }
  // The frame says that it could not be read.
  if (!order.areActionsKnown) return null;
  // A missing action means "too late" only once the actions are known, hence its place after the
  // check above.
  if (!order.hasCancelOrderAction) return <Notice alert={AlertState.INFO} title={text('too-late')} />;

  // A reason that has no wording is shown by its raw value.
  const options = cancelReasons.map((value) => ({ value, label: text(`reasons.${value}`) || value }));
  return (
    <Block title={text('title', { id: order.id })}>
      <Text>{text('warning')}</Text>
      <Choices label={text('question')} options={options} chosen={reason} onChoose={setReason} />
      <SendingNotice sending={cancellation} refused={{ title: text('error') }} />
      <Action
        {...sendingButton(cancellation, text('confirm'))}
        disabled={!reason || cancellation.isChecking}
        onClick={() => reason && order.cancel(reason, follow('cancellation'))}
      />
    </Block>
  );
});

/** The header has no way back, so the footer is one in every state. */
export const CancelOrderScreen = observer(function CancelOrderScreen() {
  const { toList, toOrder } = useOrderNavigation();
  const { orderId = '' } = useResolverParams<OrderKey>() ?? {};
  const order = useStore('ordersStore').findOrder({ orderId });
  const footer = isCancelled(order) ? (
    <Action onClick={toList}>{text('to-list')}</Action>
  ) : (
    <Action outlined disabled={order?.cancellation.isBusy} onClick={() => toOrder(orderId)}>
      {text('keep')}
    </Action>
  );
  return <OrderFrame page="Annulation_commande" content={CancelOrder} footer={footer} />;
});
