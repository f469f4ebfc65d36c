import { AnswerError } from '@/core/gateway/ask';
import { useOauth, useResolverParams } from '@/packages/kit';

import { isAt } from '../documents/gateway';
import type { OrderDetails } from '../models/OrderDetails';
import type { OrderKey } from '../models/OrdersStore';
import { useStore } from '../stores';
import { useFreshVisit } from './useFreshVisit';

export interface OrderParams extends OrderKey {
  /** Whose order an adviser looks at. */
  personId?: string;
}

/** What other back ends say about an order. Each is shown by few screens, and the others don't miss it. */
const sideFields = [
  'apresVente',
  'consulterDemandeLogistique',
  'consulterEligibiliteFixe',
  'consulterPortabilite',
  'consulterRendezVous',
  'documents',
  'evenementsFacturables',
] as const;

export interface OrderReading {
  withCredit?: boolean;
  /** Those of which the screen has no notice of its own. */
  shows?: (typeof sideFields)[number][];
}

/** No screen shows these; a picture has a symbol to stand for it, and the credit a notice of its own. */
const neverSeen = ['infosProduit', 'historiqueEvenements', 'compensationPromotion', 'consulterCredit'];

/** Whether an order lacks something that its screen shows. */
function isMissed({ hasFailed, error }: OrderDetails['detail'], shows: OrderReading['shows'] = []): boolean {
  const unseen = [...neverSeen, ...sideFields.filter((field) => !shows.includes(field))];
  const errors = error instanceof AnswerError ? error.errors : [];
  return hasFailed && (errors.length === 0 || errors.some((one) => !isAt(one, unseen)));
}

/** The order that the route names, read again at each visit while what is known stays on view. For observers. */
export function useFetchOrderDetails({ withCredit = false, shows }: OrderReading = {}) {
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
    isError: model ? isMissed(model.detail, shows) : list.hasFailed || list.isLoaded,
    retry: read,
  };
}

/** The offer that the route names, with its order. */
export function useOfferData(reading: OrderReading) {
  const { order, isError, retry } = useFetchOrderDetails(reading);
  const offerId = useResolverParams<OrderParams>()?.offerId;
  const offer = order?.getOfferById(offerId);
  return {
    data: order && offer ? { order, offer } : undefined,
    isError: isError || (!offer && (!!order?.detail.isLoaded || !!order?.detail.hasFailed)),
    retry,
  };
}
