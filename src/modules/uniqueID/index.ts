export { EndModal, useEndModalTag, useLeaveForms } from './components/EndModal';
export { FormScreen, PwdForgottenHeader, Warning } from './components/frame';
export { PasswordCreationFlow } from './components/PasswordCreationFlow';
export { SignInAfterOrder } from './components/SignInAfterOrder';
export { noCredentials, UniqueIdTemplate } from './components/UniqueIdTemplate';
export { COMMANDE_GESTION_IDENTITE } from './documents';
export { genericError, useIdentityOrder } from './hooks';
export { isNameValid, TypeAction } from './rules';
export { UniqueIdScreen } from './screens/UniqueIdScreen';
