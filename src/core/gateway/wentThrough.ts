import { when } from 'mobx';

import type { Order, OrderResult } from './Order';

/** Whether an order went through. Without a response, what is read afterwards tells. */
export async function wentThrough(
  order: Pick<Order, 'isChecking'>,
  { outcome }: Pick<OrderResult<unknown>, 'outcome'>,
  isBooked: () => boolean,
): Promise<boolean> {
  if (outcome !== 'unanswered') return outcome === 'accepted';
  await when(() => !order.isChecking);
  return isBooked();
}
