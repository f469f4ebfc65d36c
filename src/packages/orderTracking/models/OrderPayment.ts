import { makeAutoObservable, observableRef } from 'mobx';

import { readAnswer } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { Sending } from '@/core/gateway/Sending';
import type { Followed } from '@/core/gateway/Sending';
import { orderPayments } from '@/core/gateway/SentRecords';
import { tracerOf } from '@/packages/kit';
import type { LoggerHandler } from '@/packages/kit';

import { isWithoutPayment, withoutErrors } from '../documents/gateway';
import { getInitialPayment, getPaymentMethods } from '../documents/payment';
import type { InitialPayment, OrderRecord } from '../types';
import type { Purchases } from './Purchases';

interface PayableOrder {
  id: string;
  isSettled: boolean;
  follow: (about: undefined, isBooked: () => boolean) => Followed;
  logger?: LoggerHandler;
  orderDetails: OrderRecord;
  purchases: Purchases;
  boxOffer?: { principalOffer?: { id?: string | null } };
}

/** The card forms that were sent for an order, also by an earlier run, and that may still be booked. */
export const sentFormsOf = ({ id }: { id: string }) => orderPayments.which(({ orderId }) => orderId === id);

/** What is to pay for an order. Only the back end's word ends that: no failure does. */
export class OrderPayment {
  /** From the press on "pay" to the provider's word. An order of 0 € needs none. */
  readonly sending: Sending;
  /** What the booking of the visit said was left to pay. */
  paymentInfos: InitialPayment | null = null;
  /** Null stands for an order that has no payment. */
  readonly modes: Fetched<string[] | null>;
  readonly initial: Fetched<InitialPayment>;

  constructor(private readonly order: PayableOrder) {
    const [form] = sentFormsOf(order);
    const sent = form && { ...form, about: undefined };
    this.sending = new Sending(tracerOf(order.logger), 'createTicket', {
      sent,
      follow: () => this.follow(),
    });
    this.modes = new Fetched(tracerOf(order.logger), 'getPaymentMethods');
    this.initial = new Fetched(tracerOf(order.logger), 'getInitialPayment');
    makeAutoObservable<this, 'order'>(
      this,
      { order: false, paymentInfos: observableRef },
      { autoBind: true },
    );
  }

  follow(): Followed {
    const followed = this.order.follow(undefined, () => this.order.isSettled);
    const read = () => followed.read().then(() => this.endBooked());
    return { ...followed, read };
  }

  /** Once the order shows its payment, there is nothing to ask any more. */
  endBooked(): void {
    if (this.order.isSettled) orderPayments.end(({ orderId }) => orderId === this.order.id);
  }

  get noPaymentNeeded(): boolean {
    return this.modes.value === null;
  }

  /** Undefined as long as nobody has said it. */
  get amount(): number | undefined {
    return (
      (this.initial.value ?? this.paymentInfos)?.montant ??
      this.order.orderDetails.paiementInitial?.montant ??
      undefined
    );
  }

  get shouldBePayed(): boolean {
    return !this.noPaymentNeeded && this.amount !== 0;
  }

  async load(): Promise<void> {
    await Promise.all([this.fetchPaymentModes(), this.fetchInitialPayment()]);
  }

  async fetchPaymentModes(): Promise<string[] | null> {
    await this.modes.reload(async () => {
      const answer = await getPaymentMethods({ orderId: this.order.id });
      if (isWithoutPayment(answer)) return null;
      return readAnswer(answer, (data) => data.consulterModesPaiementPourCommande?.modesPaiements ?? []);
    });
    return this.modes.value ?? null;
  }

  /** Only a box has a payment of its own, which the booking of its visit may have changed. */
  async fetchInitialPayment(): Promise<InitialPayment | null> {
    const { id: orderId, boxOffer, purchases } = this.order;
    if (!boxOffer?.principalOffer?.id) return null;
    await this.initial.reload(async () => {
      const data = withoutErrors(
        await getInitialPayment({ orderId, offerId: purchases.principalBoxOfferId }),
      );
      return (
        data.consulterEligibiliteFixe?.paiementInitial ??
        data.consulterCommandeCommerciale?.paiementInitial ??
        {}
      );
    });
    return this.initial.isLoaded ? (this.initial.value ?? null) : null;
  }

  takeBookingResult(paymentInfos: InitialPayment, noPaymentNeeded: boolean): void {
    this.paymentInfos = paymentInfos;
    this.initial.reset();
    if (noPaymentNeeded) this.modes.set(null);
  }
}
