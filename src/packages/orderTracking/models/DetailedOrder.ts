/*
 * Joins what the list knows of an order with the detail read for it, and derives from both what
 * the order shows and still allows. `fetchDetails` and `refresh` fill one `Fetched`; a reaction to
 * its value then updates the offer stores, on which many getters rest. Cancelling and paying each
 * have a sending of their own, and `follow` describes which readings show whether such an action
 * took effect.
 */
import isEmpty from 'lodash/isEmpty';
import omitBy from 'lodash/omitBy';
import sortBy from 'lodash/sortBy';
import { makeObservable, observableRef, reaction } from 'mobx';

import { readAnswer } from '@/core/gateway/ask';
import { hasFailedField } from '@/core/gateway/failedItems';
import { Fetched } from '@/core/gateway/Fetched';
import { Sending } from '@/core/gateway/Sending';
import type { Followed } from '@/core/gateway/Sending';
import { keptAs } from '@/core/gateway/SentRecords';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';
import { tracerOf } from '@/packages/kit';
import { getObservableList } from '@/packages/shared-helpers';

import { hasRel, isAwaited, perform, withoutErrors } from '../documents/gateway';
import type { Telling } from '../documents/gateway';
import { cancelOrder, getOrderDetails, getSim } from '../documents/orders';
import { ActeurCreateur, BoxEligibilityStatus, OrderActions, OrderStep, OrderStepStatus } from '../enums';
import { getOfferEvents } from '../rules/events';
import { isBoxOffer } from '../rules/offers';
import { getOrderStepStatus, getSaleChannel, isHybridSale } from '../rules/order';
import type { OrderRecord, Path } from '../types';
import { createOfferStore } from './OfferStore';
import type { OfferStore } from './OfferStore';
import { Order } from './Order';
import type { ModelOptions } from './Order';
import { OrderPayment } from './OrderPayment';
import type { OrdersStore } from './OrdersStore';
import { Purchases } from './Purchases';

interface DetailsOptions {
  withCredit?: boolean;
  isCdc?: boolean;
}

export interface DetailedOrderOptions extends ModelOptions<OrderRecord> {
  /** The list that shows it too. */
  orders?: Pick<OrdersStore, 'fetchData' | 'list'>;
}

/**
 * `isCreditKnown` says that some answer has covered the credit. It survives later readings that
 * didn't ask for it.
 */
type Detail = OrderRecord & { isCreditKnown?: boolean };

/** What is left is the operator's word: a null says "none". */
const withoutFailed = (record: Maybe<OrderRecord>): OrderRecord =>
  omitBy(record, (value, name) => value === null && hasFailedField(record, name as keyof OrderRecord));

/** An order in full, and what can be done about it. */
export class DetailedOrder extends Order {
  /** The same stores through every reload, since screens keep state on them. */
  offers: OfferStore[] = [];
  /**
   * Field initializers run after `super` has returned, so the logger handed to `Order` can be used
   * here.
   */
  readonly detail = new Fetched<Detail>(tracerOf(this.logger), 'getOrderDetails');
  readonly cancellation: Sending;
  /**
   * Created before the constructor body runs: `orders`, `cancellation` and `payment` are not set
   * yet while `Purchases` is being built.
   */
  readonly purchases: Purchases = new Purchases(this);
  readonly payment: OrderPayment;
  /**
   * The options of the latest request, which `refresh` repeats.
   */
  private asked: Required<DetailsOptions> = { withCredit: false, isCdc: false };

  private readonly orders: DetailedOrderOptions['orders'];

  constructor({ orders, ...options }: DetailedOrderOptions) {
    super(options);
    // Set before the sendings are made, because `follow` reads it.
    this.orders = orders;
    this.cancellation = new Sending(
      tracerOf(this.logger),
      'cancelOrder',
      keptAs(`cancellation ${this.id}`, () => this.follow(undefined, () => this.isCanceled)),
    );
    this.payment = new OrderPayment(this);
    // `false` keeps a field out of MobX. `offers` is tracked by reference: assigning a new array
    // notifies observers, changing the array in place does not.
    const overrides = { listed: false, asked: false, offers: observableRef, orders: false };
    makeObservable(this, { ...getObservableList(this), ...overrides });
    // Runs when the value changes, not at the start, so `offers` stays empty until a first detail
    // arrives. It is state and not a computed value because the stores must outlive each reading.
    reaction(
      () => this.detail.value,
      () => this.takeDetail(),
    );
  }

  get orderDetails(): OrderRecord {
    return this.detail.value ?? {};
  }

  override get order(): OrderRecord {
    // Where both have a field the detail wins, even with a null.
    return { ...this.listed, ...this.orderDetails };
  }

  get storeStatus(): StoreStatus {
    return this.detail.status;
  }

