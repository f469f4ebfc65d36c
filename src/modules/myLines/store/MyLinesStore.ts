import { observableRef, runInAction } from 'mobx';

import { hasLostItems } from '@/core/gateway/failedItems';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { makeObservableWithParents } from '@/core/makeObservableWithParents';
import type { Stores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';
import type { Person } from '@/core/types/person';

import { LineBoosts } from './LineBoosts';

declare module '@/core/stores' {
  interface Stores {
    myLinesStore: MyLinesStore;
  }
}

export type Detail = 'offers' | 'products' | 'suggestions' | 'terminals' | 'partnerServices' | 'userChange';

/** The questions load with the first one. */
const questions = () => import('../questions/questions');

/** The person's lines with their offers, options, devices and rights, and what is changed or ordered on them. */
export class MyLinesStore extends LineBoosts {
  static readonly persisted = [
    'data',
    '_subscribedPartenairesProducts',
    '_rawProducts',
    '_rawRecommandedOptions',
    '_offers',
    '_rawRecommendedTerminals',
    '_fiberEligibility',
    '_allPackageChangeEligibilities',
    '_calculateReconstructedData',
  ];

  storeStatus = StoreStatus.OFFLINE;
  /** The contracts of which the last load lacks something: an eligibility, the boosts, the SIM card. */
  incompleteContractIds: ReadonlySet<string> = new Set();
  /** The details that did not come, or not whole, when they were last asked for. */
  failedDetails: readonly Detail[] = [];
  /** Asks the screen on view to go back to its top. */
  scrollToTop = false;
  /** Counts what the person's lines were replaced by; answers about earlier ones are dropped. */
  edition = 0;
  /** The edition whose details have all been asked for. */
  private completeEdition = 0;
  private detailing: Promise<void> = Promise.resolve();
  private order: { contractId: string; outcome: Promise<boolean> } | undefined = undefined;

  constructor(rootStore: Pick<Stores, 'lineSelectoreStore'>) {
    super(rootStore);
    makeObservableWithParents<this, 'rootStore' | 'detailing' | 'order'>(this, {
      rootStore: false,
      detailing: false,
      order: false,
      data: observableRef,
      _subscribedPartenairesProducts: observableRef,
      _rawProducts: observableRef,
      _rawRecommandedOptions: observableRef,
      _rawRecommendedTerminals: observableRef,
      _offers: observableRef,
      _calculateReconstructedData: observableRef,
      _fiberEligibility: observableRef,
      _allPackageChangeEligibilities: observableRef,
      incompleteContractIds: observableRef,
      failedDetails: observableRef,
      userChanges: observableRef,
      simList: observableRef,
      rechargesDataAchetables: observableRef,
    });
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
  }

  /** Nothing was loaded since the start, or since somebody left. */
  get isLoading(): boolean {
    return this.storeStatus === StoreStatus.OFFLINE;
  }

  get isError(): boolean {
    return this.storeStatus === StoreStatus.ERROR;
  }

  /** However a load ended, no screen waits for it any longer. */
  endLoad(status: StoreStatus): void {
    this.storeStatus = status;
    this.isEligibilityLoaded = true;
    this.isSimListLoading = false;
    this.isRechargesDataAchetables = true;
  }

  /** The last load failed, or lacks something about the current line. */
  get isCurrentLineIncomplete(): boolean {
    return this.isError || this.incompleteContractIds.has(this.currentContractId ?? '');
  }

  /** A part of what the current line costs failed, so that there is no total to show. */
  get hasLostPrice(): boolean {
    return !!this.rawContract && this.currentContract.offerTotalPriceWithBrindel === undefined;
  }

  /** Some of the options that could be suggested for the current line failed. */
  get hasLostSuggestions(): boolean {
    return (
      this.failedDetails.includes('suggestions') ||
      hasLostItems(this.rawContract?.offresAdditionnellesSouscriptibles)
    );
  }

  /** The current line has services of partners, and the catalogue that names them failed. */
  get hasLostPartnerServices(): boolean {
    const held = this.rawContract?.partenairesPaiementFactureOperateur?.offresPartenairesDetenues;
    return !!held?.length && this.failedDetails.includes('partnerServices');
  }

  setFailedDetails(details: Detail[]): void {
    this.failedDetails = details;
  }

  setScrollToTop(isWanted: boolean): void {
    this.scrollToTop = isWanted;
  }

  setLinesData(person: Maybe<Person>): void {
    this.data = person;
    this.edition += 1;
  }

  /** The lines were loaded, and their details were not asked for yet, or not all came. */
  get hasMissingDetails(): boolean {
    return this.data != null && this.edition !== this.completeEdition;
  }

  /** Told when everything about an edition of the lines was asked for. */
  completeDetails(edition: number): void {
    if (this.data == null || edition !== this.edition) return;
    this.completeEdition = edition;
    this.storeStatus = StoreStatus.ONLINE;
  }

  // Questions about all lines. They ask nothing while the store is ONLINE.

  async fetchOffer(client: GraphClient): Promise<void> {
    await (await questions()).fetchOffer(this, client);
  }

  async fetchProducts(client: GraphClient): Promise<void> {
    await (await questions()).fetchProducts(this, client);
  }

  async fetchSubscribedProducts(client: GraphClient): Promise<void> {
    await (await questions()).fetchSubscribedProducts(this, client);
  }

  async fetchRecommendedOptions(client: GraphClient): Promise<void> {
    await (await questions()).fetchRecommendedOptions(this, client);
  }

  async fetchRecommendedTerminals(client: GraphClient, xBench: string, idPerson: string): Promise<void> {
    await (await questions()).fetchRecommendedTerminals(this, client, xBench, idPerson);
  }

  /**
   * All of them, one after the other, and whether the current line may change its user. One that fails takes
   * no other with it, but leaves the store as it was, so that the next call asks again. Calls wait for each other.
   */
  fetchProductsAndRecommendedOptions(
    client: GraphClient,
    kaleon: KaleonHandler,
    xBench: string,
    idPerson: string,
  ): Promise<void> {
    const details = this.detailing.then(async () =>
      (await questions()).fetchDetails(this, client, kaleon, xBench, idPerson),
    );
    this.detailing = details.catch(() => undefined);
    return details;
  }

  // Questions about one line, whatever the store's status

  async _fetchPackageChangeEligibility(client: GraphClient, contractId: string): Promise<void> {
    await (await questions()).fetchPackageChangeEligibility(this, client, contractId);
  }

  /** Asks again whether a plan can be changed, after a change; screens wait for the answer. */
  async fetchSinglePackageChangeEligibilities(client: GraphClient, contractId: string): Promise<void> {
    this.isEligibilityLoaded = false;
    try {
      await this._fetchPackageChangeEligibility(client, contractId);
    } finally {
      runInAction(() => (this.isEligibilityLoaded = true));
    }
  }

  /** Resolves to whether the line may pass to another user; to nothing when that is known already. */
  async fetchEligibilityChangeUser(
    client: GraphClient,
    contractId: string,
    kaleon: KaleonHandler,
  ): Promise<boolean | undefined> {
    return (await questions()).fetchEligibilityChangeUser(this, client, contractId, kaleon);
  }

  /** Asks who uses the line of an access point, after a page where that can be changed. */
  async refreshLineUser(client: GraphClient, idPA: Maybe<string>): Promise<void> {
    await (await questions()).refreshLineUser(this, client, idPA);
  }

  /** Asks what can be bought for a line, unless it is known and `force` is false. */
  async fetchBoostDataForContract(
    client: GraphClient,
    contractId: Maybe<string>,
    force: boolean,
    xBench: string,
    keepBoostData: boolean,
  ): Promise<void> {
    if (!contractId || (!force && this.rechargesOf(contractId))) return;
    await (await questions()).fetchBoostData(this, client, { contractId, xBench, keepBoostData });
  }

  /**
   * Buys a boost for a line; resolves to whether it was bought. An order is sent once: pressing again while it
   * is under way gives the same answer, and no other line can order until then.
   */
  async createOrder(client: GraphClient, contractId: Maybe<string>, xBench: string): Promise<boolean> {
    if (!contractId) return false;
    if (this.order) return this.order.contractId === contractId && this.order.outcome;
    const outcome = questions()
      .then(({ sendOrder }) => sendOrder(this, client, contractId, xBench))
      .catch(() => false);
    this.order = { contractId, outcome };
    const isOrdered = await outcome;
    runInAction(() => {
      this.order = undefined;
      this.boostSuccess = isOrdered;
    });
    return isOrdered;
  }

  /** Forgets the person, their SIM cards' activation codes included. */
  reset(): void {
    this.storeStatus = StoreStatus.OFFLINE;
    this.data = undefined;
    this.edition += 1;
    this._subscribedPartenairesProducts = undefined;
    this._rawProducts = undefined;
    this._rawRecommandedOptions = undefined;
    this._rawRecommendedTerminals = undefined;
    this._calculateReconstructedData = {};
    this._offers = {};
    this._fiberEligibility = undefined;
    this._allPackageChangeEligibilities = new Map();
    this.userChanges = new Map();
    this.incompleteContractIds = new Set();
    this.failedDetails = [];
    this.simList = [];
    this.rechargesDataAchetables = [];
    this.boostSuccess = null;
    // Whoever comes next waits for answers of their own.
    this.isEligibilityLoaded = false;
    this.isSimListLoading = true;
    this.isRechargesDataAchetables = false;
  }

  forgetKeptAnswers(): void {
    this.reset();
  }
}
