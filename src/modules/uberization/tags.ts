import type { TagFields } from '@/core/tags/pageVariables';

import { isRepair } from './rules';
import { AppointmentState } from './types';
import type { VisitParams } from './types';

/** The page's name in each state. The statistics rely on those of the two late states as they are. */
export const AppointmentStateTagCo: Partial<Record<string, string>> = {
  [AppointmentState.SCHEDULED]: 'Preparation_rdv_technicien',
  [AppointmentState.ASSISTANT_NOTIFIED]: 'Preparation_rdv_technicien',
  [AppointmentState.ASSISTANT_NOT_RESPONDING]: 'Preparation_rdv_technicien',
  [AppointmentState.NOTIFY_CC]: 'Preparation_rdv_technicien',
  [AppointmentState.ASSISTANT_ON_THEWAY]: 'Suivi_arrivee_technicien',
  [AppointmentState.ASSISTANT_ON_THE_WAY_WITH_ACCEPTABLE_DELAYED]: 'Retard_technicien',
  [AppointmentState.DELAYED]: 'Retard_technicien_rdv_maintenu',
  [AppointmentState.CANCELED]: 'Retard_technicien_rdv_annulee',
  [AppointmentState.COMPLETED]: 'Notation_technicien',
};

export const categorieclic = 'Uberisation';

export const kindWord = (isSAV: boolean | undefined) => (isSAV ? 'SAV' : 'RAC');

export const getPageParams = (page: string | undefined, kind: string): TagFields => ({
  page,
  pageCategorie: 'Information',
  parcours: 'Rdv_technicien',
  univers: 'Offre',
  variablesSpecifiques: `[Uberisation=${kind}]`,
});

/** The details take the kind of visit from the route, not from the vendor's record. */
export const detailsPage = (visit: VisitParams) =>
  getPageParams(AppointmentStateTagCo[visit.statut ?? ''], kindWord(isRepair(visit)));

export const ratedPage = (isSAV: boolean | undefined, rate: number): TagFields => ({
  page: 'Notation_confirmation',
  pageCategorie: 'Information',
  parcours: 'Uberisation',
  univers: 'Uberisation',
  variablesSpecifiques: `[Uberisation=${kindWord(isSAV)}][notationTechnicien=${rate > 3 ? '4_5' : '1_3'}_etoiles]`,
});
