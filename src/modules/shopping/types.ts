import type { Answered, AnsweredList } from '@/core/types/Answered';

export type ShopContract = Answered<{
  typeLigne: string;
  lignes: AnsweredList<Answered<{ technologieAcces: string }>>;
}>;

export type ShoppingData = Answered<{
  consulterPersonne: Answered<{ contratsSignes: AnsweredList<ShopContract> }>;
  consulterEligibiliteFibre: Answered<{ offreRaccordement: Answered<{ eligibleFTTH: boolean }> }>;
}>;

/** What decides which shop a customer sees. */
export interface ShopAccount {
  contracts: ShopContract[];
  isEligFtth?: boolean;
}

export type OptionProduct = Answered<{
  label: string;
  name: string;
  short_description: string;
  pennant_text: string;
  price: number;
  /** For each month. */
  final_price: number;
  small_image: string;
  gencode: string;
}>;

export type Promotion = Answered<{
  type: string;
  montant: number;
  identifiant: string;
  code: string;
  estDemandee: boolean;
  remiseCalculee: Answered<{
    montant: number;
    /** `estSousReserve`: the discount is paid back against a coupon, and not granted at once. */
    remise: Answered<{ type: string; duree: number; estSousReserve: boolean }>;
  }>;
}>;

export type Accessory = Answered<{
  /** A path on the operator's public site. */
  image: string;
  marque: string;
  nom: string;
  couleurs: string[];
  /** The address of the refund coupon. */
  urlDocumentOdr: string;
  url: string;
  prix: Answered<Record<'final' | 'initial' | 'pourToujours' | 'subventionne', number>>;
  promotionsCalculees: Answered<{ promotionsAppliquees: Promotion[] }>;
}>;

export type SegmentId = string | number;

/** An audience that the customer belongs to. */
export interface Segment {
  segment_id: SegmentId;
}

/** The two places of banners in the shop. The values stand in tags. */
export enum BannersLocation {
  BANNERS_ONE = '1',
  BANNERS_TWO = '2',
}
