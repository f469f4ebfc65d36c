import some from 'lodash/some';
import { makeAutoObservable, observableRef } from 'mobx';

import { confirmationOf, readAnswer, Refusal } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { hasLosses } from '@/core/gateway/hasLosses';
import { Sending } from '@/core/gateway/Sending';
import { keptAs } from '@/core/gateway/SentRecords';
import type { Maybe } from '@/core/types/Answered';
import { tracerOf } from '@/packages/kit';
import type { LoggerHandler } from '@/packages/kit';

import {
  consultAfterSalesActionsEligibility,
  getOrderAfterSaleDetails,
  manageAfterSaleAction,
} from '../documents/afterSale';
import { hasRel, isAt, isAwaited, perform } from '../documents/gateway';
import type { Telling } from '../documents/gateway';
import { getNewSimInput } from '../documents/preparedInputs';
import { ActType, NoteStatus, OfferActions, ReturnBasketStatus, ReturnReasonType } from '../enums';
import type {
  AfterSale,
  AfterSaleInput,
  Basket,
  BasketSummary,
  ElementToReturn,
  EligibleElement,
  Path,
} from '../types';
import type { DetailedOrder } from './DetailedOrder';
import { ReturnsBasketStore } from './ReturnsBasketStore';
import { getBasketViewModel, getNoteViewModel } from './viewModels';

interface Owner {
  id: string;
  offer: Path;
  order: DetailedOrder;
  isMobile: boolean;
}

/** What was asked for, and the baskets that were closed by then: these can't be it. */
interface Asked {
  elements: ElementToReturn[];
  closed: string[];
  /** Articles that were chosen before, and no more. Records of earlier versions lack them. */
  removed?: string[];
}

const isOpen = ({ statut }: BasketSummary) => statut === ReturnBasketStatus.MODIFICATION_EN_COURS;

/** What goes back. The operator may put more into a basket than the customer chose, such as the plan of a phone. */
const returnedIn = ({ consulterPanierRetours: basket }: BasketSummary) =>
  (basket?.actesAV ?? []).flatMap(({ elementsRetournes, typeActe }) =>
    (elementsRetournes ?? []).map(({ elementCommande }) => ({ id: elementCommande?.id, action: typeActe })),
  );

const idsOf = (items: { id?: Maybe<string> }[]) => items.flatMap(({ id }) => id || []);

/** The after-sale of one offer: its baskets and notes, a new SIM card, and what is to be sent back. */
export class OfferReturns {
  elementsToReturn: ElementToReturn[] = [];
  showAddressModal = false;
  readonly afterSaleDetails: Fetched<AfterSale>;
  readonly afterSalesActionsEligibility: Fetched<EligibleElement[]>;
  readonly simOrder: Sending<Basket, Asked>;
  readonly exchange: Sending<void, Asked>;
  /** The order's detail tells of the after-sale too: whichever came last holds. */
  private areDetailsNewer = false;
  private readonly baskets = new Map<string, ReturnsBasketStore>();

  constructor(
    private readonly owner: Owner,
    private readonly logger?: LoggerHandler,
  ) {
    const tracer = tracerOf(logger);
    this.afterSaleDetails = new Fetched(tracer, 'getOrderAfterSaleDetails');
    this.afterSalesActionsEligibility = new Fetched(tracer, 'consultAfterSalesActionsEligibility');
    const keptFor = (reason: string) =>
      keptAs<Asked>(`${reason} ${this.orderId} ${owner.id}`, (asked) => this.follow(reason, asked));
    this.simOrder = new Sending(tracer, 'orderNewSim', keptFor(ReturnReasonType.RESHIPPING));
    this.exchange = new Sending(tracer, 'exchangeElements', keptFor(ReturnReasonType.RETRACTATION));
    makeAutoObservable<this, 'owner' | 'baskets'>(
      this,
      { owner: false, baskets: false, elementsToReturn: observableRef },
      { autoBind: true },
    );
  }

  private get orderId(): string {
    return this.owner.order.id;
  }

  get afterSale(): AfterSale {
    return (this.areDetailsNewer ? this.afterSaleDetails.value : this.owner.offer.apresVente) ?? {};
  }

  get afterSaleDetailsIsLoading(): boolean {
    return this.afterSaleDetails.isLoading;
  }

