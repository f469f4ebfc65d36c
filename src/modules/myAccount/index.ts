export { CONSULTER_ELIGIBILITE_CHANGEMENT_NUMERO_CONTACT } from './documents';
export { UserType } from './types';
