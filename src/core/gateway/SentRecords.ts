import { makeAutoObservable, observableRef } from 'mobx';

import { packageSession } from '@/core/session/packageSession';

import type { Followed, Kept } from './Sending';

declare module '@/core/stores' {
  interface Stores {
    orderPaymentsStore: typeof orderPayments;
    sentRecordsStore: typeof sentRecords;
  }
}

/** How long the operator may take to book what was sent, in milliseconds: a day. */
const bookingTime = 24 * 60 * 60 * 1000;

/** That somebody paid, ordered, gave or booked something, and what. Nothing secret is kept of it. */
type SentRecord<What> = What & {
  /** In milliseconds since 1970. */
  sentAt: number;
  /** Somebody said so. The operator may take longer to book it. */
  isAccepted?: boolean;
};

/**
 * What was sent, and is not known to be refused or booked. It outlives the application: Android ends that whenever
 * another one needs the memory, such as the bank's own, which confirms a card.
 */
export class SentRecords<What extends object> {
  static readonly persisted = ['sentForms'];

  /** Called so since it held card forms alone. */
  sentForms: readonly SentRecord<What>[] = [];

  constructor() {
    makeAutoObservable(this, { sentForms: observableRef }, { autoBind: true });
  }

  /** Those that may still be booked. */
  which(isMeant: (record: SentRecord<What>) => boolean): SentRecord<What>[] {
    return this.sentForms.filter((record) => !isOver(record) && isMeant(record));
  }

  /** Returns when it was sent, by which it is known. */
  add(what: What): number {
    const others = this.which(() => true);
    const sentAt = Math.max(Date.now(), ...others.map((one) => one.sentAt + 1));
    this.sentForms = [...others, { ...what, sentAt }];
    return sentAt;
  }

  accept(isThis: (record: SentRecord<What>) => boolean): void {
    this.sentForms = this.sentForms.map((record) =>
      isThis(record) ? { ...record, isAccepted: true } : record,
    );
  }

  /** Forgets those that were refused, or booked. */
  end(hasEnded: (record: SentRecord<What>) => boolean): void {
    if (this.sentForms.some(hasEnded)) this.sentForms = this.sentForms.filter((one) => !hasEnded(one));
  }

  reset(): void {
    this.sentForms = [];
  }
}

/** A clock that was set back makes nothing last longer. */
const isOver = ({ sentAt }: { sentAt: number }) => Math.abs(Date.now() - sentAt) > bookingTime;

/** What was paid for orders, each of which is one person's. */
export const orderPayments = new SentRecords<{ orderId: string }>();

/** All but what was paid by card: a sign-out ends it. */
export const sentRecords = new SentRecords<{ key: string; about: unknown }>();
packageSession.onEnd(sentRecords.reset);

/**
 * Has a `Sending` outlive the application. The key names what it is about among all that can be sent. Installed
 * applications hold such records, so what `follow` reads from `about` stays readable.
 *
 *     new Sending(tracer, 'give', keptAs('gift', follow));
 */
export function keptAs<About>(key: string, follow: (about: About) => Followed<About>): Kept<About> {
  const isThis = (record: { key: string }) => record.key === key;
  const last = () => sentRecords.which(isThis).at(-1);
  return {
    follow,
    get sent() {
      return last() as SentRecord<{ about: About }> | undefined;
    },
    begin: (about) => void sentRecords.add({ key, about }),
    accept: () => sentRecords.accept(isThis),
    refuse() {
      const refused = last();
      sentRecords.end((record) => record === refused);
    },
    end: () => sentRecords.end(isThis),
  };
}
