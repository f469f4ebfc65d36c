import { makeAutoObservable } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import { Order } from '@/core/gateway/Order';
import type { Following } from '@/core/gateway/Order';

import type { CommercialOrder } from '../documents/types';
import { isUnderWay } from '../rules/orderStatus';
import type { OfferOptionStore } from './OfferOptionStore';
import type { OfferProposedStore } from './OfferProposedStore';
import type { LineChanges, OfferStore } from './OfferStore';
import { fetchLatestOrder } from './requests';
import type { Line } from './requests';

/** What was ordered, whichever plan and options are chosen since. */
interface OrderedPlan {
  offer: OfferProposedStore;
  options: OfferOptionStore[];
}

/** What the screen and the host add to the order. */
export interface OrderEnding extends Pick<Following<string | undefined>, 'isThere' | 'news'> {
  lineChanges?: LineChanges | undefined;
}

/** The order of a plan, and whether it stands. It outlives the basket that it was made from. */
export class PlanOrder {
  readonly preparation: Fetched<string>;
  /** Returns the order's number, if the confirmation has one. */
  readonly order: Order<string | undefined, OrderedPlan>;
  /** The line's, as it was read after the last order. */
  private readonly latestOrder: Fetched<CommercialOrder | undefined>;

  constructor(
    private readonly line: Line,
    private readonly offers: OfferStore,
  ) {
    this.preparation = new Fetched(line.tracer, 'createCartAndParcours');
    this.order = new Order(line.tracer, 'createCartAndOrder');
    this.latestOrder = new Fetched(line.tracer, 'fetchLatestOrder');
    makeAutoObservable<this, 'line' | 'offers'>(this, { line: false, offers: false }, { autoBind: true });
  }

  get orderId(): string | undefined {
    return this.order.value;
  }

  get ordered(): OrderedPlan | undefined {
    return this.order.isAccepted ? this.order.about : undefined;
  }

  get isOrderable(): boolean {
    return !this.order.isChecking && !this.offers.isIneligible;
  }

  /** Only an order proves that the plan is being changed: a debt makes the line ineligible too. */
  private get isOrdered(): boolean {
    const order = this.latestOrder.value;
    return this.offers.isIneligible && (this.order.isAccepted || (!!order && isUnderWay(order)));
  }

  /** What the customer must know before they order. */
  get warning(): 'ordered' | 'unanswered' | 'ineligible' | 'error' | undefined {
    if (this.order.isChecking) return undefined;
    if (this.isOrdered) return 'ordered';
    if (this.order.isUnanswered) return 'unanswered';
    if (this.offers.isIneligible) return 'ineligible';
    return this.order.hasFailed || this.preparation.hasFailed ? 'error' : undefined;
  }

  /** Prepares the next one, while the customer reads the conditions. */
  async prepare(request: () => Promise<string>): Promise<void> {
    if (this.order.isBusy) return;
    this.dismiss();
    // The debt may have been paid since.
    if (this.offers.isIneligible) void this.offers.fetchConsultEligibilityMaintenanceOffer();
    await this.preparation.reload(request);
  }

  /** Resolves to whether this call is the one to show the confirmation. */
  async send(
    request: () => Promise<string | undefined>,
    about: OrderedPlan,
    { lineChanges, ...ending }: OrderEnding,
  ): Promise<boolean> {
    if (this.offers.isIneligible) return false;
    this.preparation.reset();
    const { changes, read } = this.offers.changedWith(lineChanges);
    const send = () => {
      this.latestOrder.reset();
      return request();
    };
    const { outcome } = await this.order.send(send, {
      ...ending,
      about,
      changes,
      // It only tells why the line is ineligible, so nobody waits for it.
      alsoShownBy: [this.latestOrder],
      read: async () => {
        await this.latestOrder.load(() => fetchLatestOrder(this.line, this.line.personId));
        await read();
      },
      isBooked: () => this.isOrdered,
    });
    return outcome === 'accepted';
  }

  reset(): void {
    this.preparation.reset();
    this.dismiss();
  }

  /** An order that may stand is remembered, whatever is thrown away. */
  private dismiss(): void {
    if (!this.order.isUnanswered) this.order.dismiss();
  }
}
