import { makeAutoObservable, observableRef } from 'mobx';

import { packageSession } from '@/core/session/packageSession';

import type { Followed, Kept } from './Order';

declare module '@/core/stores' {
  interface Stores {
    orderPaymentsStore: typeof orderPayments;
    sentOrdersStore: typeof sentOrders;
  }
}

/** How long the operator may take to book what was sent, in milliseconds: a day. */
const bookingTime = 24 * 60 * 60 * 1000;

/** That somebody paid, ordered, gave or booked something, and what. Nothing secret is kept of it. */
type SentOrder<What> = What & {
  /** In milliseconds since 1970. */
  sentAt: number;
  /** Somebody said so. The operator may take longer to book it. */
  isAccepted?: boolean;
};

/**
 * What was sent, and is not known to be refused or booked. It outlives the application: Android ends that whenever
 * another one needs the memory, such as the bank's own, which confirms a card.
 */
export class SentOrders<What extends object> {
  static readonly persisted = ['sentForms'];

  /** Called so since it held card forms alone. */
  sentForms: readonly SentOrder<What>[] = [];

  constructor() {
    makeAutoObservable(this, { sentForms: observableRef }, { autoBind: true });
  }

  /** Those that may still be booked. */
  which(isMeant: (order: SentOrder<What>) => boolean): SentOrder<What>[] {
    return this.sentForms.filter((order) => !isOver(order) && isMeant(order));
  }

  /** Returns when it was sent, by which it is known. */
  add(what: What): number {
    const others = this.which(() => true);
    const sentAt = Math.max(Date.now(), ...others.map((one) => one.sentAt + 1));
    this.sentForms = [...others, { ...what, sentAt }];
    return sentAt;
  }

  accept(isThis: (order: SentOrder<What>) => boolean): void {
    this.sentForms = this.sentForms.map((order) => (isThis(order) ? { ...order, isAccepted: true } : order));
  }

  /** Forgets those that were refused, or booked. */
  end(hasEnded: (order: SentOrder<What>) => boolean): void {
    if (this.sentForms.some(hasEnded)) this.sentForms = this.sentForms.filter((one) => !hasEnded(one));
  }

  reset(): void {
    this.sentForms = [];
  }
}

/** A clock that was set back makes nothing last longer. */
const isOver = ({ sentAt }: { sentAt: number }) => Math.abs(Date.now() - sentAt) > bookingTime;

/** What was paid for orders, each of which is one person's. */
export const orderPayments = new SentOrders<{ orderId: string }>();

/** All but what was paid by card: a sign-out ends it. */
export const sentOrders = new SentOrders<{ key: string; about: unknown }>();
packageSession.onEnd(sentOrders.reset);

/**
 * Has an `Order` outlive the application. The key names what it is about among all that can be sent. Installed
 * applications hold such records, so what `follow` reads from `about` stays readable.
 *
 *     new Order(tracer, 'give', keptAs('gift', follow));
 */
export function keptAs<About>(key: string, follow: (about: About) => Followed<About>): Kept<About> {
  const isThis = (order: { key: string }) => order.key === key;
  return {
    follow,
    get sent() {
      return sentOrders.which(isThis)[0] as SentOrder<{ about: About }> | undefined;
    },
    begin(about) {
      sentOrders.end(isThis);
      sentOrders.add({ key, about });
    },
    accept: () => sentOrders.accept(isThis),
    end: () => sentOrders.end(isThis),
  };
}
