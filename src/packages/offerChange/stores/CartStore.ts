import { makeAutoObservable } from 'mobx';

import { confirmationOf, Refusal } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { Order } from '@/core/gateway/Order';
import type { Following } from '@/core/gateway/Order';
import { handOn } from '@/core/utils/handOn';
import { addEuros } from '@/core/utils/money';

import {
  createOrderResolver,
  getCartContentResolver,
  requestSendCommunicationResolver,
} from '../documents/cart';
import { whole } from '../documents/resolver';
import type { CartProduct, CommercialOrder } from '../documents/types';
import { isUnderWay } from '../rules/orderStatus';
import { randomId } from '../rules/randomId';
import { Basket } from './Basket';
import type { OfferOptionStore } from './OfferOptionStore';
import type { OfferProposedStore } from './OfferProposedStore';
import type { LineChanges, OfferStore } from './OfferStore';
import { RemoteCart } from './RemoteCart';
import { fetchContractLink, fetchLatestOrder } from './requests';
import type { Line } from './requests';

const isOption = ({ data }: CartProduct) => !!data?.type_id?.includes('option');

/** What was ordered, whichever plan and options are chosen since. */
interface OrderedPlan {
  offer: OfferProposedStore;
  options: OfferOptionStore[];
}

/** What the screen and the host add to the order. */
interface OrderEnding extends Pick<Following<string | undefined>, 'isThere' | 'news'> {
  lineChanges?: LineChanges | undefined;
}

/** The basket of a change of plan, and its order. */
export class CartStore {
  readonly basket: Basket;
  readonly preparation: Fetched<string>;
  /** Returns the order's number, if the confirmation has one. */
  readonly order: Order<string | undefined, OrderedPlan>;
  /** The line's, as it was read after the last order. */
  private readonly latestOrder: Fetched<CommercialOrder | undefined>;
  /** An adviser's request to send the contract summary to the customer. */
  readonly summarySending: Order<object>;
  private readonly contractResponse: Fetched<string>;
  private readonly cartContentResponse: Fetched<CartProduct[]>;
  private remote: RemoteCart;
  /** The plan for which the options were chosen. */
  private offerId = '';

  constructor(
    private readonly line: Line,
    private readonly offers: OfferStore,
  ) {
    this.basket = new Basket(line);
    this.preparation = new Fetched(line.tracer, 'createCartAndParcours');
    this.order = new Order(line.tracer, 'createCartAndOrder');
    this.latestOrder = new Fetched(line.tracer, 'fetchLatestOrder');
    this.summarySending = new Order(line.tracer, 'sendCustomerContract');
    this.contractResponse = new Fetched(line.tracer, 'fetchContract');
    this.cartContentResponse = new Fetched(line.tracer, 'fetchCartContent');
    this.remote = new RemoteCart(line);
    makeAutoObservable<this, 'line' | 'offers'>(
      this,
      { line: false, offers: false, tmpCartId: false },
      { autoBind: true },
    );
  }

  get contractId(): string {
    return this.line.contractId;
  }

  get createCartResponse(): Fetched<string> {
    return this.remote.createCartResponse;
  }

  get cartId(): string | undefined {
    return this.createCartResponse.value;
  }

