import type { GraphAnswer } from '@/core/gateway/GraphClient';

import { AppointmentMethod } from '../enums';
import { kit } from '../kit';
import type { InitialPayment, Received, Slot } from '../types';
import { document } from './gateway';

export interface AppointmentRequest {
  orderId: string;
  contractId?: string;
  idRdv?: string;
  body?: object | null;
}

type SlotsData = Received<
  Record<'consulterCreneauxAvecDonneesClient' | 'consulterCreneauxSansDonneesClient', { items: Slot[] }>
>;

const ofAppointment = 'idCommande: $orderId, idRDV: $idRdv, idContrat: $contractId, body: $body';

const slotsDocument = (name: string, field: string) =>
  document<SlotsData, AppointmentRequest>(`
    query ${name}($orderId: String!, $idRdv: String, $contractId: String, $body: CreneauxRequest__input) {
      ${field}(${ofAppointment}) { items { idCreneau debutCreneau finCreneau idPrestataire } }
    }
  `);

export const FETCH_AVAILABLE_APPOINTMENTS = slotsDocument(
  'fetchAvailableAppointments',
  'consulterCreneauxAvecDonneesClient',
);
export const GET_AVAILABLE_APPOINTMENTS = slotsDocument(
  'getAvailableAppointments',
  'consulterCreneauxSansDonneesClient',
);

export const BOOK_APPOINTMENT = document<
  { prendreRdv: { _actions: { NOTIFIERRDVINSTALLATIONPRIS: { input: object } } } },
  AppointmentRequest
>(`
  mutation bookAppointment($orderId: String!, $idRdv: String, $contractId: String, $body: PriseRDVRequest__input!) {
    prendreRdv(${ofAppointment}) {
      _actions {
        NOTIFIERRDVINSTALLATIONPRIS {
          input { commentaire debutCreneau finCreneau idCreneau idExterne idPrestataire idRDV numeroContact }
        }
      }
    }
  }
`);

export const MODIFY_APPOINTMENT = document<unknown, AppointmentRequest & { action: string }>(`
  mutation modifyAppointment(
    $orderId: String!, $action: String!, $idRdv: String, $contractId: String, $body: ModificationRDVRequest__input!
  ) {
    modifierRdvInstallation(action: $action, ${ofAppointment}) { __typename }
  }
`);

export const NOTIFY_INSTALLATION_APPOINTMENT_TAKEN = document<
  { notifierRdvInstallationPris: { paiementInitial: InitialPayment } },
  { orderId: string; body: object }
>(`
  mutation notifyInstallationAppointmentTaken($orderId: String!, $body: RdvInstallationPris__input) {
    notifierRdvInstallationPris(idCommande: $orderId, body: $body) {
      paiementInitial { montant modesPaiement { modesPaiements } }
    }
  }
`);

export const modifyAppointment = kit.resolver(MODIFY_APPOINTMENT);
export const notifyInstallationAppointmentTaken = kit.resolver(NOTIFY_INSTALLATION_APPOINTMENT_TAKEN);

/** The contract is only named with an appointment that it already had. */
export const bookAppointment = ({ orderId, idRdv, contractId, body }: AppointmentRequest) =>
  kit.resolver(BOOK_APPOINTMENT)(idRdv ? { orderId, idRdv, contractId, body } : { orderId, body });

export function getAvailableAppointments({
  method = AppointmentMethod.BOOK,
  ...request
}: AppointmentRequest & { method?: AppointmentMethod }): Promise<GraphAnswer<SlotsData>> {
  const isBooking = method === AppointmentMethod.BOOK;
  return kit.resolver(isBooking ? FETCH_AVAILABLE_APPOINTMENTS : GET_AVAILABLE_APPOINTMENTS)(request);
}
