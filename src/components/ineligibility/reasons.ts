import { reservedForHolder, unknownReason } from './codes';

/** The texts about each reason why a line's plan can't be changed, by the back end's code. */
interface ReasonTexts {
  title: string;
  /** What to expect. */
  description?: string;
  /** In its place, a link to the order that is under way. */
  link?: string;
}

const texts = 'modules.myLines.offer.ineligibilityReasons';

const explained = (name: string): ReasonTexts => ({
  title: `${texts}.title.${name}`,
  description: `${texts}.descriptionStart.${name}`,
});
const followed = (name: string): ReasonTexts => ({
  title: `${texts}.title.${name}`,
  link: `${texts}.descriptionEnd.${name}`,
});

const reasons: Record<string, ReasonTexts> = {
  CHANGEMENT_MSISDN_EN_COURS: explained('ongoingPhoneNumberChange'),
  COMMANDE_XELTO_EN_COURS: explained('ongoingOrder'),
  CONTRAT_RESILIE: explained('contractTerminated'),
  CONTRAT_SUSPENDU: explained('contractSuspended'),
  [unknownReason]: explained('unableToFetchEligibility'),
  IMPAYE: explained('outstandingDebt'),
  MIGRATION_EN_COURS: followed('ongoingMigration'),
  MIGRATION_JOUR_ACTIVATION_CONTRAT: explained('ongoingLineActivation'),
  MIGRATION_MFO_EN_COURS: followed('ongoingMFOChange'),
  MIGRATION_OP_DANS_LA_JOURNEE: explained('ongoingOPActivation'),
  PORTABILITE_SORTANTE_EN_COURS: explained('contractTerminated'),
  RENOUVELLEMENT_EN_COURS: explained('ongoingCellPhoneChange'),
  RESILIATION_EN_COURS: explained('contractTerminated'),
  SOUSCRIPTION_OS_REMISE_EN_COURS: explained('ongoingDiscountActivation'),
  SUSPENSION_EN_COURS: explained('contractSuspended'),
  [reservedForHolder]: explained('restrictedUser'),
};

const column = (name: keyof ReasonTexts): Partial<Record<string, string>> =>
  Object.fromEntries(
    Object.entries(reasons).flatMap(([code, row]) => (row[name] ? [[code, row[name]]] : [])),
  );

export const ineligibilityReasonsTitle = column('title');
export const ineligibilityReasonsDescriptionStart = column('description');
export const ineligibilityReasonsDescriptionLink = column('link');
