import { makeAutoObservable, observableRef } from 'mobx';

/** How long the operator may take to book a card payment, in milliseconds: a day. */
const bookingTime = 24 * 60 * 60 * 1000;

/** That somebody sent a card form, and for what. Nothing of the form itself is kept. */
export type SentForm<What> = What & {
  personId: string;
  /** What was to be paid, in euros. */
  owed: number;
  /** In milliseconds since 1970. */
  sentAt: number;
  /** The provider said so. The operator may take longer. */
  isAccepted?: boolean;
};

/**
 * The card forms that were sent, and whose payment nothing shows that was read since. They outlive the application: the
 * bank's own comes to the front to confirm a card, which is just when Android ends ours.
 */
export class SentForms<What extends object> {
  static readonly persisted = ['sentForms'];

  sentForms: readonly SentForm<What>[] = [];

  constructor() {
    makeAutoObservable(this, { sentForms: observableRef }, { autoBind: true });
  }

  /** Those of a person that may still be booked. */
  of(personId: string): SentForm<What>[] {
    return this.sentForms.filter((form) => form.personId === personId && !isOver(form));
  }

  /** Returns what `accept` and `end` know it by. */
  add(form: Omit<SentForm<What>, 'sentAt' | 'isAccepted'>): number {
    const others = this.sentForms.filter((one) => !isOver(one));
    const sentAt = Math.max(Date.now(), ...others.map((one) => one.sentAt + 1));
    this.sentForms = [...others, { ...form, sentAt } as SentForm<What>];
    return sentAt;
  }

  accept(sentAt: number): void {
    this.sentForms = this.sentForms.map((one) =>
      one.sentAt === sentAt ? { ...one, isAccepted: true } : one,
    );
  }

  /** Forgets those that were refused, or booked. */
  end(hasEnded: (form: SentForm<What>) => boolean): void {
    if (this.sentForms.some(hasEnded)) this.sentForms = this.sentForms.filter((form) => !hasEnded(form));
  }

  reset(): void {
    this.sentForms = [];
  }
}

/** A clock that was set back makes nothing last longer. */
const isOver = ({ sentAt }: { sentAt: number }) => Math.abs(Date.now() - sentAt) > bookingTime;
