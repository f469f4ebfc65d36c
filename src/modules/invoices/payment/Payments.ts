import { makeAutoObservable, observableRef } from 'mobx';

import { Sending } from '@/core/gateway/Sending';
import type { Followed, Kept } from '@/core/gateway/Sending';
import { SentRecords } from '@/core/gateway/SentRecords';
import type { Tracer } from '@/core/gateway/settle';

import type { PAYMENT_STATUS } from '../constants';
import type { ProviderPage } from './ProviderPage';

/** What one payment settles. */
export interface Payable {
  accountId: string;
  /** Absent when it is all that the account owes. */
  invoiceId?: string | undefined;
  /** The ids of its sums: a payment of the whole account settles those of several invoices. */
  sums: string[];
}

/** The same with what was owed at the press, in euros. */
export type Charge = Payable & { owed: number };

type PaymentSending = Sending<PAYMENT_STATUS, Charge>;

const overlap = (some: readonly string[], others: readonly string[]) =>
  some.some((id) => others.includes(id));

/** The person's payments by card. Each concerns the sums that it settles, and no other invoice of their account. */
export class Payments {
  readonly forms = new SentRecords<Charge & { personId: string }>();
  /** The one that was opened last. */
  providerPage: ProviderPage | undefined = undefined;
  private sendings: readonly PaymentSending[] = [];

  constructor(
    private readonly tracer: Tracer,
    private readonly getPersonId: () => string,
  ) {
    makeAutoObservable<this, 'getPersonId' | 'sendings' | 'tracer'>(
      this,
      { forms: false, getPersonId: false, sendings: observableRef, providerPage: false, tracer: false },
      { autoBind: true },
    );
  }

  /** Those of any of these sums that were sent in this run. */
  sendingsOf(sums: readonly string[]): PaymentSending[] {
    return this.sendings.filter(({ about }) => about && overlap(about.sums, sums));
  }

  /**
   * One of them has ended, and what is owed since was not read yet, or doesn't show it. One that the provider accepted is
   * waited for as long as it may be booked, also by the next run.
   */
  isChecking(sums: readonly string[]): boolean {
    return (
      this.sendingsOf(sums).some((sending) => sending.isChecking) ||
      this.formsOf(sums).some(({ isAccepted }) => isAccepted)
    );
  }

  /** A new sending in the place of those before it; none while one of them is under way, or is checked. */
  begin(sums: readonly string[]): PaymentSending | undefined {
    const earlier = this.sendingsOf(sums);
    if (this.isChecking(sums) || earlier.some(({ isBusy }) => isBusy)) return undefined;
    const sending = this.createSending();
    const others = this.sendings.filter((one) => one.about && !earlier.includes(one));
    this.sendings = [...others, sending];
    return sending;
  }

  /** Goes on following those that an earlier run has sent, or the same person before a sign-out. */
  resume(follow: (charge: Charge) => Followed<Charge>): void {
    const id = this.getPersonId();
    const others = this.forms.which(({ personId, sums }) => personId === id && !this.sendingsOf(sums).length);
    if (others.length === 0) return;
    this.sendings = [
      ...this.sendings,
      ...others.map((sent) => this.createSending({ sent: { ...sent, about: sent }, follow })),
    ];
  }

  private createSending(kept?: Kept<Charge>): PaymentSending {
    return new Sending(this.tracer, 'Payment Api Call', kept);
  }

  /** How the payments of these sums stand, for their button. Those whose form an earlier run sent count too. */
  stateOf(sums: readonly string[]) {
    const forms = this.formsOf(sums);
    const isBusy = this.sendingsOf(sums).some((sending) => sending.isBusy);
    return {
      isBusy,
      isChecking: this.isChecking(sums),
      isAccepted: forms.some((form) => form.isAccepted),
      /** A form was sent, and nothing that was read since shows its payment. */
      mayStand: !isBusy && forms.length > 0,
    };
  }

  /** What was sent stays for its person. */
  reset(): void {
    this.providerPage = undefined;
    this.sendings = [];
  }

  private formsOf(sums: readonly string[]) {
    const id = this.getPersonId();
    return this.forms.which((form) => form.personId === id && overlap(form.sums, sums));
  }
}

export type PaymentState = ReturnType<Payments['stateOf']>;
