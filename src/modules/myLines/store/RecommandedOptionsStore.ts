import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import { hasLostItems } from '@/core/gateway/failedItems';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { StoreStatus } from '@/core/StoreStatus';
import type { Answered, Maybe } from '@/core/types/Answered';
import type { AdditionalOffer, PartnerOffer } from '@/core/types/contract';
import type { FetchAdditionalOffers, HeldOffers } from '@/screenHelpers/lineSelector/fetchAdditionalOffers';

import { TypeOffre } from '../enums';
import type { Product } from '../types';

declare module '@/core/stores' {
  interface Stores {
    recommandedOptionsStore: RecommandedOptionsStore;
  }
}

export type PartnerInvoices = Answered<{
  partenairesPaiementFactureOperateur: Answered<{ offresPartenairesDetenues: PartnerOffer[] }>;
}>;

export type FixOptions = Answered<{
  consulterOptionsFixes: Pick<AdditionalOffer, 'idOffre' | 'libelleCommercial' | 'typeOffre'>[];
}>;

/** What the cockpit shows of an offer. */
export type OptionItem = Answered<Record<'idOffre' | 'libelleCommercial' | 'typeOffre' | 'iconName', string>>;

/** What the cockpit shows of a line: its options and bonuses, cut into rows. */
export interface FetchedAdvantagesEntry {
  contractId: string;
  options: OptionItem[][];
  bonus: OptionItem[][];
  bonusNumber: number;
  optionsNumber: number;
  isFetched: boolean;
}

/** The questions load with the first one. */
const questions = () => import('../requests/requests');

/**
 * The options that each line has or could have. The lines are gone through one at a time: the answers are about
 * the last one that was asked about, and what is to be shown of it is then kept as its entry.
 */
export class RecommandedOptionsStore {
  storeStatus = StoreStatus.OFFLINE;
  partnerInvoicesOperator: Maybe<PartnerInvoices> = undefined;
  consultProducts: Maybe<Product[]> = undefined;
  additionalOffers: Maybe<HeldOffers> = undefined;
  consultFixOptions: Maybe<FixOptions> = undefined;
  contractAdvantagesFetchedMapping: FetchedAdvantagesEntry[] = [];
  /** The lines whose last request failed: they have no entry, or one that lacks options. */
  failedContractIds = new Set<string>();
  /** The lines that were asked about since the last load. The entries of the others stay on view until they are. */
  askedContractIds = new Set<string>();
  /** How often the lines were loaded: the cockpit asks again after each time. */
  loadCount = 0;
  isFetchedData = false;

  constructor() {
    makeAutoObservable(
      this,
      {
        partnerInvoicesOperator: observableRef,
        consultProducts: observableRef,
        additionalOffers: observableRef,
        consultFixOptions: observableRef,
        contractAdvantagesFetchedMapping: observableRef,
      },
      { autoBind: true },
    );
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
  }

  setFailed(contractId: string, hasFailed: boolean): void {
    if (hasFailed) this.failedContractIds.add(contractId);
    else this.failedContractIds.delete(contractId);
  }

  /** Told after each load of the lines, whose options may have changed. */
  markStale(): void {
    this.askedContractIds.clear();
    this.loadCount += 1;
    if (this.storeStatus === StoreStatus.ONLINE) this.storeStatus = StoreStatus.STALE;
  }

  beginLine(contractId: string): void {
    this.askedContractIds.add(contractId);
    this.failedContractIds.delete(contractId);
  }

  /** Told once every line has its entry. */
  complete(): void {
    this.isFetchedData = true;
    this.storeStatus = StoreStatus.ONLINE;
  }

  // What is known of the last line that was asked about

  get allAdditionalOffers(): Maybe<AdditionalOffer[]> {
    return this.additionalOffers?.offresAdditionnelles?.offresAdditionnelles;
  }

  get allPartnerInvoicesOperator(): Maybe<PartnerOffer[]> {
    return this.partnerInvoicesOperator?.partenairesPaiementFactureOperateur?.offresPartenairesDetenues;
  }

  private additionalOffersOf(...types: string[]): AdditionalOffer[] {
    return this.allAdditionalOffers?.filter((offer) => types.includes(offer?.typeOffre ?? '')) ?? [];
  }

  get allMobileOptions(): (Product | AdditionalOffer)[] {
    return [...(this.consultProducts ?? []), ...this.additionalOffersOf(TypeOffre.OPTION)];
  }

  get allMobileAdvantages(): AdditionalOffer[] {
    return this.additionalOffersOf(TypeOffre.BONUS, TypeOffre.SERVICE_OFFERT);
  }

  get allFixOptions(): FixOptions['consulterOptionsFixes'] {
    return this.consultFixOptions?.consulterOptionsFixes;
  }

