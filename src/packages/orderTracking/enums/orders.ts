import { members } from '@/design/members';

export const ActeurCreateur = members(
  'BO_MEDIATION_PFS',
  'PERSONNE',
  'CDV_BD',
  'TLV',
  'CDC',
  'CDV',
  'BO_PART',
);

export const OrderStepStatus = {
  CANCELLED: 'ANNULE',
  CURRENT: 'COURANT',
  TO_COME: 'A_VENIR',
  DONE: 'TERMINE',
} as const;

export const OrderStep = {
  PAYMENT: 'PAIEMENT',
  VALIDATION: 'VALIDATION',
  FINALIZING: 'FINALISATION',
} as const;

export const CancelReason = {
  CLIENT: 'ANNULATION_CLIENT',
  PAYMENT: 'ANNULATION_PAIEMENT',
  TECHNICAL: 'ANNULATION_TECHNIQUE',
  ACCOUNTING_KO: 'ENCAISSEMENT_KO',
  PAYMENT_EXPIRATION: 'EXPIRATION_PAIEMENT',
  FRAUD_KO: 'KO_FRAUDE',
  REFUSAL_PAYMENT: 'REFUS_PAIEMENT',
} as const;

/** Derived from the steps, never received. */
export const OrderStatus = members('PENDING', 'CANCELED', 'TO_BE_PAID', 'TERMINATED');
export type OrderStatus = keyof typeof OrderStatus;

export const OrderVersion = members('V2', 'V3');

export const OrderActions = {
  PAY_ORDER: 'payerCommande',
  BOOK_APPOINTMENT: 'reservationRendezVous',
  CHECK_APPOINTMENT: 'consulterRendezVous',
} as const;

export const BoxEligibilityStatus = members('OK', 'KO');

export const AppointmentMethod = members('BOOK', 'MODIFY');
export type AppointmentMethod = keyof typeof AppointmentMethod;

/** The back office's own status of an order, which advisers search by. */
export const CommandStatus = {
  ...members(
    'ADRESSE_KO',
    'ANNULATION_ENCOURS',
    'ANNULE',
    'ANNULE_REMETTRE_EN_STOCK',
    'ATTENTE_FINALISATION',
    'ATTENTE_PAIEMENT',
    'CONTROLES',
    'CONTROLES_OK',
    'ENCAISSE',
    'ENCAISSEMENT_ENCOURS',
    'ENQUETE_CONTENTIEUX',
    'ENQUETE_ENCOURS',
    'EXPEDITION_ENCOURS',
    'FINALISE',
    'INIT_COMMANDE',
    'PAIEMENT_VALIDE',
  ),
  RE_EXPEDITION: 'RE-EXPEDITION',
} as const;

export const SearchType = members('COMMANDS', 'ADDRESS_KO');
export type SearchType = keyof typeof SearchType;
