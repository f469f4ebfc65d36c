import { makeAutoObservable, observableRef } from 'mobx';

import { StoreStatus } from '@/core/StoreStatus';
import type { GlobalData } from '@/core/types/globalData';

/** The answer of the one request that a sign-in is followed by. */
export class GlobalDataStore {
  static readonly persisted = ['globalData'];

  globalData: GlobalData | undefined = undefined;
  /** After a restart the data is there, but not yet current. */
  storeStatus = StoreStatus.OFFLINE;
  /** A request of the last load failed: `Global` itself, or one of a loader's. */
  hasFailures = false;
  /** Something was changed, and read anew, since the last load began: its answer is older than that. */
  isOutdated = false;
  private runningLoads = 0;

  constructor() {
    makeAutoObservable(this, { globalData: observableRef }, { autoBind: true });
  }

  /** Without data, keeps what there is and has it asked for again. */
  setGlobalData(data: GlobalData | null | undefined): void {
    if (data) this.globalData = data;
    this.storeStatus = data ? StoreStatus.ONLINE : StoreStatus.STALE;
  }

  get isLoading(): boolean {
    return this.runningLoads > 0;
  }

  beginLoad(): void {
    this.runningLoads += 1;
    this.hasFailures = false;
    this.isOutdated = false;
  }

  markOutdated(): void {
    this.isOutdated = true;
  }

  noteFailure(): void {
    this.hasFailures = true;
  }

  endLoad(): void {
    this.runningLoads -= 1;
  }

  /** Keeps the status, by which the connection watcher decides whether to sign in again. */
  reset(): void {
    this.globalData = undefined;
    this.hasFailures = this.isOutdated = false;
  }

  forgetKeptAnswers(): void {
    this.reset();
  }
}
