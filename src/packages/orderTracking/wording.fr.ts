/*
 * Gathers the French texts of order tracking into one dictionary and hands out what reads and
 * updates it. The screens' texts are spread into one object, so a screen key found in two of the
 * modules keeps only the later one's texts.
 */
import type { Parameters } from '@/core/wording/t';
import { createWording } from '@/packages/kit';

import { afterSaleScreens, hooks } from './wording/afterSale.fr';
import { data } from './wording/data.fr';
import { components, orderScreens, routes } from './wording/orders.fr';
import { paymentScreens, visitScreens } from './wording/visitAndPayment.fr';

export const { t, updateI18n } = createWording('order-tracking', {
  data,
  routes,
  components,
  hooks,
  screens: { ...orderScreens, ...visitScreens, ...paymentScreens, ...afterSaleScreens },
});

/** The texts below one key. */
export const textsAt =
  (prefix: string) =>
  (key: string, parameters?: Parameters): string =>
    t(`${prefix}.${key}`, parameters);

export const i18nPrefix = 'data.stores.OrdersStore.OrderDetails.domainStore.OfferStore';
