/** What the operator may tell of data outside the plan. */
export enum DravelleCode {
  DATA_OVERRUN_FR_EUR_IN_PROGRESS = 'data-hf-fr-eur-en-cours',
  LIMIT_DATA_OVERRUN_FR_EUR_REACHED = 'seuil-data-hf-fr-eur-atteint',
  DATA_OVERRUN_OTHER_WORLD_IN_PROGRESS = 'data-hf-rdm-en-cours',
  LIMIT_DATA_OTHER_WORLD_REACHED = 'seuil-data-hf-rdm-atteint',
  UNKNOWN = 'inconnu',
}

/** Parameters: how often data was unblocked, and the thresholds at which it is cut. */
export enum DravelleCodeCapingDecaping {
  NUMBER_OVERCAPING_FR_EUR_DONE = 'nombre-decaping-fr-eur-effectues',
  LIMIT_FIRST_CAPING_FR = 'seuil-premier-caping-fr',
  LIMIT_NEXT_CAPING_FR = 'seuil-prochain-caping-fr',
  NUMBER_OVERCAPING_OTHER_WORLD_DONE = 'nombre-decaping-rdm-effectues',
  LIMIT_FIRST_CAPING_OTHER_WORLD = 'seuil-premier-caping-rdm',
  LIMIT_NEXT_CAPING_OTHER_WORLD = 'seuil-prochain-caping-rdm',
}

/** Parameters about the main counter, and what becomes of data when it is used up. */
export enum DravelleOthersCodes {
  GEO_COUNTER_PRINCIPAL = 'zones-geo-compteur-principal',
  LIMIT_COUNTER_PRINCIPAL_REACHED = 'seuil-compteur-principal-atteint',
  BEHAVIOR_END_DATA = 'comportement-fin-enveloppe',
  DATA_HF_FR_EUR_BLOQUE = 'data-hf-fr-eur-bloquee',
  DATA_HF_FR_EUR_BRIDE = 'data-hf-fr-eur-bridee',
  TYPE_END_DATA_PRINCIPAL = 'type-fin-enveloppe-compteur-principal',
}

/** What statistics call each alert. */
export enum DravellePageVarianteEnum {
  OFFER_MIXED_DATA_PRINCIPAL_UNREACHED = 'Offre_mixte_data_principal_non_epuise_en_cours',
  OFFER_MIXED_DATA_PRINCIPAL_REACHED = 'Offre_mixte_data_principal_epuise_en_cours',
  OFFER_WITHOUT_ROAMING_IN_PROGRESS = 'Offre_sans_roaming_en_cours',
  OFFER_VARDEL_IN_PROGRESS = 'Offre_vardel_en_cours',
  OFFER_MIXED_DATA_PRINCIPAL_EUR_UNREACHED = 'Offre_mixte_data_principal_non_epuise_eur_atteint',
  OFFER_MIXED_DATA_PRINCIPAL_EUR_REACHED = 'Offre_mixte_data_principal_epuise_eur_atteint',
  OFFER_WITHOUT_ROAMING_EUR_REACHED = 'Offre_sans_roaming_eur_atteint',
  OFFER_VARDEL_EUR_REACHED = 'Offre_vardel_eur_atteint',
  OFFER_OTHER_WORLD_IN_PROGRESS = 'Forfait_hors_FR_EUR_DOM_rdm_en_cours',
  OFFER_OTHER_WORLD_REACHED = 'Forfait_hors_FR_EUR_DOM_rdm_atteint',
}
