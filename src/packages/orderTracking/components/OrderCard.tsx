/*
 * Shows an order as a card that opens it, with its status, label, reference and plans, and its
 * delivery period while it is pending. The status combines what the order says with what the
 * customer has just done, looked up in the orders store. The delivery period asks for the order's
 * detail itself and holds its place with a skeleton meanwhile.
 */
import { observer } from 'mobx-react-lite';

import { Box, BoxContent, Tag, TagList, TagVariant, Text } from '@/design/editions/orderTracking';
import { useOauth } from '@/packages/kit';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import { isAwaited } from '../documents/gateway';
import { OrderStatus } from '../enums';
import { formatDate } from '../formats';
import { useFreshVisit } from '../hooks/useFreshVisit';
import { useOrderNavigation } from '../hooks/useOrderNavigation';
import { useIsPaymentAccepted } from '../hooks/useSentPayment';
import type { Order } from '../models/Order';
import { getDeliveryPeriod } from '../rules/offers';
import { getOrderLabels, productsOf } from '../rules/order';
import { useStore } from '../stores';
import { t, textsAt } from '../wording.fr';
import { Heading, Hint, Stack } from './pieces';

const text = textsAt('screens.orders');

/**
 * The Record type requires a variant for each status, so a new one doesn't compile until it is
 * added here.
 */
const variants: Record<OrderStatus, TagVariant> = {
  PENDING: TagVariant.INFO,
  TO_BE_PAID: TagVariant.WARNING,
  TERMINATED: TagVariant.SUCCESS,
  CANCELED: TagVariant.ERROR,
};

/** What was just accepted counts, though the order may not show it yet: nobody is told to pay what they have paid. */
function useStatus(order: Order): OrderStatus {
  const details = useStore('ordersStore').findOrder({ orderId: order.id });
  const isAccepted = useIsPaymentAccepted(order);
  // Cancellation is tested before payment, so an order with both awaited shows as canceled.
  if (details && isAwaited(details.cancellation)) return OrderStatus.CANCELED;
  if (details && isAwaited(details.payment.sending)) return OrderStatus.PENDING;
  // An accepted payment only moves TO_BE_PAID to PENDING; a TERMINATED order stays TERMINATED.
  return isAccepted && order.status === OrderStatus.TO_BE_PAID ? OrderStatus.PENDING : order.status;
}

export const OrderSummary = observer(function OrderSummary({ order }: { order: Order }) {
  const status = useStatus(order);
  return (
    <>
      <TagList>
        <Tag small variant={variants[status]}>
          {t(`data.stores.OrdersStore.orderStatusLabel.${status}`)}
        </Tag>
      </TagList>
      <Heading>{order.label}</Heading>
      <Hint>{text('reference', { id: order.id, date: formatDate(order.registryDate) })}</Hint>
    </>
  );
});

/** When it comes, which only the order's detail tells. */
const DeliveryPeriod = observer(function DeliveryPeriod({ order }: { order: Order }) {
  const { isCDC: isCdc } = useOauth().user;
  const details = useStore('ordersStore').findOrder({ orderId: order.id });
  // Shared by the visit and by the healing, which is switched on only when the detail has failed.
  const read = () => details?.fetchDetails({ isCdc });
  useFreshVisit(read);
  useHealing(!!details?.detail.hasFailed, read);

  const { estimatedDateEarlier, estimatedDateLater } = details?.deliveryDates ?? {};
  const period = getDeliveryPeriod(estimatedDateEarlier, estimatedDateLater);
  if (period) return <Text>{text('delivery', { period })}</Text>;
  // True only while the detail has neither a value nor a failure. An order that was read but has
  // no period, or whose read failed, therefore shows nothing instead of an endless skeleton.
  const isDue = !!details && !details.detail.value && !details.detail.hasFailed;
  // Most orders under way have one, and the cards below would move.
  return (
    isDue &&
    text('delivery', { period: 'Entre le 00 xxx. 0000 et le 00 xxx. 0000' })
      .split('\n')
      .map((line) => (
        <Text key={line} skeleton>
          {line}
        </Text>
      ))
  );
});

export const OrderCard = observer(function OrderCard({ order }: { order: Order }) {
  const { toOrder } = useOrderNavigation();
  // The first product's label is used only when the order has no labels of its own; with neither,
  // the line is left out.
  const plans = getOrderLabels(order.order) || productsOf(order.order.parcours)[0]?.libelle;
  // The delivery period depends on the order's own status, not on the adjusted one in the tag.
  return (
    <Box role="link" onClick={() => toOrder(order.id)}>
      <BoxContent>
        <Stack dense>
          <OrderSummary order={order} />
          {!!plans && <Text>{plans}</Text>}
          {order.status === OrderStatus.PENDING && <DeliveryPeriod order={order} />}
        </Stack>
      </BoxContent>
    </Box>
  );
});
