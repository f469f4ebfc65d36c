import type { Order } from '@/core/gateway/Order';

import { t } from '../wording.fr';

/**
 * The state of a button that sends an order: busy until the response, then saying that this is checked until what
 * the order changes has been read. For an observer: `<Button {...orderButton(order, t('pay'))} onClick={pay} />`.
 */
export const orderButton = ({ isBusy, isChecking }: Pick<Order, 'isBusy' | 'isChecking'>, label: string) => ({
  loading: isBusy,
  disabled: isChecking,
  children: isChecking ? t('common.checking') : label,
});
