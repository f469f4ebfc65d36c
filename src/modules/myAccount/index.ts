export { CONSULTER_ELIGIBILITE_CHANGEMENT_NUMERO_CONTACT } from './documents';
export { UserType } from './types';
export type { InstallAddressEntry, PostalAddress } from './types';
