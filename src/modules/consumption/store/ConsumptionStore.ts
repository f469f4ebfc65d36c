import memoize from 'lodash/memoize';
import { makeAutoObservable, observableRef } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { Contract as ContractRecord } from '@/core/types/contract';
import type { Person } from '@/core/types/person';
import { concatContract } from '@/core/utils/contracts';
import { handOn } from '@/core/utils/handOn';
import { isBox, isMobile } from '@/core/utils/lineTypes';
import { currentDate } from '@/core/utils/storedDates';
import { isRenewalOwed } from '@/screenHelpers/session/useSessionReload';

import { ImpactCarbon } from '../carbon/ImpactCarbon';
import { hasLostDataCounters } from '../lookups';
import { Contract } from '../models/Contract';
import { withReadQuantities } from '../models/quantities';
import { withoutPast } from '../models/withoutPast';
import type { BoxPhoto, RefreshRecord } from '../types';
import { NotificationIncitation } from './NotificationIncitation';

declare module '@/core/stores' {
  interface Stores {
    consumptionStore: ReturnType<typeof createConsumptionStore>;
  }
}

/** What the person's lines have used, as far as the gateway could read it. */
export interface Figures {
  contracts: ContractRecord[];
  hasLostLines?: boolean;
  /** Those whose figures failed, and are of an earlier load. */
  oldLines?: string[];
  /** In milliseconds since 1970; unknown of what an earlier run kept. */
  readAt?: number;
}

/** What each of the person's lines has used. It is kept, so the last figures stand until new ones come. */
export class ConsumptionStore {
  static readonly persisted = [
    '_data',
    'photosBox',
    'refreshControle',
    '_notificationIncitationVisitCounter',
    '_lastNotificationIncitationDate',
  ];

  readonly figures: Fetched<Figures>;
  readonly incitation = new NotificationIncitation();
  photosBox: BoxPhoto[] = [];
  refreshControle: RefreshRecord = { lastRefresh: currentDate(), refreshCount: 0 };

  /** One for each line, made when it is first asked for. */
  readonly impactCarbons = memoize(
    (id: string) => new ImpactCarbon(() => this.getSpeceficContract(id), this.kaleon),
  );

  constructor(
    readonly kaleon: KaleonHandler,
    private readonly rootStore: RootStore,
  ) {
    this.figures = new Fetched(kaleon, 'loadConsumption');
    makeAutoObservable<this, 'rootStore'>(
      this,
      {
        kaleon: false,
        rootStore: false,
        figures: false,
        incitation: false,
        impactCarbons: false,
        photosBox: observableRef,
        refreshControle: observableRef,
      },
      { autoBind: true },
    );
  }

  // The names under which applications have kept the record

  get _data(): ContractRecord[] {
    return this.data;
  }

  set _data(contracts: ContractRecord[]) {
    if (contracts.length === 0) return;
    this.figures.restore({ contracts: contracts.map(withReadQuantities) });
  }

  get _notificationIncitationVisitCounter(): number {
    return this.incitation.notificationIncitationVisitCounter;
  }

  set _notificationIncitationVisitCounter(visits: number) {
    this.incitation.notificationIncitationVisitCounter = visits;
  }

  get _lastNotificationIncitationDate(): string | null {
    return this.incitation.lastNotificationIncitationDate;
  }

  set _lastNotificationIncitationDate(date: string | null) {
    this.incitation.lastNotificationIncitationDate = date;
  }

  // All lines

  get data(): ContractRecord[] {
    const { isLoaded, value } = this.figures;
    const contracts = value?.contracts ?? [];
    return isLoaded && !this.hasFailed
      ? contracts
      : contracts.map((line) => withoutPast(line, value?.readAt ?? 0));
  }

  set data(contracts: ContractRecord[]) {
    this.figures.set({ contracts: contracts.map(withReadQuantities) });
  }

  get contracts(): ContractRecord[] {
    return this.data;
  }

  set consumptionData(person: Maybe<Person>) {
    this.data = concatContract(person);
  }

  /** The last load failed, or there was none since, because the session couldn't be renewed. */
  private get hasFailed(): boolean {
    const { hasFailed, isLoaded } = this.figures;
    return hasFailed || (isLoaded && isRenewalOwed(this.rootStore) && this.figures.isOfEarlierStart);
  }

  /** The last answer lacks some of the lines, or the main gauge of one. */
  get hasLostLines(): boolean {
    return !!this.figures.value?.hasLostLines;
  }

  /** What is shown of the line on view is what an earlier load brought. */
  get isOutdated(): boolean {
    return this.hasFailed || !!this.figures.value?.oldLines?.includes(this.currentContractId);
  }

  /** A load has failed, and of some line there are no older figures to show. */
  get hasError(): boolean {
    return this.hasFailed && (this.data.length === 0 || this.data.some(hasLostDataCounters));
  }

  /** What is known may be old, and a load is still to end. */
  get isAwaited(): boolean {
    return !this.figures.isLoaded && !this.hasFailed;
  }

  getSpeceficContract(id: Maybe<string>): ContractRecord | undefined {
    return id ? this.data.find((contract) => contract.id === id) : undefined;
  }

  // The current line

  /** The record of the line on view with its figures, as soon as they are there. Screens read `contract`, over it. */
  get currentContract(): ContractRecord | undefined {
    return this.getSpeceficContract(this.rootStore.lineSelectoreStore.currentContractId);
  }

  get currentContractId(): string {
    return this.currentContract?.id ?? '';
  }

  get contract(): Contract {
    return new Contract(this.currentContract);
  }

  get impactCarbon(): ImpactCarbon | null {
    return this.currentContractId ? this.impactCarbons(this.currentContractId) : null;
  }

  get isMobile(): boolean {
    return isMobile(this.currentContract);
  }

  get isLandline(): boolean {
    return isBox(this.currentContract);
  }

  updateRefreshControle(record: RefreshRecord): void {
    this.refreshControle = record;
  }

  setPhotosBox(photos: BoxPhoto[]): void {
    this.photosBox = photos;
  }

  getPhotoBox({ contractId, gencode }: Partial<Omit<BoxPhoto, 'url'>>): BoxPhoto['url'] {
    const isWanted = (box: BoxPhoto) =>
      contractId ? box.contractId === contractId : box.gencode === gencode;
    return this.photosBox.find(isWanted)?.url ?? '';
  }

  resetConsumptionData(): void {
    this.figures.reset();
  }

  forgetKeptAnswers(): void {
    this.resetConsumptionData();
    this.setPhotosBox([]);
  }

  /** Forgets the person. The limit on refreshes and the pause between invitations belong to the phone. */
  reset(): void {
    this.forgetKeptAnswers();
    this.impactCarbons.cache.clear?.();
  }
}

export function createConsumptionStore(...built: ConstructorParameters<typeof ConsumptionStore>) {
  const store = new ConsumptionStore(...built);
  return handOn(store, store.incitation, [
    'incrementNotificationIncitationVisitCounter',
    'lastNotificationIncitationDate',
    'notificationIncitationVisitCounter',
    'resetNotificationIncitationCounterIfNeeded',
    'saveNotificationIncitationDate',
  ]);
}
