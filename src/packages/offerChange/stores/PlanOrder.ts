import { makeAutoObservable, observableRef } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import { Sending } from '@/core/gateway/Sending';
import type { Followed, Following } from '@/core/gateway/Sending';
import { keptAs } from '@/core/gateway/SentRecords';

import type { CommercialOrder } from '../documents/types';
import { isUnderWay } from '../rules/orderStatus';
import type { OfferOptionStore } from './OfferOptionStore';
import type { OfferProposedStore } from './OfferProposedStore';
import type { LineChanges, OfferStore } from './OfferStore';
import { fetchLatestOrder, planIdOf } from './requests';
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

/** What is kept of an order. */
interface SentPlan {
  planId: string;
}

/** The order of a plan, and whether it stands. It outlives the basket that it was made from. */
export class PlanOrder {
  readonly preparation: Fetched<string>;
  /** Returns the order's number, if the confirmation has one. */
  readonly sending: Sending<string | undefined, SentPlan>;
  /** What the last order was made of, until its confirmation was read. */
  private plan: OrderedPlan | undefined = undefined;
  /** The line's, as it was read after the last order. */
  private readonly latestOrder: Fetched<CommercialOrder | undefined>;

  constructor(
    private readonly line: Line,
    private readonly offers: OfferStore,
  ) {
    const { contractId, tracer } = line;
    this.preparation = new Fetched(tracer, 'createCartAndParcours');
    this.latestOrder = new Fetched(tracer, 'fetchLatestOrder');
    const kept = keptAs<SentPlan>(`plan ${contractId}`, (about) => this.follow(about));
    this.sending = new Sending(tracer, 'createCartAndOrder', kept);
    makeAutoObservable<this, 'line' | 'offers' | 'plan'>(
      this,
      { line: false, offers: false, plan: observableRef },
      { autoBind: true },
    );
  }

  get orderId(): string | undefined {
    return this.sending.value;
  }

  get ordered(): OrderedPlan | undefined {
    return this.sending.isAccepted ? this.plan : undefined;
  }

  get isOrderable(): boolean {
    return !this.sending.isChecking && !this.offers.isIneligible;
  }

  /** Only an order proves that the plan is being changed: a debt makes the line ineligible too. */
  private get isOrdered(): boolean {
    const order = this.latestOrder.value;
    return this.offers.isIneligible && (this.sending.isAccepted || (!!order && isUnderWay(order)));
  }

  /** What the customer must know before they order. */
  get warning(): 'ordered' | 'unanswered' | 'ineligible' | 'error' | undefined {
    if (this.sending.isChecking) return undefined;
    if (this.isOrdered) return 'ordered';
    if (this.sending.isUnanswered || this.sending.mayStand) return 'unanswered';
    if (this.offers.isIneligible) return 'ineligible';
    return this.sending.hasFailed || this.preparation.hasFailed ? 'error' : undefined;
  }

  /** Prepares the next one, while the customer reads the conditions. */
  async prepare(request: () => Promise<string>): Promise<void> {
    if (this.sending.isBusy) return;
    this.dismiss();
    // The debt may have been paid since.
    if (this.offers.isIneligible) void this.offers.fetchConsultEligibilityMaintenanceOffer();
    await this.preparation.reload(request);
  }

  /** Resolves to whether this call is the one to show the confirmation. */
  async send(
    request: () => Promise<string | undefined>,
    plan: OrderedPlan,
    { lineChanges, ...ending }: OrderEnding,
  ): Promise<boolean> {
    if (!this.isOrderable || this.sending.isBusy) return false;
    this.preparation.reset();
    this.latestOrder.reset();
    this.plan = plan;
    const following = this.follow({ planId: plan.offer.id }, lineChanges);
    const { outcome } = await this.sending.send(request, { ...following, ...ending });
    return outcome === 'accepted';
  }

  reset(): void {
    this.preparation.reset();
    this.plan = undefined;
    this.dismiss();
  }

  private follow(about: SentPlan, lineChanges?: LineChanges): Followed<SentPlan> {
    const { changes, read } = this.offers.changedWith(lineChanges);
    return {
      about,
      changes,
      // It only tells why the line is ineligible, so nobody waits for it.
      alsoShownBy: [this.latestOrder],
      read: async () => {
        await this.latestOrder.load(() => fetchLatestOrder(this.line, this.line.personId));
        await read();
      },
      isBooked: () =>
        this.isOrdered && (this.sending.isAccepted || planIdOf(this.latestOrder.value) === about.planId),
    };
  }

  /** An order that stands, or may stand, is remembered, whatever is thrown away. */
  private dismiss(): void {
    const { isAccepted, isChecking, mayStand } = this.sending;
    const stands = isAccepted && (isChecking || this.offers.isIneligible);
    if (!stands && !mayStand) this.sending.dismiss();
  }
}