  get email(): string {
    return this.orderDetails.email ?? '';
  }

  get billingAddress() {
    return this.orderDetails.adresseFacturation;
  }

  get documents() {
    return this.orderDetails.documents?.documents ?? [];
  }

  get linksList() {
    return this.orderDetails._linksList;
  }

  get creator() {
    return this.orderDetails.acteurCreateur;
  }

  get mobileOffer(): OfferStore | undefined {
    return this.offers.find(({ isMobile }) => isMobile);
  }

  get boxOffer(): OfferStore | undefined {
    return this.offers.find(({ isBox }) => isBox);
  }

  get accessoriesOffer(): OfferStore | undefined {
    return this.offers.find(({ isAccessories }) => isAccessories);
  }

  get isMixte(): boolean {
    return !!this.mobileOffer && !!this.boxOffer;
  }

  get isHybride(): boolean {
    return isHybridSale(this.orderDetails);
  }

  get isSuiviHybride(): boolean {
    return isHybridSale(this.boxOffer?.boxEligibility ?? {});
  }

  get saleChannel(): string {
    return getSaleChannel(this.orderDetails);
  }

  get saleChannelTag(): string {
    // An order created by a person is 'WEB' even if it is hybrid; only the others are told apart
    // by that.
    if (this.creator?.type === ActeurCreateur.PERSONNE) return 'WEB';
    return this.isHybride ? 'TLV-HYB' : 'TLV-REC';
  }

  /** Both are "" unless both are known. */
  get deliveryDates() {
    // The two dates may come from different offers: if the box has only the earlier one and the
    // mobile offer only the later one, they still form a pair.
    const dates = this.offers.map(({ date }) => date);
    const earlier = dates.find(({ estimatedDate }) => estimatedDate)?.estimatedDate;
    const later = dates.find(({ estimatedDateLater }) => estimatedDateLater)?.estimatedDateLater;
    return earlier && later
      ? { estimatedDateEarlier: earlier, estimatedDateLater: later }
      : { estimatedDateEarlier: '', estimatedDateLater: '' };
  }

  get hasPendingPayment(): boolean {
    // The reading may lag behind what was just done, so an accepted payment or cancellation counts
    // before the order shows it.
    return this.isDue && this.isCancellable && !isAwaited(this.payment.sending);
  }

  /** By the order as it was read last. */
  get isDue(): boolean {
    return this.due === true;
  }

  /** It was paid, or asks for nothing. What could not be read says neither. */
  get isSettled(): boolean {
    return this.due === false;
  }

  /**
   * Has three answers, and undefined makes both `isDue` and `isSettled` false. The order of the
   * checks matters: an action to pay decides first, then a finished payment step or a
   * cancellation, and only then the eligibility of the box.
   */
  private get due(): boolean | undefined {
    if (hasRel(this.orderDetails._actionsList, OrderActions.PAY_ORDER)) return true;
    // A box stays eligible once it is paid for.
    const isPaid = getOrderStepStatus(this.order, OrderStep.PAYMENT) === OrderStepStatus.DONE;
    if (isPaid || this.isCanceled) return false;
    const path = this.boxOffer?.offer;
    // Without the actions or the eligibility, a "no" would wrongly pass for "settled".
    if (!this.areActionsKnown || hasFailedField(path, 'consulterEligibiliteFixe')) return undefined;
    return path?.consulterEligibiliteFixe?.eligibiliteStatut === BoxEligibilityStatus.OK;
  }

  /** Otherwise nobody knows what the order still allows. */
  get areActionsKnown(): boolean {
    // A null counts as known, since `withoutFailed` has already dropped the nulls that stand for a
    // failure.
    return this.orderDetails._actionsList !== undefined;
  }

  get deadlineForPayment(): Date | null {
    const deadline = this.boxOffer?.boxEligibility?.paiementInitial?.dateLimitePaiement;
    return deadline ? new Date(deadline) : null;
  }

  /** False from the acceptance of a cancellation on. */
  get isCancellable(): boolean {
    return !isAwaited(this.cancellation);
  }

  /**
   * The back end's word on cancelling, whereas `isCancellable` only looks at the cancellation sent
   * from here.
   */
  get hasCancelOrderAction(): boolean {
    return hasRel(this.orderDetails._actionsList, 'annulerCommande');
  }

  get cancelReasons(): string[] {
    return this.orderDetails._actions?.annulerCommande?.input?.listeMotifs ?? [];
  }

  getOfferById = (id: string | undefined): OfferStore | null =>
    this.offers.find((offer) => offer.id === id) ?? null;