  get afterSaleElements(): EligibleElement[] {
    return this.afterSalesActionsEligibility.value ?? [];
  }

  get isCancellable(): boolean {
    return !!this.owner.offer.actionApresVentePossible;
  }

  get canOrderNewSim(): boolean {
    return hasRel(this.owner.offer._actionsList, OfferActions.ORDER_NEW_SIM);
  }

  get hasConsultAfterSalesActionsEligibilityLink(): boolean {
    return hasRel(this.owner.offer._linksList, 'consulterEligibiliteActionsApresVente');
  }

  get shouldDisplayReturn(): boolean {
    const { paniersRetours: baskets, fichesApresVente: notes } = this.afterSale;
    const reasons = [
      ...(baskets ?? []).map(({ motifCreation }) => motifCreation),
      ...(notes ?? []).map(({ motif }) => motif),
    ];
    return reasons.some((reason) => reason !== ReturnReasonType.ADRRESS_CHECK);
  }

  get isRetractedWhenDone(): boolean {
    return !!this.afterSale.fichesApresVente?.some(
      ({ motif, statut }) => motif === ActType.RETRACTATION && statut === NoteStatus.TERMINE,
    );
  }

  get checkAddressReturnBasket(): ReturnsBasketStore | undefined {
    return this.openBasket(ReturnReasonType.ADRRESS_CHECK);
  }

  /** The address was confirmed, which the order may not show yet. */
  get hideAddressBlock(): boolean {
    return !!this.checkAddressReturnBasket && isAwaited(this.checkAddressReturnBasket.sending);
  }

  get hasOrderedSim(): boolean {
    return !!this.afterSale.fichesApresVente?.some(({ motif }) => motif === ReturnReasonType.RESHIPPING);
  }

  /** The one that was just asked for may come before the order tells of it. */
  get reshippingBasket(): ReturnsBasketStore | undefined {
    const { value, isChecking } = this.simOrder;
    return (
      this.openBasket(ReturnReasonType.RESHIPPING) ?? (value && isChecking ? this.basketOf(value) : undefined)
    );
  }

  getAfterSaleBasketViewModel({ isCdc = false } = {}) {
    return getBasketViewModel(this.afterSale.paniersRetours ?? [], isCdc, this.owner.isMobile, this.storeOf);
  }

  getAfterSaleNotesViewModel() {
    return getNoteViewModel(this.afterSale.fichesApresVente ?? [], this.owner.isMobile);
  }

  /** Never rejects: `afterSaleDetails` tells of a failure. */
  async getAfterSaleDetails(force = false): Promise<void> {
    if (!force && this.afterSaleDetails.isLoaded) return;
    const before = this.afterSaleDetails.value;
    await this.afterSaleDetails.reload(async () => {
      const answer = await getOrderAfterSaleDetails({ orderId: this.orderId });
      const path = answer.data?.consulterSuiviCommandeCommerciale?.parcours?.find(
        ({ idParcoursVente }) => idParcoursVente === this.owner.id,
      );
      // What failed of another offer is no loss of this one.
      const isWhole = !!path && !hasLosses(path);
      const errors = answer.errors?.filter((error) => !isWhole || !isAt(error, ['parcours'])) ?? [];
      // What it doesn't tell of is as the order's detail says.
      return readAnswer({ ...answer, errors }, () => path?.apresVente ?? this.owner.offer.apresVente ?? {});
    });
    if (this.afterSaleDetails.value !== before) this.takeAfterSale(true);
  }

  /** The baskets that are known learn what has become of them. */
  takeAfterSale(areDetailsNewer: boolean): void {
    this.areDetailsNewer = areDetailsNewer;
    for (const { id, consulterPanierRetours: data } of this.afterSale.paniersRetours ?? [])
      if (data) this.baskets.get(id ?? '')?.take(data);
  }

  fetchAfterSalesActionsEligibility(): Promise<boolean> {
    return this.afterSalesActionsEligibility.reload(async () => {
      const answer = await consultAfterSalesActionsEligibility({
        orderId: this.orderId,
        parcoursId: this.owner.id,
      });
      return readAnswer(
        answer,
        ({ consulterEligibiliteActionsApresVente: found }) => found && (found.elementsCommande ?? []),
      );
    });
  }

