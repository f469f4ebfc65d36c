import { makeAutoObservable } from 'mobx';

import { Refusal } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { Followed, Following, Sending } from '@/core/gateway/Sending';
import { SendingByKey } from '@/core/gateway/SendingByKey';
import { keptAs } from '@/core/gateway/SentRecords';
import type { Tracer } from '@/core/gateway/settle';

import { AppointmentState, LateRdvStatus } from './types';
import type { VisitParams } from './types';

/** The only status with which the vendor accepts a decision. */
export const acceptedStatus = 200;

/** What was decided, and about which slot: a postponed visit that is booked again keeps its number. */
interface Decision {
  status: LateRdvStatus.KEPT | LateRdvStatus.REPORTED;
  dateRdv?: string | undefined;
}

/** How whoever has left the screen hears of the end. */
export type Telling<Value = void> = Pick<Following<Value>, 'isThere' | 'news'>;

interface LateVisit {
  readonly routeParams: VisitParams;
  /** Only the notice tells how the visit stands. Resolves to whether it could be read. */
  readNotice(): Promise<boolean>;
}

/** The vendor's "no" is a response like any other, and nothing to trace. */
class NotAccepted extends Refusal {}

const traceNames = {
  [LateRdvStatus.KEPT]: 'Keep Technician RDV Failed',
  [LateRdvStatus.REPORTED]: 'Report Technician RDV Failed',
};

/** Whether the customer keeps a late visit or postpones it: one decision at a time, which the vendor confirms. */
export class LateDecision {
  /** One for each visit. */
  private readonly sendings: SendingByKey<void, Decision>;
  private readonly notice: Fetched<boolean>;

  constructor(
    tracer: Tracer,
    private readonly visit: LateVisit,
  ) {
    const traceError = (error: unknown) => {
      if (!(error instanceof NotAccepted)) tracer.traceError(error, traceNames[this.sending.about!.status]);
    };
    this.sendings = new SendingByKey({ traceError }, '', (idRdv) =>
      keptAs(`late visit ${idRdv}`, (decision) => this.follow(decision)),
    );
    this.notice = new Fetched(tracer, 'Get Notice Failed');
    makeAutoObservable<this, 'sendings' | 'visit' | 'notice'>(this, {
      sending: false,
      sendings: false,
      visit: false,
      notice: false,
    });
  }

  get sending(): Sending<void, Decision> {
    return this.sendings.at(this.visit.routeParams.idRdv ?? '');
  }

  get status(): LateRdvStatus {
    const { about, isAccepted, isBusy } = this.sending;
    if (isBusy) return LateRdvStatus.LOADING;
    return (isAccepted && about?.status) || LateRdvStatus.NONE;
  }

  /** By the customer: the vendor has confirmed it, or no response came and the visit shows it. */
  get isPostponed(): boolean {
    const { about, end } = this.sending;
    if (about?.status !== LateRdvStatus.REPORTED || end?.outcome === 'refused') return false;
    return end?.outcome === 'accepted' || this.visit.routeParams.statut === AppointmentState.CANCELED;
  }

  /** The visit was booked again since. */
  get isOver(): boolean {
    const { dateRdv } = this.sending.about ?? {};
    const { dateRdv: current } = this.visit.routeParams;
    return !!dateRdv && !!current && dateRdv !== current;
  }

  /** The request resolves to the response's status. Tells whether the vendor accepted. */
  async send(
    status: Decision['status'],
    request: () => Promise<number>,
    telling?: Telling,
  ): Promise<boolean> {
    const { dateRdv } = this.visit.routeParams;
    const { outcome } = await this.sending.send(
      async () => {
        if ((await request()) !== acceptedStatus) throw new NotAccepted();
      },
      { ...this.follow({ status, dateRdv }), ...telling },
    );
    return outcome === 'accepted';
  }

  private follow(about: Decision): Followed<Decision> {
    const { notice, visit } = this;
    const readNotice = async () => {
      if (!(await visit.readNotice())) throw new Error('The notice of the visit could not be read');
      return true;
    };
    return {
      about,
      changes: [notice],
      read: () => notice.load(readNotice),
      // There is nothing to decide any more.
      isBooked: () => visit.routeParams.statut !== AppointmentState.DELAYED,
    };
  }

  reset(): void {
    this.sending.reset();
    this.notice.reset();
  }
}
