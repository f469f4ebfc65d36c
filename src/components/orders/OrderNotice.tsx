import { observer } from 'mobx-react-lite';

import type { Order } from '@/core/gateway/Order';
import { Alert, StatusState } from '@/design/app';
import type { AlertProps } from '@/design/components/Alert';

import { t } from '../wording.fr';

interface Words {
  title?: string;
  description?: string;
}

/** What a feature says in place of the general title, the general description, or both. */
interface OwnWords {
  refused?: Words;
  unanswered?: Words;
}

/** What to say of an order that didn't go through, in a notice or a toast. */
export function failureWords(outcome: keyof OwnWords, own: OwnWords = {}): Words {
  const general = (name: string) => t(`common.orderFailure.${outcome}.${name}`);
  return { title: general('title'), description: general('description'), ...own[outcome] };
}

interface OrderNoticeProps extends OwnWords, Pick<AlertProps, 'iconName' | 'testId'> {
  order: Pick<Order, 'hasFailed' | 'isUnanswered'>;
}

/**
 * Says how an order ended, unless it went through. It stands beside the button that sends it (`orderButton`):
 * `<OrderNotice order={order} />`, or with `refused={{ title: t('refused') }}` where the feature knows more.
 */
export const OrderNotice = observer(function OrderNotice({
  order,
  refused,
  unanswered,
  ...look
}: OrderNoticeProps) {
  if (!order.hasFailed) return null;
  return (
    <Alert
      {...look}
      isSpoken
      status={order.isUnanswered ? StatusState.WARNING : StatusState.ERROR}
      {...failureWords(order.isUnanswered ? 'unanswered' : 'refused', { refused, unanswered })}
    />
  );
});
