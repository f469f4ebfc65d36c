/** Where a feature package runs: in the application, or in the web customer area. */
export enum PlatformType {
  ARDEX = 'ardex',
  UKTO = 'ukto',
}

/** The kind of a customer journey (`typeParcours`). */
export enum CourseType {
  MIGRATION_OP = 'MIGRATION_OP',
  RENOUVELLEMENT = 'RENOUVELLEMENT',
}

/** What happens to a journey that is put into a cart (`typeAction`). */
export enum CreationCourseAction {
  INIT = 'INIT',
}

export enum MigrationStatus {
  /** The journey of a simulation. */
  MAINTENANCE = 'MAINTENANCE',
  /** What a change of plan does to a secondary offer: it ends, or begins. */
  TERMINATE = 'RESILIATION',
  ACTIVATE = 'ACTIVATION',
}

/** The journey for which additional offers are asked. */
export enum AdditionnalOptionStatus {
  MAINTENANCE = 'MAINTENANCE',
  MIGRATION_OP = 'MIGRATION_OP',
}

/** Labels by which the back end names secondary offers. */
export enum OfferWording {
  QUOTA_VOICE = 'Quota voix',
  BLOCKING_OPTION = 'Option blocage',
  PRO_PACK = 'Pack Pro',
  QUOTA_SMS = 'Quota sms',
  VOICE_COMPLEMENT = 'Complément voix',
  RENEWAL_SPECIAL_CUSTOMER_PRICE = 'Renouv prix spécial client',
  TAMSIC = 'Tamsic',
  QUOTA_DATA = 'Quota Data',
  ADDITIONAL_DATA = 'Complément Data',
  ROAMING = 'Roaming',
}

/** Units of durations (`uniteDuree`). */
export enum Calendar {
  YEAR = 'ANNEE',
  DAY = 'JOUR',
  MONTH = 'MOIS',
}

/** The partner that marks an option on trial. */
export enum OptionType {
  TRIAL = 'Essai',
}

/** Kinds of secondary offers (`typeOffre`). */
export enum SecondaryOfferTypes {
  SUBSCRIPTION = 'ABONNEMENT',
  ADVANTAGE = 'AVANTAGE',
  BONUS = 'BONUS',
  OPTION = 'OPTION',
  OPTION_DISCOUNT = 'REMISE_OPTION',
  OFFERED_SERVICE = 'SERVICE_OFFERT',
  PARTNER_SERVICE = 'SERVICE_PARTENAIRE',
  TECHNICAL = 'TECHNIQUE',
}

/** Whether a secondary offer is lost or gained. */
export enum SecondaryOfferActions {
  RESILIATION = 'RESILIATION',
  SOUSCRIPTION = 'SOUSCRIPTION',
}

/** Sale families of the technical offers that a change of plan can take away. */
export enum LostTechnicalOfferIds {
  '5G' = '563',
}

/** The kind of offers that is asked for. */
export enum MigrationTypesSolvanta {
  ABONNEMENT = 'ABONNEMENT',
}

/** Discounts for several lines of a family. */
export enum MigrationPackRemisesSolvanta {
  PACK_FAMILLE_MOBILE = 'PACK_FAMILLE_MOBILE',
}

/** Which offers are asked for: those to change to, or the one held now. */
export enum MigrationSolvantaBlocksType {
  BLOCK_TARGET_OFFER = 'BLOCK_TARGET_OFFER',
  BLOCK_HELD_OFFER = 'BLOCK_HELD_OFFER',
}
