// The first screen loads this file: the consent service itself is loaded later.
export { RGPDModal } from './RGPDModal';

export const loadConsentService = () => import('./TagCoPrivacyModule');
export type ConsentService = Awaited<ReturnType<typeof loadConsentService>>;