  /** Stands for the id of a cart that doesn't exist yet, and is another at each reading. */
  get tmpCartId(): string {
    return randomId();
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

  get cartSummaryOfferId(): string | undefined {
    return this.cartContentResponse.value
      ?.flatMap((product) => (!isOption(product) && product.gencode) || [])
      .join(',');
  }

  get cartSummaryOptions(): string[] | undefined {
    return this.cartContentResponse.value?.filter(isOption).flatMap(({ data }) => data?.name || []);
  }

  get cartSummaryTotalPrice(): number {
    return this.cartContentResponse.value
      ? addEuros(this.cartContentResponse.value.map(({ prix }) => Number(prix) || 0))
      : NaN;
  }

  /** Options that were chosen for another plan were never checked against this one. What was ordered keeps its cart. */
  openFor(offerId: string): void {
    if (offerId === this.offerId) return;
    this.offerId = offerId;
    this.basket.reset();
    if (this.order.about) this.remote = new RemoteCart(this.line);
  }

  createCart(): Promise<boolean> {
    return this.remote.createCart();
  }

  /** Prepares the order while the customer reads the conditions. */
  async fetchData(offer: OfferProposedStore): Promise<void> {
    if (this.order.isBusy) return;
    this.dismissOrder();
    // The debt may have been paid since.
    if (this.offers.isIneligible) void this.offers.fetchConsultEligibilityMaintenanceOffer();
    await this.preparation.reload(() => this.createCartAndParcours(offer));
  }

  /** Orders what the basket holds now, once. Resolves to whether this call is the one to show the confirmation. */
  async createCartAndOrder(
    offer: OfferProposedStore,
    { lineChanges, ...ending }: OrderEnding = {},
  ): Promise<boolean> {
    if (this.offers.isIneligible) return false;
    this.preparation.reset();
    const { changes, read } = this.offers.changedWith(lineChanges);
    const { outcome } = await this.order.send(() => this.sendOrder(offer), {
      ...ending,
      about: { offer, options: this.basket.options },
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

  async sendCustomerContract(offer: OfferProposedStore, personId: string): Promise<void> {
    await this.summarySending.send(async () => {
      const cartId = await this.createCartAndParcours(offer);
      return whole(requestSendCommunicationResolver({ personId, cartId }), (data) => data);
    });
  }

  /** Resolves to the link of the basket's contract summary, or to nothing. */
  async fetchContract(offer: OfferProposedStore): Promise<string | undefined> {
    const isKnown = await this.contractResponse.reload(async () =>
      fetchContractLink({ idPanier: await this.createCartAndParcours(offer), xBench: this.line.xBench }),
    );
    return isKnown ? this.contractResponse.value : undefined;
  }

  fetchCartContent(cartId: string): Promise<boolean> {
    return this.cartContentResponse.reload(() =>
      whole(getCartContentResolver({ cartId, xBench: this.line.xBench }), (data) =>
        data.panier_consulterPanierParIdPanier?.parcours?.flatMap(({ produits }) => produits ?? []),
      ),
    );
  }

  /** An order that may stand is remembered, whatever is thrown away. */
  reset(): void {
    this.remote = new RemoteCart(this.line);
    const { basket, preparation, summarySending, contractResponse, cartContentResponse } = this;
    for (const part of [basket, preparation, summarySending, contractResponse, cartContentResponse])
      part.reset();
    this.dismissOrder();
  }

  private dismissOrder(): void {
    if (!this.order.isUnanswered) this.order.dismiss();
  }

  private async sendOrder(offer: OfferProposedStore): Promise<string | undefined> {
    this.latestOrder.reset();
    const cartId = await this.createCartAndParcours(offer).catch((cause: unknown) => {
      throw new Refusal('The cart could not be filled, so nothing was ordered', { cause });
    });
    return this.fetchCreateOrder(cartId);
  }

  private async fetchCreateOrder(cartId: string): Promise<string | undefined> {
    const response = await createOrderResolver({ cartId, xBench: this.line.xBench });
    return confirmationOf(response, (data) => data.panier_envoyerCommande).xeltoId ?? undefined;
  }

  private createCartAndParcours({ id, secondaryIds }: OfferProposedStore): Promise<string> {
    return this.remote.fill([id, ...secondaryIds, ...this.basket.options.map((option) => option.id)]);
  }
}

/** The basket speaks through the store. */
export function createCartStore(line: Line, offers: OfferStore) {
  const store = new CartStore(line, offers);
  return handOn(store, store.basket, [
    'addOption',
    'fetchImpactOption',
    'getTotalCartPrice',
    'hasOption',
    'impactOptionErrorMessage',
    'impactOptions',
    'optionCheck',
    'options',
    'removeOption',
    'toggleOption',
  ]);
}
