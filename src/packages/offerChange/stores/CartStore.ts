import get from 'lodash/get';
import { makeAutoObservable, observableRef } from 'mobx';

import { confirmationOf, Refusal } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { Order } from '@/core/gateway/Order';
import type { Following } from '@/core/gateway/Order';
import { addEuros } from '@/core/utils/money';
import { AdditionnalOptionStatus } from '@/packages/shared-helpers';

import {
  createOrderResolver,
  getCartContentResolver,
  requestSendCommunicationResolver,
} from '../documents/cart';
import { getOptionImpactsResolver } from '../documents/options';
import { whole } from '../documents/resolver';
import type { CartProduct, CommercialOrder } from '../documents/types';
import { isUnderWay } from '../rules/orderStatus';
import type { ImpactItem } from '../rules/secondaryOffers';
import type { OfferOptionStore } from './OfferOptionStore';
import type { OfferProposedStore } from './OfferProposedStore';
import type { LineChanges, OfferStore } from './OfferStore';
import { RemoteCart } from './RemoteCart';
import { fetchContractLink, fetchLatestOrder, fetchProducts, idsOf } from './requests';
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
  /** In the order in which they were added. */
  options: OfferOptionStore[] = [];
  /** Returns the options that the one to be added would replace. One check runs at a time. */
  readonly optionCheck: Order<ImpactItem[]>;
  readonly preparation: Fetched<string>;
  /** Returns the order's number, if the confirmation has one. */
  readonly order: Order<string | undefined, OrderedPlan>;
  /** The line's, as it was read after the last order. */
  private readonly latestOrder: Fetched<CommercialOrder | undefined>;
  /** An adviser's request to send the contract summary to the customer. */
  readonly summarySending: Order<object>;
  private readonly summaryLink: Fetched<string>;
  private readonly content: Fetched<CartProduct[]>;
  private remote: RemoteCart;
  /** The plan for which the options were chosen. */
  private offerId = '';

  constructor(
    private readonly line: Line,
    private readonly offers: OfferStore,
  ) {
    this.optionCheck = new Order(line.tracer, 'fetchImpactOption');
    this.preparation = new Fetched(line.tracer, 'createCartAndParcours');
    this.order = new Order(line.tracer, 'createCartAndOrder');
    this.latestOrder = new Fetched(line.tracer, 'fetchLatestOrder');
    this.summarySending = new Order(line.tracer, 'sendCustomerContract');
    this.summaryLink = new Fetched(line.tracer, 'fetchContract');
    this.content = new Fetched(line.tracer, 'fetchCartContent');
    this.remote = new RemoteCart(line);
    makeAutoObservable<this, 'line' | 'offers'>(
      this,
      { line: false, offers: false, options: observableRef },
      { autoBind: true },
    );
  }

  get contractId(): string {
    return this.line.contractId;
  }

  get cart(): Fetched<string> {
    return this.remote.id;
  }

  get cartId(): string | undefined {
    return this.cart.value;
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

  get impactOptions(): ImpactItem[] {
    return this.optionCheck.value ?? [];
  }

  /** The back end's own words, where it has refused an option. */
  get impactOptionErrorMessage(): string | undefined {
    const extensions: unknown = get(this.optionCheck.error, 'errors[0].extensions');
    return get(extensions, 'error_code') === '400'
      ? get(extensions, 'raw_body.error_description')
      : undefined;
  }

  get cartSummaryOfferId(): string | undefined {
    return this.content.value?.flatMap((product) => (!isOption(product) && product.gencode) || []).join(',');
  }

  get cartSummaryOptions(): string[] | undefined {
    return this.content.value?.filter(isOption).flatMap(({ data }) => data?.name || []);
  }

  get cartSummaryTotalPrice(): number {
    return this.content.value ? addEuros(this.content.value.map(({ prix }) => Number(prix ?? NaN))) : NaN;
  }

  /** NaN when one of them has no price. */
  getTotalCartPrice(offerPrice: number, options = this.options): number {
    return addEuros([offerPrice, ...options.map(({ finalPrice }) => finalPrice)]);
  }

  hasOption(id: string): boolean {
    return this.options.some((option) => option.id === id);
  }

  /** Options that were chosen for another plan were never checked against this one. What was ordered keeps its cart. */
  openFor(offerId: string): void {
    if (offerId === this.offerId) return;
    this.offerId = offerId;
    this.options = [];
    this.optionCheck.reset();
    if (this.order.about) this.remote = new RemoteCart(this.line);
  }

  /** Puts it in the place of the options that its own check has named. */
  addOption(option: OfferOptionStore, replaced: ImpactItem[] = []): void {
    const leaving = [option, ...replaced].map(({ id }) => id);
    this.options = [...this.options.filter(({ id }) => !leaving.includes(id)), option];
  }

  removeOption(id: string): void {
    this.options = this.options.filter((option) => option.id !== id);
  }

  fetchImpactOption(idOffrePrincipale: string, optionId: string) {
    const { contractId: idContrat, xBench } = this.line;
    const offresAdditionnelles = [...this.options.map(({ id }) => id), optionId].map((idOffre) => ({
      idOffre,
    }));
    const body = {
      offrePanier: { offresAdditionnelles, idOffrePrincipale },
      parcours: AdditionnalOptionStatus.MAINTENANCE,
      typeParcours: AdditionnalOptionStatus.MIGRATION_OP,
    };
    return this.optionCheck.send(async () => {
      const ids = await whole(getOptionImpactsResolver({ idContrat, body, xBench }), (data) =>
        idsOf(data.impactSouscriptionOffresAdditionnelles?.offresAdditionnelles),
      );
      const products = await fetchProducts(ids, 'isForOptions', xBench);
      return ids.map((id) => {
        const product = products.find(({ gencode }) => gencode === id);
        return { id, label: product?.name ?? '', price: Number(product?.price ?? 0), action: 'RESILIATION' };
      });
    });
  }

  createCart(): Promise<boolean> {
    return this.remote.create();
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
      about: { offer, options: this.options },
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
    const isKnown = await this.summaryLink.reload(async () =>
      fetchContractLink({ idPanier: await this.createCartAndParcours(offer), xBench: this.line.xBench }),
    );
    return isKnown ? this.summaryLink.value : undefined;
  }

  fetchCartContent(cartId: string): Promise<boolean> {
    return this.content.reload(() =>
      whole(getCartContentResolver({ cartId, xBench: this.line.xBench }), (data) =>
        data.panier_consulterPanierParIdPanier?.parcours?.flatMap(({ produits }) => produits ?? []),
      ),
    );
  }

  /** An order that may stand is remembered, whatever is thrown away. */
  reset(): void {
    this.options = [];
    this.remote = new RemoteCart(this.line);
    const { optionCheck, preparation, summarySending, summaryLink, content } = this;
    for (const part of [optionCheck, preparation, summarySending, summaryLink, content]) part.reset();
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
    const response = await createOrderResolver({ cartId, xBench: this.line.xBench });
    return confirmationOf(response, (data) => data.panier_envoyerCommande).xeltoId ?? undefined;
  }

  private createCartAndParcours({ id, secondaryIds }: OfferProposedStore): Promise<string> {
    return this.remote.fill([id, ...secondaryIds, ...this.options.map((option) => option.id)]);
  }
}
