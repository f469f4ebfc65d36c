import { handOn } from '@/core/utils/handOn';

import { DetailedOrder } from './DetailedOrder';
import type { DetailedOrderOptions } from './DetailedOrder';

/** What was bought and its payment speak through the order: nobody needs to know which of them tells something. */
export function createOrderDetails(options: DetailedOrderOptions) {
  const order = new DetailedOrder(options);
  const withPurchases = handOn(order, order.purchases, [
    'boxPayment',
    'contractOf',
    'finalPrice',
    'fundingCredit',
    'getOdrAndRecovery',
    'getOrderByAttribut',
    'hasFTTH',
    'hasOfferType',
    'installationAddress',
    'isEuroInformation',
    'mobilePayment',
    'noReference',
    'parcoursTypes',
    'paymentMode',
    'paymentsDetails',
    'paymentsHistory',
    'principalBoxOfferId',
    'products',
    'pto',
    'totalProductsPriceFromInvoices',
  ]);
  return handOn(withPurchases, order.payment, [
    'fetchInitialPayment',
    'fetchPaymentModes',
    'noPaymentNeeded',
    'paymentInfos',
    'shouldBePayed',
  ]);
}

export type OrderDetails = ReturnType<typeof createOrderDetails>;
