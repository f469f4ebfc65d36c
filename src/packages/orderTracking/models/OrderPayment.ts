import { makeAutoObservable, observableRef } from 'mobx';

import { readAnswer } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { Order as Operation } from '@/core/gateway/Order';
import { tracerOf } from '@/packages/kit';
import type { LoggerHandler } from '@/packages/kit';

import { isWithoutPayment, withoutErrors } from '../documents/gateway';
import { getInitialPayment, getPaymentMethods } from '../documents/payment';
import type { InitialPayment, OrderRecord } from '../types';
import type { Purchases } from './Purchases';

interface PayableOrder {
  id: string;
  logger?: LoggerHandler;
  orderDetails: OrderRecord;
  purchases: Purchases;
  boxOffer?: { principalOffer?: { id?: string | null } };
}

/** What is to pay for an order. Only the back end's word ends that: no failure does. */
export class OrderPayment {
  /** From the press on "pay" to the provider's word. An order of 0 € needs none. */
  readonly sending: Operation;
  /** What the booking of the visit said was left to pay. */
  paymentInfos: InitialPayment | null = null;
  /** Null stands for an order that has no payment. */
  readonly modes: Fetched<string[] | null>;
  readonly initial: Fetched<InitialPayment>;

  constructor(private readonly order: PayableOrder) {
    this.sending = new Operation(tracerOf(order.logger), 'createTicket');
    this.modes = new Fetched(tracerOf(order.logger), 'getPaymentMethods');
    this.initial = new Fetched(tracerOf(order.logger), 'getInitialPayment');
    makeAutoObservable<this, 'order'>(
      this,
      { order: false, paymentInfos: observableRef },
      { autoBind: true },
    );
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
