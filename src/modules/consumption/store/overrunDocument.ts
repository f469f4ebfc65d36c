/*
 * Builds one GraphQL query that, for a single contract id, asks for both the bought refills and
 * the charges outside the plan. The charges nest from section to rubric to sub-rubric to usage,
 * with an amount at each of those levels; the headings between rubrics and sub-rubrics have none.
 */
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

import type { BoughtRefills, OverrunDetail } from '../types';

/**
 * The keys must match the query's root fields by hand, as the compiler doesn't read the query's
 * text.
 */
type OverrunAnswer = Answered<{
  consulterRechargesDataAchetees: BoughtRefills;
  consulterDetailUsagesHorsForfait: OverrunDetail;
}>;

/** What a mobile line was charged outside its plan, and the refills that were bought for it. */
export const HORS_FORFAIT = graphDocument<OverrunAnswer, { idContract: string }>(`
  query ConsumptionHorsForfait($idContract: String!) {
    consulterRechargesDataAchetees(id: $idContract) { items { prixAchat dateAchat libelle } }
    consulterDetailUsagesHorsForfait(id: $idContract) {
      montantTotalHorsForfaitTTC
      sections {
        libelle montantTotalSectionTTC codeSection
        rubriques {
          codeRubrique libelle montantTotalRubriqueTTC
          entetesSousRubriques {
            codeEnteteSousRubrique libelle
            sousRubriques {
              montantTotalSousRubriqueTTC libelle codeSousRubrique
              usagesHorsForfait {
                dateUsage montantUsageTTC typeUsage
                proprietesUsageHorsForfait { nom valeur type }
              }
            }
          }
        }
      }
    }
  }
`);
