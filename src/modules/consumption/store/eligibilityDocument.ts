import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered, AnsweredList } from '@/core/types/Answered';

import type { Eligibility } from '../types';

/** Whether data outside the plan may be unblocked on a line, and whether its data profile may be changed. */
export const ELIGIBILITE_DEBLOCAGE = graphDocument<
  Answered<{
    eligibiliteDeblocageHFRDM: Eligibility;
    eligibiliteDeblocageHFFREUR_eligibiliteDeblocageHFEUR: Eligibility;
    eligibiliteChangementProfilData: AnsweredList<Eligibility>;
  }>,
  { idContract: string }
>(`
  query ConsumptionEligibiliteDeblocage($idContract: String!) {
    eligibiliteDeblocageHFRDM(id: $idContract) { statut }
    eligibiliteDeblocageHFFREUR_eligibiliteDeblocageHFEUR(id: $idContract) { statut }
    eligibiliteChangementProfilData(id: $idContract) { items { statut } }
  }
`);
