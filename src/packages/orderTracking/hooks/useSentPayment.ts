import { useEffect } from 'react';

import { isAwaited } from '../documents/gateway';
import type { OrderDetails } from '../models/OrderDetails';
import { useSentPayments } from '../platform';
import type { SentPayments } from '../platform';
import { useStore } from '../stores';

/** Once an order that was read shows its payment, there is nothing to ask any more. */
export const endBooked = (sentPayments: SentPayments, { id, isSettled }: OrderDetails) =>
  sentPayments.end(({ orderId }) => orderId === id && isSettled);

/** The card forms that were sent for an order, also by an earlier run, and that may still be booked. */
function useSentForms(order: { id: string }) {
  const { personId } = useStore('ordersStore');
  return useSentPayments().which((form) => form.personId === personId && form.orderId === order.id);
}

/** Whether the provider has accepted the payment of an order, whatever that shows by now. For an observer. */
export const useIsPaymentAccepted = (order: { id: string }): boolean =>
  useSentForms(order).some((form) => form.isAccepted);

/** Whether a payment of the order was sent that doesn't show in it yet. It may be from an earlier run. For an observer. */
export function useSentPayment(order: OrderDetails) {
  const { isDue, isSettled, payment } = order;
  const { sending } = payment;
  const sentPayments = useSentPayments();
  useEffect(() => endBooked(sentPayments, order), [isSettled, order, sentPayments]);

  const forms = useSentForms(order);
  return {
    /** The provider has accepted it. */
    isAwaited: isDue && (isAwaited(sending) || forms.some((form) => form.isAccepted)),
    mayStand: isDue && !sending.isBusy && (forms.length > 0 || sending.mayStand),
  };
}
