import type { Answered, AnsweredList } from './Answered';

/** Data quantities are in bytes, calls in seconds, amounts in euros with taxes, dates are texts. */

export type VoiceCounter = Answered<{
  type: string;
  libelleCompteur: string;
  quantiteConsommee: number;
  quantiteTotale: number;
  quantiteConsommeeReport: number;
  quantiteTotaleReport: number;
  typeBlocage: string;
  unite: string;
}>;

export type DataCounter = Answered<{
  type: string;
  libelleCompteur: string;
  quantiteConsommee: number;
  quantiteTotale: number;
  unite: string;
  modeValorisation: string;
  typeBlocage: string;
  priorite: number;
  zonesGeographiques: Answered<{ codeZoneGeographique: string }>[];
  dateDebutValidite: string;
  dateExpiration: string;
}>;

type CarbonImpact = Answered<{ equivalentGrammeCO2: number | string }>;

export type MobileConsumption = Answered<{
  dateReleve: string;
  dateReinitialisation: string;
  dateDebutConso: string;
  impactCarbone: CarbonImpact;
  compteursConsoVOIX: VoiceCounter[];
  compteursConsoDATA: DataCounter[];
  horsForfait: Answered<{
    montantTotalHorsForfaitTTC: number;
    detailHorsForfait: Answered<{ libelle: string }>[];
  }>;
}>;

export type BoxCounter = Answered<{
  typeConsoFixe: string;
  montantTotalTTC: number;
  compteursConsoOptionnelVOIP: Answered<{
    illimite: boolean;
    libelle: string;
    quantiteConsommee: number;
    quantiteDisponible: number;
    quantiteTotal: number;
  }>[];
}>;

export type BoxConsumption = Answered<{
  dateReleve: string;
  dateReinitialisation: string;
  dateDebutConso: string;
  impactCarbone: CarbonImpact;
  compteursConso: BoxCounter[];
}>;

export type CodeAndValue = Answered<{ code: string; valeur: string }>;

export type ConsumptionNotices = AnsweredList<
  Answered<{
    code: string;
    libelle: string;
    statut: string;
    messages: CodeAndValue[];
    parametres: CodeAndValue[];
  }>
>;

export type OfferNotices = AnsweredList<
  Answered<{ type: Answered<{ code: string; libelle: string }>; parametres: CodeAndValue[] }>
>;