  /**
   * Looks for an item bought within an offer, while `getOfferById` compares the id of the offer
   * itself.
   */
  getOfferByBuyingOfferId = (id: string): OfferStore | null =>
    this.offers.find(({ offer }) => offer.offresAcheteesParcours?.some((bought) => bought.id === id)) ?? null;

  /**
   * The inner call is the imported function of the same name, not this property.
   */
  getOfferEvents = (pathId: string) => getOfferEvents(this.orderDetails, pathId);

  /** Sends nothing while the order is current, and joins a request under way, unless the credit is missing. */
  fetchDetails({ withCredit = false, isCdc = false }: DetailsOptions = {}): Promise<boolean> {
    // During a request, what counts is what it asked for; otherwise, what the value holds. A
    // detail loaded without credit is thus marked stale when the credit is wanted, and `load`
    // sends again.
    const isCreditComing = this.detail.isLoading ? this.asked.withCredit : this.detail.value?.isCreditKnown;
    if (withCredit && !isCreditComing) this.detail.markStale();
    return this.detail.load(() => this.requestDetails({ withCredit, isCdc }));
  }

  /** For a visit: the next `fetchDetails` reads the order again, unless it is being read. */
  markStale(): void {
    // A reading that is under way or has failed is left as it is.
    if (this.storeStatus === StoreStatus.ONLINE) this.detail.markStale();
  }

  /** Always sends, as the last request did. */
  refresh(): Promise<boolean> {
    // Before any request these are the defaults: no credit, and `isCdc` false.
    return this.detail.reload(() => this.requestDetails(this.asked));
  }

  /**
   * The reading is made for this call and not kept, so each call with an iccid sends a request. A
   * failure and an unknown SIM both give null.
   */
  async fetchConsultSim(iccid: string) {
    if (!iccid) return null;
    const sim = new Fetched<Awaited<ReturnType<typeof getSim>>['data']>(tracerOf(this.logger), 'getSim');
    await sim.load(async () => withoutErrors(await getSim({ iccid })));
    return sim.value?.consulterSim ?? null;
  }

  /** What shows whether something that was done to the order, or to a part of it, stands. */
  follow<About = undefined>(about: About, isBooked?: () => boolean): Followed<About> {
    return {
      about,
      changes: [this.detail],
      alsoShownBy: this.orders ? [this.orders.list] : [],
      // The list shows the same order, so both are read again to keep them in step. Without a list
      // only the order is read.
      read: () => Promise.all([this.refresh(), this.orders?.fetchData()]),
      ...(isBooked && { isBooked }),
    };
  }

  cancel(reason: string, telling: Telling) {
    const send = () => cancelOrder({ orderId: this.id, reason });
    // `telling` is spread last, so its fields win over those of `follow`.
    return perform(this.cancellation, send, { ...this.follow(undefined, () => this.isCanceled), ...telling });
  }

  private async requestDetails(options: Required<DetailsOptions>) {
    // Noted before the first await, so that a `fetchDetails` made meanwhile can see whether the
    // credit is coming.
    this.asked = options;
    const answer = await getOrderDetails({ orderId: this.id, ...options });
    return readAnswer(answer, (data): Detail | undefined => {
      const { consulterSuiviCommandeCommerciale: followUp, consulterCommandeCommerciale: commercial } = data;
      // With neither part there is nothing to merge, and returning the known fields would pass for
      // a fresh answer.
      if (!followUp && !commercial) return undefined;
      // Chosen apart from the merge because an empty object would win there: with {} in the
      // follow-up, the commercial address is taken.
      const address = isEmpty(followUp?.adresseFacturation)
        ? commercial?.adresseFacturation
        : followUp?.adresseFacturation;
      // What a response lacks stays as it was: what failed, or the credit that was not asked for.
      const known = this.detail.value;
      // Asking is not enough: the commercial part must have come too.
      const isCreditKnown = (options.withCredit && !!commercial) || known?.isCreditKnown;
      // The commercial part wins where both have a field.
      const told = { ...withoutFailed(followUp), ...withoutFailed(commercial) };
      return { ...known, ...told, adresseFacturation: address ?? known?.adresseFacturation, isCreditKnown };
    });
  }

  /** The box comes first. */
  private get rawOffers(): Path[] {
    // false sorts before true, hence the negation. The sort is stable, so the other offers keep
    // the order of the answer.
    return sortBy(this.orderDetails.parcours, (path) => !isBoxOffer(path));
  }

  private takeDetail(): void {
    // `getOfferById` still searches the old array while the new one is built. A known store takes
    // the new data in place, an unknown path gets a new store, and a path that is gone from the
    // answer drops out.
    this.offers = this.rawOffers.map((data) => {
      const known = this.getOfferById(data.idParcoursVente ?? undefined);
      known?.setOffer(data);
      return known ?? createOfferStore({ data, order: this, logger: this.logger });
    });
  }
}
