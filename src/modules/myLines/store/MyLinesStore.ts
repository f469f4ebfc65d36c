import { makeAutoObservable, observableRef } from 'mobx';

import { holdsNothing } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { GlobalData } from '@/core/types/globalData';
import type { Person } from '@/core/types/person';
import { concatContract } from '@/core/utils/contracts';
import type { KnownContract } from '@/core/utils/contracts';
import { isMobile } from '@/core/utils/lineTypes';
import { waitAtMost } from '@/core/utils/waitAtMost';

import { Contract } from '../models/Contract';
import { Equipment } from '../models/Equipment';
import type { CommercialCharacteristic, ReconstructedOffer } from '../types';
import { createDetails, detailOf, loadDetail } from './LineDetails';
import type { DetailName, DetailRequest, DetailValues, LineDetails } from './LineDetails';
import { keptDetails, persistDetails } from './persistDetails';

/** Screens show these of all lines. */
const ofAllLines: DetailName[] = ['rechargesDataAchetables', 'simList'];
/** How long a line that gets no response holds back the next ones, in milliseconds. */
const patience = 2000;

/** The person's lines, and what is known of each. The getters are about the line on view. */
export class MyLinesStore {
  static readonly persisted = ['data', '_fiberEligibility', ...keptDetails];

  readonly lines: Fetched<Person>;
  readonly details: LineDetails;
  _fiberEligibility: GlobalData['consulterEligibiliteFibre'] = undefined;
  /** Asks the screen on view to go back to its top. */
  scrollToTop = false;

  constructor(private readonly rootStore: Pick<RootStore, 'kaleon' | 'lineSelectoreStore'>) {
    this.lines = new Fetched(rootStore.kaleon, 'loadMyLines');
    this.details = createDetails(rootStore.kaleon);
    makeAutoObservable<this, 'rootStore'>(
      this,
      { rootStore: false, lines: false, details: false, _fiberEligibility: observableRef },
      { autoBind: true },
    );
    persistDetails(this, this.details);
  }

  // The lines

  get data(): Maybe<Person> {
    return this.lines.value;
  }

  set data(person: Maybe<Person>) {
    this.lines.restore(person);
  }

  get contracts(): KnownContract[] {
    return concatContract(this.data);
  }

  getRawContractFromContractId(id: Maybe<string>): KnownContract | undefined {
    return this.contracts.find((contract) => contract.id === id);
  }

  getContractFromContractId(id: Maybe<string>): KnownContract | undefined {
    return this.getRawContractFromContractId(id);
  }

  /** The line on view is one of the person's, but not of those that are known here. */
  private get lacksLine(): boolean {
    return !!this.currentContractId && !this.rawContract;
  }

  /** There is nothing to show yet. */
  get isLoading(): boolean {
    return (!this.data || this.lacksLine) && !this.isError;
  }

  /** The last load failed, or it lacks the line on view. */
  get isError(): boolean {
    return this.lines.hasFailed || (this.lines.isLoaded && this.lacksLine);
  }

  setScrollToTop(isWanted: boolean): void {
    this.scrollToTop = isWanted;
  }

  setFiberEligibility(eligibility: GlobalData['consulterEligibiliteFibre']): void {
    this._fiberEligibility = eligibility;
  }

  /** After a load of the lines, or for the next one. */
  markDetailsStale(): void {
    Object.values(this.details).forEach((entries) => entries.markStale());
  }

  /** Asks for what isn't known of a line, or not whole. Never rejects. */
  async loadDetails(request: DetailRequest, names: DetailName[], contract = this.rawContract): Promise<void> {
    if (contract) await Promise.all(names.map((name) => loadDetail(this.details, name, contract, request)));
  }

  /**
   * Asks for what screens show of all lines: line by line, since whatever is opened meanwhile would wait behind a hundred
   * requests, and always for the line on view next. Never rejects, and leaves the rest to a later load of the lines.
   */
  async loadDetailsOfAllLines(request: DetailRequest): Promise<void> {
    const { data } = this;
    const left = [...this.contracts];
    while (left.length > 0 && this.data === data) {
      const onView = left.findIndex(({ id }) => id === this.currentContractId);
      const [next] = left.splice(Math.max(onView, 0), 1);
      await waitAtMost(patience, this.loadDetails(request, ofAllLines, next));
    }
  }

