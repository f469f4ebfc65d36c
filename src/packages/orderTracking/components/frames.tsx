import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactNode } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';

import { useFetchOrderDetails, useOfferData } from '../hooks/useFetchOrderDetails';
import type { OrderReading } from '../hooks/useFetchOrderDetails';
import { usePageTag } from '../hooks/usePageTag';
import type { OrderDetails } from '../models/OrderDetails';
import { t } from '../wording.fr';
import { OrderOfferProvider } from './contexts';
import type { OrderOffer } from './contexts';

export const OrderDetailScreenSkeleton = () => <SkeletonBoxes heights={[120, 180, 120]} />;

interface FrameProps extends Pick<OrderReading, 'shows'> {
  /** The page of its tag, unless its content sends one of its own. */
  page?: string;
  footer?: ReactNode;
}

interface LoadedProps extends Omit<FrameProps, 'shows'> {
  isError: boolean;
  retry: () => unknown;
  /** Absent while there is nothing to show. */
  children: ReactNode;
}

function Loaded({ page, footer, isError, retry, children }: LoadedProps) {
  usePageTag(page ?? '', !!page && !!children);
  return (
    <Screen header="none" footer={footer}>
      <LoadSwitch
        hasFailed={isError}
        isLoading
        isEmpty={!children}
        onRetry={retry}
        errorTitle={t(`components.Error.${children ? 'stale-order' : 'order'}`)}
        skeleton={<OrderDetailScreenSkeleton />}
      >
        {children}
      </LoadSwitch>
    </Screen>
  );
}

interface OrderFrameProps extends FrameProps {
  withCredit?: boolean;
  content: ComponentType<{ order: OrderDetails }>;
}

/** A screen about the route's order, in all its states. */
export const OrderFrame = observer(function OrderFrame({
  withCredit,
  shows,
  content: Content,
  ...frame
}: OrderFrameProps) {
  const { order, ...state } = useFetchOrderDetails({ withCredit, shows });
  return (
    <Loaded {...frame} {...state}>
      {order && <Content key={order.id} order={order} />}
    </Loaded>
  );
});

/** A screen about the route's offer, in all its states. */
export const OfferFrame = observer(function OfferFrame({
  shows,
  content: Content,
  ...frame
}: FrameProps & { content: ComponentType<OrderOffer> }) {
  const { data, ...state } = useOfferData({ shows });
  return (
    <Loaded {...frame} {...state}>
      {data && (
        <OrderOfferProvider value={data}>
          <Content key={data.offer.id} {...data} />
        </OrderOfferProvider>
      )}
    </Loaded>
  );
});
