import type { Answered } from '@/core/types/Answered';

// Volumes are in gigabytes, and dates are "yyyy-MM-dd".

export type Eligibility = Answered<{ eligible: boolean }>;

export type EligibleLine = Answered<{
  idContrat: string;
  numeroLigneMobile: string;
  /** What the line can give each month. */
  volumeDistribuable: number;
  /** What a campaign adds, as a gift of its own for one month. */
  volumebooste: number;
  /** What a new contract adds, once. */
  volumeNouveauContrat: number;
  volumeDistribue: number;
  idAssociationDernierDon: string;
}>;

export type GiftSummary = Answered<{
  volumeDistribuable: number;
  volumeDistribue: number;
  volumeboosteGlobal: number;
  dateProchainDon: string;
  /** In months. */
  dureeDonMaximale: number;
  contratsEligibles: EligibleLine[];
}>;

export type GiftSearch = Answered<{ donsDeGiga: GiftSummary[] }>;

export enum BoostType {
  STANDARD = 'STANDARD',
  CAMPAGNE_BOOST = 'CAMPAGNE_BOOST',
}

export interface GiftLine {
  dateEnregistrement: string;
  /** The last day on which the gift runs. */
  dateFin: string;
  idAssociation: string;
  libelleAssociation: string;
  type: BoostType;
  volume: number;
}

/** What is given from one line. The gateway spells this list unlike that of the search. */
export interface ContractGift {
  idContrat: string;
  donsdeGiga: GiftLine[];
}
