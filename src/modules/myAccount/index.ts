export { CONSULTER_ELIGIBILITE_CHANGEMENT_NUMERO_CONTACT } from './documents';
export { MenuMyAccount } from './hub/MenuMyAccount';
export { UserType } from './types';
export type { InstallAddressEntry, PostalAddress } from './types';
