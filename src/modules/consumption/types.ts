import type { ImageSource } from '@/design/components/BackgroundImage';
import type { Answered, AnsweredList } from '@/core/types/Answered';

export interface BoxPhoto {
  contractId: string;
  /** A product code, or a member of `MobileType`. */
  gencode: string;
  url: ImageSource;
}

export interface RefreshRecord {
  lastRefresh: string;
  /** The refreshes since the last one that came a full day after the one before. */
  refreshCount: number;
}

/** Any `statut` that isn't empty says yes. */
export type Eligibility = Answered<{ statut: string | boolean }>;

/** What the customer may do about data that is used outside the plan. */
export type Eligibilities = Answered<{
  eligibiliteDeblocageHFFREUR: Eligibility;
  eligibiliteDeblocageHFRDM: Eligibility;
  eligibiliteChangementProfilData: AnsweredList<Eligibility>;
}>;

// What was charged outside the plan, from a whole section down to one usage.

export type UsageProperty = Answered<{ nom: string; valeur: string; type: string }>;

export type Usage = Answered<{
  dateUsage: string;
  montantUsageTTC: number;
  typeUsage: string;
  proprietesUsageHorsForfait: UsageProperty[];
}>;

export type SubRubric = Answered<{
  codeSousRubrique: string;
  libelle: string;
  montantTotalSousRubriqueTTC: number;
  usagesHorsForfait: Usage[];
}>;

export type HeadSubRubric = Answered<{
  codeEnteteSousRubrique: string;
  libelle: string;
  sousRubriques: SubRubric[];
}>;

export type Rubric = Answered<{
  codeRubrique: string;
  libelle: string;
  montantTotalRubriqueTTC: number;
  entetesSousRubriques: HeadSubRubric[];
}>;

export type OverrunSection = Answered<{
  codeSection: string;
  libelle: string;
  montantTotalSectionTTC: number;
  rubriques: Rubric[];
}>;

export type OverrunDetail = Answered<{ montantTotalHorsForfaitTTC: number; sections: OverrunSection[] }>;

export type BoughtRefills = AnsweredList<Answered<{ prixAchat: number; dateAchat: string; libelle: string }>>;

// What was paid for through a box.

export type Video = Answered<{ dateDebut: string; titre: string; montantTTC: number; typeAchat: string }>;

export type BoxPeriod = Answered<{
  dateDebut: string;
  dateFin: string;
  consoFixeDetailleeVOIP: Answered<{ montantTotalTTC: number }>;
  consoFixeDetailleeVOD: Answered<{ montantTotalTTC: number; consoVOD: Video[] }>;
}>;

export type BoxPeriods = Answered<{ periode: BoxPeriod[] }>;

/** A figure to compare a carbon footprint with; `cle` is a member of `CarbonImpactCode`. */
export type CarbonValue = Answered<{ cle: string; unite: string; valeur: number | string }>;
