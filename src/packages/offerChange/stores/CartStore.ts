import get from 'lodash/get';
import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import { readAnswer } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { Order } from '@/core/gateway/Order';
import { addEuros } from '@/core/utils/money';
import { AdditionnalOptionStatus } from '@/packages/shared-helpers';

import {
  createOrderResolver,
  getCartContentResolver,
  requestSendCommunicationResolver,
} from '../documents/cart';
import { getOptionImpactsResolver } from '../documents/options';
import { whole } from '../documents/resolver';
import type { CartProduct } from '../documents/types';
import type { ImpactItem } from '../rules/secondaryOffers';
import type { OfferOptionStore } from './OfferOptionStore';
import type { OfferProposedStore } from './OfferProposedStore';
import { RemoteCart } from './RemoteCart';
import { fetchContractLink, fetchProducts, idsOf } from './requests';
import type { Line } from './requests';

const isOption = ({ data }: CartProduct) => !!data?.type_id?.includes('option');

/** The basket of a change of plan, and its order. */
export class CartStore {
  /** An order went out and no response came, so it may stand. */
  isUnanswered = false;
  /** In the order in which they were added. */
  options: OfferOptionStore[] = [];
  /** Gives the options that the one to be added would replace. One check runs at a time. */
  readonly optionCheck: Order<ImpactItem[]>;
  readonly preparation: Fetched<string>;
  readonly order: Order<string>;
  /** An adviser's request to send the contract summary to the customer. */
  readonly summarySending: Order<object>;
  private readonly summaryLink: Fetched<string>;
  private readonly content: Fetched<CartProduct[]>;
  private remote: RemoteCart;
  /** The plan for which the options were chosen. */
  private offerId = '';
  private sentOffer: OfferProposedStore | undefined = undefined;

  constructor(private readonly line: Line) {
    this.optionCheck = new Order(line.tracer, 'fetchImpactOption');
    this.preparation = new Fetched(line.tracer, 'createCartAndParcours');
    this.order = new Order(line.tracer, 'createCartAndOrder');
    this.summarySending = new Order(line.tracer, 'sendCustomerContract');
    this.summaryLink = new Fetched(line.tracer, 'fetchContract');
    this.content = new Fetched(line.tracer, 'fetchCartContent');
    this.remote = new RemoteCart(line);
    makeAutoObservable<this, 'line'>(this, { line: false, options: observableRef }, { autoBind: true });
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

  /** The plan of the accepted order, whichever has been selected since. */
  get orderedOffer(): OfferProposedStore | undefined {
    return this.order.isAccepted ? this.sentOffer : undefined;
  }

  /** The refusal of another attempt says nothing against an order that may stand. */
  get isOrderUncertain(): boolean {
    return this.isUnanswered && this.order.hasFailed;
  }

  /** The basket stays as it was ordered. */
  get isLocked(): boolean {
    return this.order.isBusy || this.order.isAccepted;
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
    return this.content.value ? addEuros(this.content.value.map(({ prix }) => Number(prix) || 0)) : NaN;
  }

  getTotalCartPrice(offerPrice: number): number {
    return addEuros([offerPrice, ...this.options.map(({ finalPrice }) => finalPrice || 0)]);
  }

  hasOption(id: string): boolean {
    return this.options.some((option) => option.id === id);
  }

  /** Options that were chosen for another plan were never checked against this one. */
  openFor(offerId: string): void {
    if (offerId === this.offerId || this.isLocked) return;
    this.offerId = offerId;
    this.options = [];
    this.optionCheck.reset();
  }

  /** Puts it in the place of the options that its own check has named. */
  addOption(option: OfferOptionStore, replaced: ImpactItem[] = []): void {
    if (this.isLocked) return;
    const leaving = [option, ...replaced].map(({ id }) => id);
    this.options = [...this.options.filter(({ id }) => !leaving.includes(id)), option];
  }

  removeOption(id: string): void {
    if (!this.isLocked) this.options = this.options.filter((option) => option.id !== id);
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
    if (this.isLocked) return;
    this.order.dismiss();
    await this.preparation.reload(() => this.createCartAndParcours(offer));
  }

  /** Orders what the basket holds now, once. Resolves to whether this call is the one to show the confirmation. */
  async createCartAndOrder(offer: OfferProposedStore): Promise<boolean> {
    if (this.isLocked) return this.order.isAccepted;
    this.sentOffer = offer;
    this.preparation.reset();
    const { outcome } = await this.order.send(async () => {
      const cartId = await this.createCartAndParcours(offer);
      const response = await createOrderResolver({ cartId, xBench: this.line.xBench }).catch(
        (error: unknown) => {
          runInAction(() => (this.isUnanswered = true));
          throw error;
        },
      );
      return readAnswer(response, (data) => data.panier_envoyerCommande?.xeltoId);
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

  /** An order that is under way keeps its basket, for its confirmation. */
  reset(): void {
    if (this.order.isBusy) return;
    this.isUnanswered = false;
    this.options = [];
    this.remote = new RemoteCart(this.line);
    const { optionCheck, preparation, order, summarySending, summaryLink, content } = this;
    for (const part of [optionCheck, preparation, order, summarySending, summaryLink, content]) part.reset();
  }

  private createCartAndParcours({ id, secondaryIds }: OfferProposedStore): Promise<string> {
    return this.remote.fill([id, ...secondaryIds, ...this.options.map((option) => option.id)]);
  }
}
