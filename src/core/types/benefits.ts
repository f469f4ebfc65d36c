import type { Answered } from './Answered';

/** What a contract costs less each month. */
export type Benefit = Answered<{
  idOffre: string;
  libelle: string;
  /** In euros, with taxes. */
  remiseTTC: number;
  /** Given for having several lines of the Solvanta family. */
  packFamille: boolean;
  dateFinValidite: string;
}>;

export type SubscriptionBenefits = Answered<{
  totalAvantages: number;
  totalAvantagesSolvanta: number;
  totalAvantagesNonSolvanta: number;
  contrats: Answered<{
    /** The contract's id. */
    noReference: string;
    avantages: Benefit[];
  }>[];
}>;
