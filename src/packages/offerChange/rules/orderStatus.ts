import { members } from '@/design/members';

import type { CommercialOrder } from '../documents/types';

/** Each has a text under its name. */
export const CommercialOrderStatus = members(
  'ADRESSE_KO',
  'ANNULATION_ENCOURS',
  'ANNULE',
  'ANNULE_REMETTRE_EN_STOCK',
  'ATTENTE_FINALISATION',
  'ATTENTE_PAIEMENT',
  'CONTROLES',
  'CONTROLES_OK',
  'ENCAISSE',
  'ENQUETE_CONTENTIEUX',
  'ENQUETE_ENCOURS',
  'EXPEDITION_ENCOURS',
  'FINALISE',
  'INIT_COMMANDE',
  'PAIEMENT_VALIDE',
  'RE-EXPEDITION',
);
export type CommercialOrderStatus = keyof typeof CommercialOrderStatus;

const { ANNULATION_ENCOURS, ANNULE, ANNULE_REMETTRE_EN_STOCK, FINALISE } = CommercialOrderStatus;
const cancelled: string[] = [ANNULATION_ENCOURS, ANNULE, ANNULE_REMETTRE_EN_STOCK];

/** An order that can't be cancelled any more may also have gone too far for that. */
export const isCancelled = ({ status }: CommercialOrder): boolean => cancelled.includes(status ?? '');

export const isUnderWay = (order: CommercialOrder): boolean =>
  order.status !== FINALISE && !isCancelled(order);
