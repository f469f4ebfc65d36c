import omit from 'lodash/omit';

import { confirmationOf } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { Sending } from '@/core/gateway/Sending';
import { keptAs } from '@/core/gateway/SentRecords';
import { tracerOf } from '@/packages/kit';
import type { LoggerHandler } from '@/packages/kit';

import {
  bookAppointment,
  modifyAppointment,
  notifyInstallationAppointmentTaken,
} from '../documents/appointments';
import type { AppointmentRequest } from '../documents/appointments';
import { hasRel, isWithoutPayment, perform, withoutErrors } from '../documents/gateway';
import type { Telling } from '../documents/gateway';
import { getAppointmentInput } from '../documents/preparedInputs';
import { AppointmentStatus, isOneOf, OrderActions } from '../enums';
import { isPrincipal } from '../rules/order';
import { getVisitDates } from '../rules/visit';
import type { BookingInput, Path, Slot } from '../types';
import type { DetailedOrder } from './DetailedOrder';

const rescheduleRel = 'creneauxRdvDisponiblesReprise';

interface Owner {
  id: string;
  offer: Path;
  order: DetailedOrder;
}

/** The technician's visit for a box. */
export class Installation {
  /** About the slot that was chosen. */
  readonly booking: Sending<void, Slot>;
  /** What the back end has prepared for the requests about this visit. */
  private readonly input: Fetched<BookingInput>;

  constructor(
    private readonly owner: Owner,
    private readonly logger?: LoggerHandler,
  ) {
    const kept = keptAs<Slot>(`visit ${this.orderId} ${owner.id}`, (slot) => this.followVisit(slot));
    this.booking = new Sending(tracerOf(logger), 'bookAppointment', kept);
    this.input = new Fetched(tracerOf(logger), 'getAppointmentInput');
  }

  private get orderId(): string {
    return this.owner.order.id;
  }

  private get followUp() {
    return this.owner.offer.suivreActivation;
  }

  get appointmentInfo() {
    return this.followUp?.infosSuiviCommande;
  }

  get installPhoneNumber(): string {
    return this.followUp?.rendezVous?.numeroContact ?? '';
  }

  get canModifyAppointment(): boolean {
    return this.followUp?.rendezVous?.modifiable === true;
  }

  get canRescheduleAppointment(): boolean {
    return hasRel(this.followUp?._linksList, rescheduleRel);
  }

  get boxEligibility() {
    return this.owner.offer.consulterEligibiliteFixe;
  }

  get isBoxEligibilityOnError(): boolean {
    return hasRel(this.owner.offer._linksList, 'consulterEligibiliteFixe') && !this.boxEligibility;
  }

  get isAppointmentCanceled(): boolean {
    return this.boxEligibility?.statutRdv === AppointmentStatus.CANCELED;
  }

  get appointmentClientInfoInput(): BookingInput | undefined {
    return this.input.value;
  }

  /** Never rejects. It is read where another visit is chosen, since nothing else needs it. */
  fetchClientInfoInput = (): Promise<boolean> =>
    this.input.reload(
      async () => (await getAppointmentInput({ orderId: this.orderId, pathId: this.owner.id })) ?? {},
    );

  /** The only prepared input that is not sent back as it came. */
  get bookAppointmentRequestBody() {
    const input = this.appointmentClientInfoInput ?? {};
    return {
      ...omit(input, 'clientType', 'caracteristiquesTechniques', 'statutPTO'),
      typeClient: input.clientType,
    };
  }

  get requestedAppointment() {
    return this.owner.offer.produits?.find(isPrincipal)?.creneauRdvDemande;
  }

  get hasAppointment(): boolean {
    return (
      hasRel(this.boxEligibility?._actionsList, OrderActions.BOOK_APPOINTMENT) ||
      hasRel(this.requestedAppointment?._linksList, OrderActions.CHECK_APPOINTMENT)
    );
  }

  get currentAppointment() {
    return this.requestedAppointment?.consulterRendezVous?.rendezVous?.[0];
  }

  get appointmentId(): string {
    return this.currentAppointment?.idRdv || this.followUp?.rendezVous?.refld || '';
  }

  /** The appointment service knows the order under a number of its own, which its link carries. */
  get t804OrderId(): string {
    const link = this.followUp?._linksList?.find(({ rel }) =>
      isOneOf(rel, [rescheduleRel, 'creneauxRdvDisponibles']),
    );
    return /idCommande=(\d+)/.exec(link?.href ?? '')?.[1] ?? '';
  }

  isBookedAt({ debutCreneau }: Slot): boolean {
    const { dateStart } = getVisitDates(this.appointmentInfo ?? {});
    return !this.isAppointmentCanceled && Date.parse(dateStart) === Date.parse(debutCreneau ?? '');
  }

  /** How each request names this visit. */
  get appointmentReference(): AppointmentRequest {
    return {
      orderId: this.t804OrderId || this.orderId,
      contractId: this.appointmentInfo?.noReference ?? '',
      idRdv: this.appointmentId,
    };
  }

  /** The booking's own response decides: if its notification counted too, the customer would book twice. */
  takeAppointment = (request: AppointmentRequest, slot: Slot, telling: Telling) => {
    const send = async () => {
      const { prendreRdv } = confirmationOf(await bookAppointment(request), (data) => data);
      await this.notify(request.orderId, prendreRdv?._actions?.NOTIFIERRDVINSTALLATIONPRIS?.input ?? {});
    };
    return this.booking.send(send, { ...this.followVisit(slot), ...telling });
  };

  modifyTheAppointment = (request: AppointmentRequest, slot: Slot, telling: Telling) =>
    perform(this.booking, () => modifyAppointment({ ...request, action: 'modifier' }), {
      ...this.followVisit(slot),
      ...telling,
    });

  private followVisit(slot: Slot) {
    return this.owner.order.follow(slot, () => this.isBookedAt(slot));
  }

  private async notify(orderId: string, body: object): Promise<void> {
    const { payment } = this.owner.order;
    try {
      const answer = await notifyInstallationAppointmentTaken({ orderId, body });
      const noPaymentNeeded = isWithoutPayment(answer);
      payment.takeBookingResult(
        answer.data?.notifierRdvInstallationPris?.paiementInitial ?? {},
        noPaymentNeeded,
      );
      if (!noPaymentNeeded) withoutErrors(answer);
    } catch (error) {
      this.logger?.traceError(error, 'notifyInstallationAppointmentTaken');
    }
  }
}