  /** Asks anew, as after an order, what can be bought for a line. Never rejects. */
  fetchBoostDataForContract(request: DetailRequest, contractId: string): Promise<void> {
    return this.loadAnew(request, 'rechargesDataAchetables', contractId);
  }

  /** Asks anew, as after a change, whether a line's plan can be changed. Never rejects. */
  fetchSinglePackageChangeEligibilities(request: DetailRequest, contractId: string): Promise<void> {
    return this.loadAnew(request, 'packageChangeEligibility', contractId);
  }

  private async loadAnew(request: DetailRequest, name: DetailName, contractId: string): Promise<void> {
    const contract = this.getRawContractFromContractId(contractId);
    this.details[name].at(contractId).markStale();
    if (contract) await this.loadDetails(request, [name], contract);
  }

  /** Forgets the person, their SIM cards' activation codes included. */
  reset(): void {
    this.lines.reset();
    Object.values(this.details).forEach((entries) => entries.reset());
    this._fiberEligibility = undefined;
    this.scrollToTop = false;
  }

  forgetKeptAnswers(): void {
    this.reset();
  }

  // The line on view

  get currentContractId(): Maybe<string> {
    return this.rootStore.lineSelectoreStore.currentContractId;
  }

  get rawContract(): KnownContract | undefined {
    return this.getRawContractFromContractId(this.currentContractId);
  }

  /** What is known of it, and how that was fetched. */
  detail<Name extends DetailName>(name: Name): Fetched<DetailValues[Name]> {
    return detailOf(this.details, name, this.currentContractId ?? '');
  }

  /** Whether screens wait for it, as opposed to what failed, or is about a line that the last load lacks. */
  isAwaited(name: DetailName, contractId = this.currentContractId ?? ''): boolean {
    const { hasFailed, value } = detailOf(this.details, name, contractId);
    if (value !== undefined || hasFailed || this.lines.hasFailed) return false;
    return this.isLoading || !!this.getRawContractFromContractId(contractId);
  }

  /** Whether it is known what can be bought for it. */
  get isRechargesDataAchetables(): boolean {
    return !this.isAwaited('rechargesDataAchetables');
  }

  /** What the plan, the options and the prices of the line on view are. Never absent: without a line, it is an empty one. */
  get currentContract(): Contract {
    return new Contract(
      this.rawContract,
      this.detail('recommandedOptions').value,
      this.currentCalculateReconstructedData,
      this.currentCalculateReconstructedData === undefined,
    );
  }

  /** What the offers beside its plan bring. */
  get currentOffers(): CommercialCharacteristic[] | undefined {
    return this.detail('offers').value;
  }

  get equipment(): Equipment {
    return new Equipment(this.rawContract, this.detail('products').value);
  }

  /** The last load failed, or lacks one of the details of the line that a screen shows. */
  hasLost(...shown: DetailName[]): boolean {
    return this.isError || shown.some((name) => this.detail(name).hasFailed);
  }

  // Its price

  /** Null without options that became a part of the plan. */
  get currentCalculateReconstructedData(): ReconstructedOffer | null | undefined {
    const { value } = this.detail('calculateReconstructedData');
    return value && holdsNothing(value) ? null : value;
  }

  get calculateReconstructedDataLabel(): Maybe<string> {
    return this.currentCalculateReconstructedData?.libelleCommercial;
  }

  get enveloppeDataReconstitue(): Maybe<string> {
    return this.currentCalculateReconstructedData?.enveloppeDataReconstitue;
  }

  get isPriceAwaited(): boolean {
    return isMobile(this.rawContract) && this.isAwaited('calculateReconstructedData');
  }

  /** A part of what the line costs failed, so that there is no total to show. */
  get hasLostPrice(): boolean {
    const isUnknown = this.currentContract.offerTotalPriceWithBrindel === undefined;
    return !!this.rawContract && isUnknown && !this.isPriceAwaited;
  }
}
