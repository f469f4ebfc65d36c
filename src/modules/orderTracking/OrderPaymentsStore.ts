import { SentOrders } from '@/core/gateway/SentOrders';
import type { SentPayments } from '@/packages/orderTracking';

declare module '@/core/stores' {
  interface Stores {
    orderPaymentsStore: SentPayments;
  }
}

/** The payments of orders that may stand. The package's own stores end with the application. */
export const createOrderPaymentsStore = (): SentPayments => new SentOrders();
