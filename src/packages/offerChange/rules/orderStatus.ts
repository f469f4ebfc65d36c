import type { CommercialOrder } from '../documents/types';

const cancelled = ['ANNULATION_ENCOURS', 'ANNULE', 'ANNULE_REMETTRE_EN_STOCK'];

/** An order that can't be cancelled any more may also have gone too far for that. */
export const isCancelled = ({ status }: CommercialOrder): boolean => cancelled.includes(status ?? '');

export const isUnderWay = (order: CommercialOrder): boolean =>
  order.status !== 'FINALISE' && !isCancelled(order);
