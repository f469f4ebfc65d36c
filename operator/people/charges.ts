import { addEuros } from '@/core/utils/money';
import type { BoughtRefills, OverrunSection, Rubric, Usage, Video } from '@/modules/consumption/types';

import { daysFromNow } from './dates';

/** What a line has paid for in this period beside its plan. */
export interface Charges {
  /** Of a mobile line. */
  sections?: OverrunSection[];
  refills?: BoughtRefills['items'];
  /** Of a box. */
  videos?: Video[];
  /** In euros. */
  calls?: number;
  /** Games and other contents, in euros. */
  contents?: number;
}

export const usage = (
  typeUsage: string,
  daysAgo: number,
  montantUsageTTC: number,
  properties: Record<string, string>,
): Usage => ({
  typeUsage,
  dateUsage: daysFromNow(-daysAgo),
  montantUsageTTC,
  proprietesUsageHorsForfait: Object.entries(properties).map(([nom, valeur]) => ({
    nom,
    valeur,
    type: 'string',
  })),
});

/** A rubric with one heading, and its usages by kind. Every total is the sum of what it holds. */
export function rubric(libelle: string, heading: string, kinds: Record<string, Usage[]>): Rubric {
  const sousRubriques = Object.entries(kinds).map(([kind, usages]) => ({
    codeSousRubrique: kind,
    libelle: kind,
    montantTotalSousRubriqueTTC: addEuros(usages.map(({ montantUsageTTC }) => montantUsageTTC ?? 0)),
    usagesHorsForfait: usages,
  }));
  return {
    codeRubrique: libelle,
    libelle,
    montantTotalRubriqueTTC: addEuros(sousRubriques.map((kind) => kind.montantTotalSousRubriqueTTC)),
    entetesSousRubriques: [{ codeEnteteSousRubrique: heading, libelle: heading, sousRubriques }],
  };
}

export const section = (codeSection: string, libelle: string, rubriques: Rubric[]): OverrunSection => ({
  codeSection,
  libelle,
  montantTotalSectionTTC: addEuros(rubriques.map((one) => one.montantTotalRubriqueTTC ?? 0)),
  rubriques,
});

export const totalOfSections = ({ sections = [] }: Charges): number =>
  addEuros(sections.map((one) => one.montantTotalSectionTTC ?? 0));

export const totalOfVideos = ({ videos = [] }: Charges): number =>
  addEuros(videos.map((video) => video.montantTTC ?? 0));
