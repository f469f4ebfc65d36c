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

type NewForm<What> = Omit<SentForm<What>, 'sentAt' | 'isAccepted'>;

/** A card form that the customer looks at. Whoever leaves it unsent can't have paid. */
export interface OpenForm {
  isSent(): boolean;
  /** The customer sent it: from now on they may have paid. */
  send(): void;
  /** The provider's words. The operator's may come much later. */
  accept(): void;
  refuse(): void;
}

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

  /** Nothing is kept of a form that is opened, as long as it isn't sent. */
  open(form: NewForm<What>): OpenForm {
    let sentAt: number | undefined;
    const isThis = (one: SentForm<What>) => one.sentAt === sentAt;
    const send = () => void (sentAt ??= this.add(form));
    return {
      isSent: () => sentAt !== undefined,
      send,
      accept: () => {
        send();
        this.markAccepted(isThis);
      },
      refuse: () => this.end(isThis),
    };
  }

  /** Forgets those that were refused, or booked. */
  end(hasEnded: (form: SentForm<What>) => boolean): void {
    if (this.sentForms.some(hasEnded)) this.sentForms = this.sentForms.filter((form) => !hasEnded(form));
  }

  reset(): void {
    this.sentForms = [];
  }

  /** Returns when it was sent, by which it is known. */
  private add(form: NewForm<What>): number {
    const others = this.sentForms.filter((one) => !isOver(one));
    const sentAt = Math.max(Date.now(), ...others.map((one) => one.sentAt + 1));
    this.sentForms = [...others, { ...form, sentAt } as SentForm<What>];
    return sentAt;
  }

  private markAccepted(isThis: (form: SentForm<What>) => boolean): void {
    this.sentForms = this.sentForms.map((form) => (isThis(form) ? { ...form, isAccepted: true } : form));
  }
}

/** A clock that was set back makes nothing last longer. */
const isOver = ({ sentAt }: { sentAt: number }) => Math.abs(Date.now() - sentAt) > bookingTime;