  /** Some of the line's options failed, or all. */
  get hasLostOptions(): boolean {
    return [
      this.consultFixOptions,
      this.additionalOffers?.offresAdditionnelles,
      this.partnerInvoicesOperator?.partenairesPaiementFactureOperateur,
    ].some(hasLostItems);
  }

  // Questions. Once every line was gone through, nothing is asked until the next load.

  private isDue(contractId: string): boolean {
    return contractId !== '' && this.storeStatus !== StoreStatus.ONLINE;
  }

  async fetchPartnerInvoicesOperator(client: GraphClient, id: string, kaleon: KaleonHandler): Promise<void> {
    if (!this.isDue(id)) return;
    const data = await (await questions()).askPartnerInvoices(client, id, kaleon);
    if (data) runInAction(() => (this.partnerInvoicesOperator = data));
  }

  /** What is behind the partners' services that the line has. */
  async fetchConsultProduct(client: GraphClient, _kaleon: KaleonHandler): Promise<Product[] | undefined> {
    const services = this.allPartnerInvoicesOperator;
    if (!services || this.storeStatus === StoreStatus.ONLINE) return undefined;
    const products = await (await questions()).askProducts(client, services);
    if (products.length > 0) runInAction(() => (this.consultProducts = products));
    return products;
  }

  /** Takes the offers that are known already, or asks for them. */
  async loadAdditionalOffers(
    client: GraphClient,
    contractId: string,
    known: Maybe<HeldOffers>,
    fetchOffers: FetchAdditionalOffers,
    kaleon: KaleonHandler,
  ): Promise<void> {
    if (!this.isDue(contractId)) return;
    const isWhole = known && !hasLostItems(known.offresAdditionnelles);
    const { data, error } = isWhole ? { data: known } : await fetchOffers(contractId, client);
    if (error) kaleon.traceError(error, 'fetchAdditionalOffers from RecommandedOptionsStore');
    if (data) runInAction(() => (this.additionalOffers = data));
  }

  async fetchFixOptions(client: GraphClient, reference: string, kaleon: KaleonHandler): Promise<void> {
    if (!this.isDue(reference)) return;
    const data = await (await questions()).askFixOptions(client, reference, kaleon);
    if (data) runInAction(() => (this.consultFixOptions = data));
  }

  /** All about a mobile line, or a box on the mobile network. */
  async fetchAllMobileRecommendedOptions(
    client: GraphClient,
    contractId: string,
    known: Maybe<HeldOffers>,
    fetchOffers: FetchAdditionalOffers,
    kaleon: KaleonHandler,
  ): Promise<void> {
    if (!this.isDue(contractId)) return;
    this.forgetAnswers();
    const fetchPartners = async () => {
      await this.fetchPartnerInvoicesOperator(client, contractId, kaleon);
      await this.fetchConsultProduct(client, kaleon);
    };
    const answers = [
      this.loadAdditionalOffers(client, contractId, known, fetchOffers, kaleon),
      fetchPartners(),
    ];
    // One that is still under way when the other fails would be taken for the next line's.
    await Promise.allSettled(answers);
    await Promise.all(answers);
  }

  /** All about a plain box. */
  async fetchAllFixRecommendedOptions(
    client: GraphClient,
    contractId: string,
    kaleon: KaleonHandler,
  ): Promise<void> {
    if (!this.isDue(contractId)) return;
    this.forgetAnswers();
    await this.fetchFixOptions(client, contractId, kaleon);
  }

  /** Keeps what is shown of a line. The first entry of a line is the one that counts. */
  addContractOptionsToFetchedMapping(
    contractId: string,
    options: OptionItem[][],
    bonus: OptionItem[][],
    bonusNumber: number,
    optionsNumber: number,
  ): void {
    const entry = { contractId, options, bonus, bonusNumber, optionsNumber, isFetched: true };
    this.contractAdvantagesFetchedMapping = [...this.contractAdvantagesFetchedMapping, entry];
  }

  removeEntry(contractId: string): void {
    this.contractAdvantagesFetchedMapping = this.contractAdvantagesFetchedMapping.filter(
      (entry) => entry.contractId !== contractId,
    );
  }

  /** So that no line is shown with the options of the one before it. */
  private forgetAnswers(): void {
    this.partnerInvoicesOperator = undefined;
    this.consultProducts = undefined;
    this.additionalOffers = undefined;
    this.consultFixOptions = undefined;
  }

  reset(): void {
    this.forgetAnswers();
    this.storeStatus = StoreStatus.OFFLINE;
    this.isFetchedData = false;
    this.contractAdvantagesFetchedMapping = [];
    this.failedContractIds.clear();
    this.askedContractIds.clear();
  }
}