  /** What the back end has prepared, to be sent back as it is. */
  private async orderNewSimInput(): Promise<AfterSaleInput | undefined> {
    try {
      return await getNewSimInput({ orderId: this.orderId, pathId: this.owner.id });
    } catch (error) {
      // Nobody can have ordered a card yet.
      throw new Refusal(String(error));
    }
  }

  /** Opens the basket of a new SIM card, which the customer then checks and validates. */
  orderNewSim(telling: Telling<Basket>) {
    const send = async () => {
      const body = await this.orderNewSimInput();
      const answer = await manageAfterSaleAction({ orderId: this.orderId, body });
      // The basket that it opens is the confirmation, whatever errors come with it.
      const basket = answer.data?.traiterActionsApresVente?.consulterPanierRetours;
      return basket ?? confirmationOf<unknown, Basket>(answer, () => null);
    };
    return this.simOrder.send(send, { ...this.ask(ReturnReasonType.RESHIPPING, []), ...telling });
  }

  manageElementsToReturn(operation: 'ADD_ITEM' | 'REMOVE_ITEM', element: ElementToReturn): void {
    const others = this.elementsToReturn.filter(({ id }) => id !== element.id);
    this.elementsToReturn = operation === 'ADD_ITEM' ? [...others, element] : others;
  }

  startExchange(): void {
    this.elementsToReturn = [];
    this.exchange.dismiss();
  }

  /** Just what was chosen last waits for the customer's validation, and no earlier choice. */
  get isExchangeOpen(): boolean {
    const { about } = this.exchange;
    return !!about && this.isAnswered(ReturnReasonType.RETRACTATION, about);
  }

  exchangeElements(telling: Telling) {
    const elements = this.elementsToReturn.filter(({ id }) => id);
    const send = () => manageAfterSaleAction({ orderId: this.orderId, body: { elementsCommande: elements } });
    const reason = ReturnReasonType.RETRACTATION;
    const removed = this.basketsFor(reason)
      .filter(isOpen)
      .flatMap(returnedIn)
      .filter(({ id }) => some(this.afterSaleElements, { id }) && !some(elements, { id }));
    return perform(this.exchange, send, { ...this.ask(reason, elements, idsOf(removed)), ...telling });
  }

  private ask(reason: string, elements: ElementToReturn[], removed: string[] = []) {
    const closed = this.basketsFor(reason).filter((basket) => !isOpen(basket));
    return this.follow(reason, { elements, closed: idsOf(closed), removed });
  }

  private follow(reason: string, asked: Asked) {
    return this.owner.order.follow(asked, () => this.isAnswered(reason, asked));
  }

  private isAnswered(reason: string, { closed, elements, removed = [] }: Asked): boolean {
    const baskets = this.basketsFor(reason).filter(({ id }) => !closed.includes(id ?? ''));
    return baskets
      .map(returnedIn)
      .some(
        (articles) =>
          elements.every(({ id, actionSouhaitee }) => some(articles, { id, action: actionSouhaitee })) &&
          !removed.some((id) => some(articles, { id })),
      );
  }

  private basketsFor(reason: string): BasketSummary[] {
    return this.afterSale.paniersRetours?.filter(({ motifCreation }) => motifCreation === reason) ?? [];
  }

  setShowAddressModal(isShown: boolean): void {
    this.showAddressModal = isShown;
  }

  private openBasket(reason: string): ReturnsBasketStore | undefined {
    const summary = this.basketsFor(reason).find(isOpen);
    const basket = summary && this.storeOf(summary);
    return basket?.isGone ? undefined : basket;
  }

  private storeOf({ id, motifCreation, consulterPanierRetours: data }: BasketSummary): ReturnsBasketStore {
    return this.basketOf({ idPanierRetours: id, motifCreation, ...data });
  }

  /** One store for each basket, which keeps what it has read and whether it is busy. */
  private basketOf(data: Basket): ReturnsBasketStore {
    const id = data.idPanierRetours ?? '';
    const basket =
      this.baskets.get(id) ?? new ReturnsBasketStore({ data, logger: this.logger, order: this.owner.order });
    this.baskets.set(id, basket);
    return basket;
  }
}
