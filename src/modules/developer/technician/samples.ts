import type { NotificationItem } from '@/core/types/notification';
import { AppointmentState } from '@/modules/uberization';
import { random } from '@/platform/random';

const contractId = '000000000001';
const address = {
  country: 'France',
  city: 'Paris',
  zipCode: '75004',
  number: '48',
  street: 'Rue des Essais',
};
const label = 'Votre RDV avec le technicien pour votre Kubo, c’est bientôt !';

const randomId = () => Array.from(random.bytes(20), (byte) => byte.toString(16).padStart(2, '0')).join('');

/** A visit's notice as the operator would send it, with a new id each time. */
export const testNotification = (statut: AppointmentState): NotificationItem => ({
  contractId,
  id: randomId(),
  keyWording: 'alerte_uberisation_default',
  label,
  lineNumber: '+33199000000',
  lineType: 'Fixe',
  metaInfos: Object.entries({
    idRdv: 'RDV0000000001',
    statut,
    idExterne: 'FYT000000001',
    libelleOffre: 'Kubo Fibre...',
    eligibiliteModificationRdv: 'true',
    reviewable: 'false',
    dateRdv: '2024-03-27T08:00:00Z',
    dateFinRdv: '2024-03-27T10:00:00Z',
    ...address,
  }).map(([key, value]) => ({ key, value })),
  shortLabel: label,
  title: 'Mon rdv technicien',
});

/** What the form of a visit's route parameters starts with. */
export const testVisit = {
  id: contractId,
  lineNumber: '0199000000',
  idRdv: '0199000000',
  statut: AppointmentState.ASSISTANT_ON_THEWAY as AppointmentState,
  idExterne: 'FYT000000002',
  libelleOffre: 'Kubo Aprex Fibre',
  eligibiliteModificationRdv: false,
  reviewable: true,
  dateRdv: '2024-04-27T08:00:00Z',
  dateFinRdv: '2024-05-27T08:00:00Z',
  ...address,
};
