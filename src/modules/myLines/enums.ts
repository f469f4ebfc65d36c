/** Why a line's phone can't be renewed: the code of the first message about its renewal. Others may come. */
export enum RenewalStatus {
  INSUFFICIENT_SENIORITY = 'ANCIENNETE_INSUFFISANTE',
  SUSPENDED = 'CONTRAT_SUSPENDU',
  IS_BEING_SUSPENDED = 'SUSPENSION_EN_COURS',
  IS_BEING_MFO_MIGRATED = 'MIGRATION_MFO_EN_COURS',
  IS_BEING_TERMINATED = 'RESILIATION_EN_COURS',
  IS_BEING_MIGRATED = 'MIGRATION_EN_COURS',
  UNPAID = 'IMPAYE',
  IN_PORTABILITY = 'PORTABILITE_EN_COURS',
  PROCESSING_COMMAND = 'COMMANDE_EN_COURS',
  FORBIDDEN = 'FV_INTERDITE',
  UNKNOWN = 'UNKNOWN',
}

/** What kind of insurance covers a line's phone. */
export enum AssuranceType {
  SPB,
  NOMADE,
  OTHER,
  /** There is none, or it has ended. */
  NONE,
}

/** The insurers, as the back end writes them. */
export enum AssuranceIdentifiant {
  SPB = '{identifiant=2}',
  GRAS_SAVOY = '{identifiant=1}',
  NEW_ASURION = '{identifiant=3}',
}

/** Kinds of what a contract has beside its plan (`typeOffre`, and `typeOption` on a fixed line). */
export enum TypeOffre {
  BONUS = 'BONUS',
  OPTION = 'OPTION',
  SERVICE_OFFERT = 'SERVICE_OFFERT',
  OFFRE_APPORTEUR_AFFAIRE = 'OFFRE_APPORTEUR_AFFAIRE',
}

/** The state of a fixed line's option. */
export enum OptionStatut {
  RESILIEE = 'RESILIEE',
  SOUSCRITE = 'SOUSCRITE',
}

export enum IdFamilleOffre {
  /** The plans for boxes to which bonuses can be added. */
  ID_OFFER_FAMILY = '10028',
}
