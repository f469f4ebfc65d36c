import type { Answered, Maybe } from '@/core/types/Answered';

/** Amounts are in euros, with taxes. */

/** A device that the operator hands out, such as a box. */
export type Product = Answered<{
  type: string;
  marque: string;
  modele: string;
  libelle: string;
  idProduit: string;
  genCode: string;
  photo: Answered<{ href: string }>;
}>;

/** An option that the catalogue recommends for a line. */
export type RecommendedOption = Answered<{
  label: string;
  gencode: string;
  short_description: string;
  pennant_text: string;
  price: number;
  final_price: number;
  small_image: string;
}>;

/** A phone that is recommended for a line whose own can be renewed. */
export type RecommendedTerminal = Answered<{
  gencode: string;
  nom: string;
  marque: string;
  url: string;
  image: string;
  etiquetteAnimCo: string;
  modesDeFinancement: Answered<{
    prefere: boolean;
    propositionsCommerciales: Answered<{
      montantMensualite: number;
      nbrEcheances: number;
      apportInitial: number;
    }>[];
  }>[];
  promotions: Answered<{ type: string; valeur: number }>[];
}>;

/** A partner's service that is paid for with the operator's invoice. */
export type PartnerService = Answered<{
  custom_price_presentation: Answered<{ html: string }>;
  pennant_text: string;
  price: number;
  short_description: string;
  special_mention_price: string;
  /** The id of its offer. */
  sku: string;
  small_image: string;
  type_id: string;
  name: string;
}>;

export type CommercialCharacteristic = Answered<{ libelle: string; parametre: string }>;

/** A mobile plan with the options that became a part of it. */
export type ReconstructedOffer = Answered<{
  prefixeLibelle: string;
  libelleCommercial: string;
  enveloppeDataReconstitue: string;
  presence5G: boolean;
  montantReconstitue: number;
}>;

/** Whether a line's plan can be changed and, if not, why. */
export type PackageChangeEligibility = Answered<{
  consulterEligibiliteMaintenanceOffres: Answered<{
    eligible: boolean;
    messages: Answered<{ code: string }>[];
  }>;
}>;

/** Periods of faster data, some of which come with a plan. */
export type BoostData = Answered<{
  alerte: string;
  boostEnCours: boolean;
  dateRemiseAZero: string;
  dureeBoostInclus: number;
  nombreInclus: number;
  nombreRestant: number;
}>;

/** More data for a line, once. */
export type Recharge = Answered<{
  id: string;
  creditsUnite: Answered<{
    dureeUtilisation: number;
    dureeValidite: number;
    libelle: string;
    typeExpiration: string;
    typeModeDecompte: string;
    uniteDureeUtilisation: string;
    uniteDureeValidite: string;
    uniteVolume: string;
    volume: number;
  }>[];
  boostData: BoostData;
}>;

/** What can be bought for a line. */
export interface Refills {
  rechargeData: Recharge[];
  /** What holds for the whole line; absent unless it was asked for. */
  boostData?: Maybe<BoostData>;
}

/** A line's SIM card and, of a digital one, how far it is installed. */
export interface SimRecord {
  contractId: string;
  iccid: string;
  support?: Maybe<string>;
  etatPlateforme?: Maybe<string>;
  codeActivation?: Maybe<string>;
  adresseSmdp__PLUS?: Maybe<string>;
}

/** An option or a service that a line has. */
export interface LineOption {
  idOffer?: Maybe<string>;
  label: string;
  /** False for one that can be cancelled; absent where nothing is said about it. */
  noCancellablePaidService?: false;
  /** Undefined when it isn't known. */
  price: number | undefined;
  status: string;
}

/** A paid service that can't be cancelled. */
export interface PaidServiceEntry {
  label: string;
  /** Undefined when it isn't known. */
  price: number | undefined;
}

export interface BonusEntry {
  idOffre?: Maybe<string>;
  status: string;
  title: string;
  /** The page that describes it. */
  uriKey: 'faiBonus' | 'go2bonus' | 'go2option';
}

export interface DiscountEntry {
  /** Below zero for what makes the plan cheaper. */
  discountRate: number;
  label: string;
}
