/** What stands in for the vendor in the developers' mock mode. */
import type { NotificationItem } from '@/core/types/notification';

import { AppointmentState } from './types';
import type { AppointmentRecord, PositionRecord, Question } from './types';
import { UBERIZATION_CONFIG } from './vendor';

export const mockToken = { auth_token: `${'bW9j'.repeat(22)}:${'bW9j'.repeat(10)}bW8=` };

const departure = { latitude: 48.8712, longitude: 2.3318 };
const arrival = { latitude: 48.8566, longitude: 2.3522 };
const slot = { starts: '2024-12-20T18:00:00+01:00', ends: '2024-12-20T20:00:00+01:00' };
const address = { number: '48', street: 'Rue des Essais', city: 'PARIS' };

const record = (id: number, activityCode: number, state: AppointmentState): AppointmentRecord => ({
  id,
  activityCode,
  state,
  ...slot,
  isStarted: false,
  isReviewed: false,
  addresses: { ...address, postCode: '75004', department: '75' },
  addressLatitude: 0,
  addressLongitude: 0,
  assistant: { name: 'Camille', photo: '', rate: 5, phone: null, ...departure },
  assistantTravelTime: null,
  pc30InterventionId: 'pc30InterventionId',
});

export const mockDataRACC = [record(23090, 900, 'Canceled'), record(23080, 900, 'Scheduled')];
export const mockDataSAV = [record(23056, 901, 'Canceled'), record(23079, 901, 'Scheduled')];

const lastPoint = 41;

function pointAt(index: number): PositionRecord {
  const between = (from: number, to: number) => from + ((to - from) * index) / lastPoint;
  const secondsLeft = index < 23 ? 120 : 60;
  return {
    assistant: {
      latitude: between(departure.latitude, arrival.latitude),
      longitude: between(departure.longitude, arrival.longitude),
    },
    assistantTravelTime: index === lastPoint ? 0 : secondsLeft,
    isStarted: index === lastPoint,
  };
}

export const technicianLocationsMock = Array.from({ length: lastPoint + 1 }, (_, index) => pointAt(index));

/** Past the end of the track, the technician stays where it ends. */
export const mockPosition = (index: number) => technicianLocationsMock[index] ?? pointAt(lastPoint);

const complaints = {
  retard: 'Technicien en retard',
  degradation: 'Dégradation',
  politesse: 'Impolitesse',
  services: 'Services Kubo indisponibles',
};
const compliments = {
  sympathie: 'Technicien sympathique',
  realisation: 'Travail bien réalisé',
  communication: 'Super explications',
  fonctionnement: 'Services Kubo au top !',
};
const images = `${UBERIZATION_CONFIG.DEV.URI}/Content/ReviewImages/ic_uber_btn_notation_`;

export const mockNotations: Question[] = [6, 15, 19, 23, 27].flatMap((firstId, row) =>
  Object.entries(row < 3 ? complaints : compliments).map(([topic, text], place) => ({
    id: firstId + place,
    text,
    rateRelated: row + 1,
    imageUrl: `${images}${topic}_off.webp`,
    selectedImageUrl: `${images}${topic}_on.webp`,
  })),
);

const noticeKeys: Partial<Record<string, string>> = {
  [AppointmentState.DELAYED]: 'alerte_uberisation_delayed',
  [AppointmentState.COMPLETED]: 'alerte_uberisation_notation',
};

const notice = (statut: string): NotificationItem => ({
  id: '000000000001',
  contractId: '000000000001',
  keyWording: noticeKeys[statut] ?? 'alerte_uberisation_default',
  lineNumber: '+33199000000',
  lineType: 'Fixe',
  title: 'Mon rdv technicien',
  label: null,
  shortLabel: 'Mon rdv technicien',
  metaInfos: Object.entries({
    idRdv: '1',
    statut,
    idExterne: 'FYT000000001',
    libelleOffre: 'Kubo Aprex Fibre',
    eligibiliteModificationRdv: 'true',
    reviewable: 'false',
    dateRdv: slot.starts,
    dateFinRdv: slot.ends,
    ...address,
    zipCode: '75004',
    country: 'France',
  }).map(([key, value]) => ({ key, value })),
});

/** Each call gives the notice of the next state, and the last one from then on. */
export function getMockNotifications() {
  const states: string[] = [
    AppointmentState.SCHEDULED,
    AppointmentState.ASSISTANT_ON_THEWAY,
    AppointmentState.ASSISTANT_ON_THE_WAY_WITH_ACCEPTABLE_DELAYED,
    AppointmentState.DELAYED,
    AppointmentState.CANCELED,
    AppointmentState.COMPLETED,
  ];
  return () => ({ data: { items: [notice(states.shift() ?? 'ALL')] } });
}
