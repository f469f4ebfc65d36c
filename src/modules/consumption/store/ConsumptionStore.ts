import memoize from 'lodash/memoize';
import { makeAutoObservable, observableRef } from 'mobx';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { Stores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';
import type { Contract as ContractRecord } from '@/core/types/contract';
import type { Person } from '@/core/types/person';
import { concatContract } from '@/core/utils/contracts';
import { isBox, isMobile } from '@/core/utils/lineTypes';
import { currentDate } from '@/core/utils/storedDates';

import { ImpactCarbon } from '../carbon/ImpactCarbon';
import { Contract } from '../models/Contract';
import { withReadQuantities } from '../models/quantities';
import type { BoxPhoto, RefreshRecord } from '../types';

declare module '@/core/stores' {
  interface Stores {
    consumptionStore: ConsumptionStore;
  }
}

/** After so many months, the customer may be invited to allow notices anew. */
const incitationPause = 6;

/** What each of the person's lines has used. It is kept, so the last figures stand until new ones come. */
export class ConsumptionStore {
  static readonly persisted = [
    '_data',
    'photosBox',
    'refreshControle',
    '_notificationIncitationVisitCounter',
    '_lastNotificationIncitationDate',
  ];

  storeStatus = StoreStatus.OFFLINE;
  /** The last answer lacks some of the lines. */
  hasLostLines = false;
  /** A load has ended without any figures. */
  wasAnswered = false;
  photosBox: BoxPhoto[] = [];
  refreshControle: RefreshRecord = { lastRefresh: currentDate(), refreshCount: 0 };

  _data: ContractRecord[] = [];
  _notificationIncitationVisitCounter = 0;
  _lastNotificationIncitationDate: string | null = null;

  /** One for each line, made when it is first asked for. */
  readonly impactCarbons = memoize(
    (id: string) => new ImpactCarbon(() => this.getSpeceficContract(id), this.kaleon),
  );

  constructor(
    readonly kaleon: KaleonHandler,
    private readonly rootStore: Pick<Stores, 'lineSelectoreStore'>,
  ) {
    makeAutoObservable<this, 'rootStore'>(
      this,
      {
        kaleon: false,
        rootStore: false,
        impactCarbons: false,
        _data: observableRef,
        photosBox: observableRef,
        refreshControle: observableRef,
      },
      { autoBind: true },
    );
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
  }

  /** A load has failed, and there are no older figures to show. */
  get hasError(): boolean {
    return this.storeStatus === StoreStatus.ERROR && this.data.length === 0;
  }

  /** The first load since the start is still to end. */
  get isAwaited(): boolean {
    return this.storeStatus === StoreStatus.OFFLINE && !this.wasAnswered;
  }

  forgetKeptAnswers(): void {
    this.resetConsumptionData();
    this.setPhotosBox([]);
    this.setStoreStatus(StoreStatus.OFFLINE);
  }

  /** Forgets the person. The limit on refreshes and the pause between invitations belong to the phone. */
  reset(): void {
    this.resetConsumptionData();
    this.hasLostLines = false;
    this.wasAnswered = false;
    this.setPhotosBox([]);
    this.impactCarbons.cache.clear?.();
    this.setStoreStatus(StoreStatus.OFFLINE);
  }

  // All lines

  get data(): ContractRecord[] {
    return this._data;
  }

  set data(contracts: ContractRecord[]) {
    this._data = contracts.map(withReadQuantities);
  }

  get contracts(): ContractRecord[] {
    return this.data;
  }

  set consumptionData(person: Maybe<Person>) {
    this.data = concatContract(person);
  }

  resetConsumptionData(): void {
    this.data = [];
  }

  getSpeceficContract(id: Maybe<string>): ContractRecord | undefined {
    return id ? this.data.find((contract) => contract.id === id) : undefined;
  }

  // The current line

  /** The line on view, as soon as its figures are there. */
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

  // The invitation to allow notices

  get notificationIncitationVisitCounter(): number {
    return this._notificationIncitationVisitCounter;
  }

  set notificationIncitationVisitCounter(count: number) {
    this._notificationIncitationVisitCounter = count;
  }

  get lastNotificationIncitationDate(): string | null {
    return this._lastNotificationIncitationDate;
  }

  incrementNotificationIncitationVisitCounter(): void {
    this.notificationIncitationVisitCounter += 1;
  }

  saveNotificationIncitationDate(): void {
    this._lastNotificationIncitationDate = new Date().toISOString();
  }

  resetNotificationIncitationCounterIfNeeded(): void {
    if (!this._lastNotificationIncitationDate) return;
    const longAgo = new Date();
    longAgo.setMonth(longAgo.getMonth() - incitationPause);
    if (new Date(this._lastNotificationIncitationDate) > longAgo) return;
    this.notificationIncitationVisitCounter = 0;
    this._lastNotificationIncitationDate = null;
  }
}
