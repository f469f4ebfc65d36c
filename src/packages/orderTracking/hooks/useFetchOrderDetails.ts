import { useOauth, useResolverParams } from '@/packages/kit';

import type { OrderKey } from '../models/OrdersStore';
import { useStore } from '../stores';
import { useFreshVisit } from './useFreshVisit';

export interface OrderParams extends OrderKey {
  /** Whose order an adviser looks at. */
  personId?: string;
}

/** The order that the route names, read again at each visit while what is known stays on view. For observers. */
export function useFetchOrderDetails({ withCredit = false } = {}) {
  const { user } = useOauth();
  const ordersStore = useStore('ordersStore');
  const { orderId, offerId, personId } = useResolverParams<OrderParams>() ?? {};

  async function read(): Promise<void> {
    if (!user.isClient) ordersStore.setPersonId(personId || ordersStore.personId || (user.personId ?? ''));
    const details = await ordersStore.getOrderById({ orderId, offerId });
    details?.markStale();
    await details?.fetchDetails({ withCredit, isCdc: user.isCDC });
  }
  useFreshVisit(read, orderId ?? offerId);

  const model = ordersStore.findOrder({ orderId, offerId });
  const { list } = ordersStore;
  return {
    /** Absent until its detail is known. */
    order: model?.detail.value && model,
    // An order that a settled list lacks will not come.
    isError: model ? model.detail.hasFailed : list.hasFailed || list.isLoaded,
    retry: read,
  };
}

/** The offer that the route names, with its order. */
export function useOfferData() {
  const { order, isError, retry } = useFetchOrderDetails();
  const offerId = useResolverParams<OrderParams>()?.offerId;
  const offer = order?.getOfferById(offerId);
  return {
    data: order && offer ? { order, offer } : undefined,
    isError: isError || (!offer && !!order?.detail.isLoaded),
    retry,
  };
}
