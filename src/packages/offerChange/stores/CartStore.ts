/*
 * Turns a plan and the options chosen for it into a cart at the back end, and that cart into an
 * order. Basket holds the choice, RemoteCart the back end's cart, and PlanOrder the progress of
 * the order. Preparing, ordering, sending the summary and fetching the contract link each fill the
 * remote cart with the current basket first, then use the cart id that this gives. Callers use
 * openFor when the plan changes, before options are added for it.
 */
import { makeAutoObservable } from 'mobx';

import { confirmationOf, Refusal } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { Sending } from '@/core/gateway/Sending';
import { handOn } from '@/core/utils/handOn';
import { addEuros } from '@/core/utils/money';

import {
  createOrderResolver,
  getCartContentResolver,
  requestSendCommunicationResolver,
} from '../documents/cart';
import { whole } from '../documents/resolver';
import type { CartProduct } from '../documents/types';
import { randomId } from '../rules/randomId';
import { Basket } from './Basket';
import type { OfferProposedStore } from './OfferProposedStore';
import type { OfferStore } from './OfferStore';
import { PlanOrder } from './PlanOrder';
import type { OrderEnding } from './PlanOrder';
import { RemoteCart } from './RemoteCart';
import { fetchContractLink } from './requests';
import type { Line } from './requests';

/**
 * A product without data or type_id isn't an option, so cartSummaryOfferId takes it for a plan.
 */
const isOption = ({ data }: CartProduct) => !!data?.type_id?.includes('option');

/** The basket of a change of plan, and the cart that the back end keeps of it. */
export class CartStore {
  readonly basket: Basket;
  readonly planOrder: PlanOrder;
  /** An adviser's request to send the contract summary to the customer. */
  readonly summarySending: Sending<object>;
  private readonly contractResponse: Fetched<string>;
  private readonly cartContentResponse: Fetched<CartProduct[]>;
  /**
   * Replaced rather than reset when a fresh cart is needed. It is observable, so
   * createCartResponse and cartId follow the replacement.
   */
  private remote: RemoteCart;
  /** The plan for which the options were chosen. */
  private offerId = '';

  constructor(
    private readonly line: Line,
    offers: OfferStore,
  ) {
    this.basket = new Basket(line);
    this.planOrder = new PlanOrder(line, offers);
    this.summarySending = new Sending(line.tracer, 'sendCustomerContract');
    this.contractResponse = new Fetched(line.tracer, 'fetchContract');
    this.cartContentResponse = new Fetched(line.tracer, 'fetchCartContent');
    this.remote = new RemoteCart(line);
    // As a MobX computed value, tmpCartId would be cached while observed and would repeat the same
    // id, so it stays a plain getter. With autoBind, methods can be destructured from the store
    // and still find it.
    makeAutoObservable<this, 'line'>(this, { line: false, tmpCartId: false }, { autoBind: true });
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

  /**
   * Undefined until the content is loaded. Options and products without a gencode are dropped:
   * plan A, option B and plan C give "A,C".
   */
  get cartSummaryOfferId(): string | undefined {
    return this.cartContentResponse.value
      ?.flatMap((product) => (!isOption(product) && product.gencode) || [])
      .join(',');
  }

  get cartSummaryOptions(): string[] | undefined {
    return this.cartContentResponse.value?.filter(isOption).flatMap(({ data }) => data?.name || []);
  }

  /**
   * NaN means that the content isn't loaded, which keeps an unknown total apart from 0. A price
   * that is missing or unreadable counts as 0, so "19.99", null and "5" are added as 19.99, 0 and
   * 5.
   */
  get cartSummaryTotalPrice(): number {
    return this.cartContentResponse.value
      ? addEuros(this.cartContentResponse.value.map(({ prix }) => Number(prix) || 0))
      : NaN;
  }

  /** Options that were chosen for another plan were never checked against this one. What was ordered keeps its cart. */
  openFor(offerId: string): void {
    // Coming back to the same plan keeps the options already chosen; a different id empties the
    // basket.
    if (offerId === this.offerId) return;
    this.offerId = offerId;
    this.basket.reset();
    if (this.planOrder.sending.about) this.remote = new RemoteCart(this.line);
  }

  createCart(): Promise<boolean> {
    return this.remote.createCart();
  }

  /** Prepares the order while the customer reads the conditions. */
  fetchData(offer: OfferProposedStore): Promise<void> {
    return this.planOrder.prepare(() => this.createCartAndParcours(offer));
  }

  /** Orders what the basket holds now, once. Resolves to whether this call is the one to show the confirmation. */
  createCartAndOrder(offer: OfferProposedStore, ending: OrderEnding = {}): Promise<boolean> {
    // Basket replaces its array at each change instead of altering it, so this reference goes on
    // telling what was ordered. The ids that are sent come from sendOrder, which reads the basket
    // when planOrder runs it.
    const { options } = this.basket;
    return this.planOrder.send(() => this.sendOrder(offer), { offer, options }, ending);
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
    // The outcome of this reload decides, so after a failure the caller gets undefined whatever
    // the response still holds.
    return isKnown ? this.contractResponse.value : undefined;
  }

  fetchCartContent(cartId: string): Promise<boolean> {
    return this.cartContentResponse.reload(() =>
      whole(getCartContentResolver({ cartId, xBench: this.line.xBench }), (data) =>
        data.panier_consulterPanierParIdPanier?.parcours?.flatMap(({ produits }) => produits ?? []),
      ),
    );
  }

  reset(): void {
    // The other parts are reset in place: they are readonly, and createCartStore hands on members
    // of this very basket and planOrder.
    this.remote = new RemoteCart(this.line);
    const { basket, planOrder, summarySending, contractResponse, cartContentResponse } = this;
    for (const part of [basket, planOrder, summarySending, contractResponse, cartContentResponse])
      part.reset();
  }

  private async sendOrder(offer: OfferProposedStore): Promise<string | undefined> {
    // Only the filling is caught here, because only then is it certain that nothing was ordered. A
    // failure of fetchCreateOrder keeps its own error, since the request may already have reached
    // the back end.
    const cartId = await this.createCartAndParcours(offer).catch((cause: unknown) => {
      throw new Refusal('The cart could not be filled, so nothing was ordered', { cause });
    });
    return this.fetchCreateOrder(cartId);
  }

  private async fetchCreateOrder(cartId: string): Promise<string | undefined> {
    const response = await createOrderResolver({ cartId, xBench: this.line.xBench });
    // A null xeltoId becomes undefined, so an order can succeed without an id. Success is told by
    // the promise, not by this value.
    return confirmationOf(response, (data) => data.panier_envoyerCommande).xeltoId ?? undefined;
  }

  /**
   * The plan comes first, then the options that come with it, then those of the basket: plan P
   * with option S and chosen A and B gives [P, S, A, B].
   */
  private createCartAndParcours({ id, secondaryIds }: OfferProposedStore): Promise<string> {
    return this.remote.fill([id, ...secondaryIds, ...this.basket.options.map((option) => option.id)]);
  }
}

/** Its parts speak through it. */
export function createCartStore(line: Line, offers: OfferStore) {
  // These lists name the members that callers reach directly on the store, as the impact modal
  // does with toggleOption. A new member of either part has to be listed to be reached that way.
  // The parts' own reset is left out, because the store's reset clears more.
  const store = new CartStore(line, offers);
  const withOrder = handOn(store, store.planOrder, [
    'isOrderable',
    'sending',
    'ordered',
    'orderId',
    'warning',
  ]);
  return handOn(withOrder, store.basket, [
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
