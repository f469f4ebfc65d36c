import { useEffect } from 'react';

import { isAwaited } from '../documents/gateway';
import type { OrderDetails } from '../models/OrderDetails';
import { sentFormsOf } from '../models/OrderPayment';

/** Whether the provider has accepted the payment of an order, whatever that shows by now. For an observer. */
export const useIsPaymentAccepted = (order: { id: string }): boolean =>
  sentFormsOf(order).some((form) => form.isAccepted);

/** Whether a payment of the order was sent that doesn't show in it yet. It may be from an earlier run. For an observer. */
export function useSentPayment({ id, isDue, isSettled, payment }: OrderDetails) {
  const { sending } = payment;
  useEffect(() => payment.endBooked(), [isSettled, payment]);

  const forms = sentFormsOf({ id });
  return {
    /** The provider has accepted it. */
    isAwaited: isDue && (isAwaited(sending) || forms.some((form) => form.isAccepted)),
    mayStand: isDue && !sending.isBusy && (forms.length > 0 || sending.mayStand),
  };
}
