import { makeAutoObservable } from 'mobx';

import { Refusal } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { Sending } from '@/core/gateway/Sending';
import type { Following } from '@/core/gateway/Sending';
import type { Tracer } from '@/core/gateway/settle';

import { AppointmentState, LateRdvStatus } from './types';
import type { VisitParams } from './types';

/** The only status with which the vendor accepts a decision. */
export const acceptedStatus = 200;

export type Decision = LateRdvStatus.KEPT | LateRdvStatus.REPORTED;

/** How whoever has left the screen hears of the end. */
export type Telling<Value = Decision, About = Value> = Pick<Following<Value, About>, 'isThere' | 'news'>;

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
  readonly sending: Sending<Decision, Decision>;
  private readonly notice: Fetched<boolean>;

  constructor(
    tracer: Tracer,
    private readonly visit: LateVisit,
  ) {
    const traceError = (error: unknown) => {
      if (!(error instanceof NotAccepted)) tracer.traceError(error, traceNames[this.sending.about!]);
    };
    this.sending = new Sending({ traceError }, '');
    this.notice = new Fetched(tracer, 'Get Notice Failed');
    makeAutoObservable<this, 'visit' | 'notice'>(this, { sending: false, visit: false, notice: false });
  }

  get status(): LateRdvStatus {
    return this.sending.isBusy ? LateRdvStatus.LOADING : (this.sending.value ?? LateRdvStatus.NONE);
  }

  /** By the customer: the vendor has confirmed it, or no response came and the visit shows it. */
  get isPostponed(): boolean {
    const { about, end } = this.sending;
    if (about !== LateRdvStatus.REPORTED || end?.outcome === 'refused') return false;
    return end?.outcome === 'accepted' || this.visit.routeParams.statut === AppointmentState.CANCELED;
  }

  /** The request resolves to the response's status. Tells whether the vendor accepted. */
  async send(decision: Decision, request: () => Promise<number>, telling?: Telling): Promise<boolean> {
    const { notice, visit } = this;
    const readNotice = async () => {
      if (!(await visit.readNotice())) throw new Error('The notice of the visit could not be read');
      return true;
    };
    const { outcome } = await this.sending.send(
      async () => {
        if ((await request()) !== acceptedStatus) throw new NotAccepted();
        return decision;
      },
      {
        about: decision,
        changes: [notice],
        read: () => notice.load(readNotice),
        isBooked: () => visit.routeParams.statut !== AppointmentState.DELAYED,
        ...telling,
      },
    );
    return outcome === 'accepted';
  }

  reset(): void {
    this.sending.reset();
    this.notice.reset();
  }
}
