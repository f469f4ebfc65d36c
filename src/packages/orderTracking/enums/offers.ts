import type { Maybe } from '@/core/types/Answered';
import { members } from '@/design/members';

export const OfferType = {
  INSURANCE: 'OFFRE_ASSURANCE',
  DELIVERY: 'OFFRE_LIVRAISON',
  OPTION: 'OFFRE_OPTION',
  SIM_OPTION: 'OFFRE_OPTION_SIM',
  PARTNER: 'OFFRE_PARTENAIRE',
  PRINCIPAL: 'OFFRE_PRINCIPALE',
  PRODUCT: 'OFFRE_PRODUIT',
  FEES: 'OFFRE_FRAIS',
  ESIM: 'OFFRE_ESIM',
} as const;

export const BuyingOfferType = {
  RENEW: 'RENOUVELLEMENT',
  ACQUISITION: 'ACQUISITION',
  BOX_ACQUISITION: 'ACQUISITION_FIXE',
  SUBSIDIZED_ACQUISITION: 'ACQUISITION_SUBVENTIONNEE',
  SERVICE_CONTINUITY: 'CONTINUITE_DE_SERVICE',
  BARE_SALE: 'VENTE_NUE',
  REPLACE_SIM: 'REPLACE_SIM',
  MIGRATION: 'MIGRATION',
  BARE_SUBSCRIPTION: 'ABONNEMENT_NU',
  OFFRE_SIM: 'OFFRE_SIM',
  ACCESSORY: 'ACCESSOIRE',
  SIM_DATA_ONLY: 'SIM_DATA_ONLY',
} as const;

export const BuyingOfferLabel = {
  BOX_ACQUISITION_MOBILE_TECHNO: 'ACQUISITION_FIXE_TECHNO_MOBILE',
  BARE_TERNIMAL: 'TERMINAL_NU',
  ACCESSORY: 'ACCESSOIRE',
} as const;

export const PriceType = { TODAY: 'AUJOURDHUI', MONTH: 'MOIS', INVOICE: 'FACTURE', OTHER: 'AUTRE' } as const;

export const PriceNature = { RENTAL_FEES: 'FRAIS_LOCATION', PRICE: 'PRIX' } as const;

export const EquipmentType = {
  ACCESSORY: 'ACCESSOIRE',
  BOX: 'BOX',
  SIMCARD: 'CARTE_SIM',
  ESIM: 'ESIM',
  TERMINAL: 'TERMINAL',
  OPTICAL_CONNECTION: 'BRANCHEMENT_OPTIQUE',
  TV_DECODER: 'DECODEUR_TV',
  MODEM: 'MODEM',
  MODEM_OPTICAL_CONNECTION: 'MODEM_BRANCHEMENT_OPTIQUE',
  MODEM_TV_DECODER: 'MODEM_DECODEUR_TV',
  OPTICAL_MODULE: 'MODULE_OPTIQUE',
  WIFI_REPEATER: 'REPETEUR_WIFI',
} as const;

export const PromotionType = {
  REFUND_OFFER: 'ODR_GENERIQUE',
  TRADE_IN_BONUS: 'BONUS_REPRISE',
  REFUND_MAKER: 'ODR_CONSTRUCTEUR',
  REFUND_PORTABILITY: 'ODR_PORTABILITE',
  DISCOUNT_ON_INVOICE: 'REMISE_SUR_FACTURE',
  SUBVENTION: 'SUBVENTION',
  PROMO_CODE: 'CODE_PROMO',
  PRODUCT_PROMO: 'PROMOTION_PRODUIT',
} as const;

export const EsimStatus = { CANCELED: 'ANNULE' } as const;

export const OfferStepName = {
  ...members('VALIDATION', 'PREPARATION', 'PRISE_DE_RENDEZ_VOUS', 'ACTIVATION', 'EXPEDITION'),
  PORTABILITY: 'PORTABILITE',
  UNKNOWN: 'unknown',
} as const;

export const OfferStepStatus = {
  A_VENIR: 'A_VENIR',
  EN_COURS: 'COURANT',
  ANNULE: 'ANNULE',
  TERMINE: 'TERMINE',
} as const;

export const DeliveryMode = members('CHRONOPOST', 'COLISSIMO', 'LA_POSTE', 'REL_COLIS');

export const PortabilityStatus = members(
  'ANNULATION_CLIENT_OK',
  'DDE_ELIGIBILITE_EN_COURS',
  'ELIGIBILITE_OK_PROV',
  'ELIGIBILITE_DEFINITIVE',
  'PORTABILITE_EN_COURS',
  'PORTABILITE_PRISE_EN_COMPTE',
  'PORTABILITE_FINALISEE',
  'ELIGIBILITE_KO',
  'PORTABILITE_EXPIREE',
  'PERTE_ELIGIBILITE',
);

export const isOneOf = (value: Maybe<string>, values: string | readonly string[] = []): boolean =>
  !!value && [values].flat().includes(value);

const isValueOf = (enumeration: Record<string, string>) => (value: Maybe<string>) =>
  isOneOf(value, Object.values(enumeration));

export const isPromotionType = isValueOf(PromotionType);
export const isOfferType = isValueOf(OfferType);
export const isDeliveryMode = isValueOf(DeliveryMode);
