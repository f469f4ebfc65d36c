import { makeAutoObservable, observableShallow } from 'mobx';

import type { GraphAnswer, GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';

import { getOtherService, getYourCom, getYourService } from '../lookups';
import type { BoughtRefills, OverrunDetail } from '../types';
import { HORS_FORFAIT } from './overrunDocument';
import type { OverrunAnswer } from './overrunDocument';

declare module '@/core/stores' {
  interface Stores {
    consumptionHorsForfaitStore: ConsumptionHorsForfaitStore;
  }
}

interface Charges {
  detail?: Maybe<OverrunDetail>;
  refills?: Maybe<BoughtRefills>;
  /** The last question got no whole answer. */
  hasFailed?: boolean;
}

const traceName = 'fetchHorsForfait';

/** What mobile lines were charged outside their plans. It is kept by line, and read for the current one. */
export class ConsumptionHorsForfaitStore {
  storeStatus = StoreStatus.OFFLINE;
  /** The line of the last whole answer. */
  lastContractIdUsed: string | undefined = undefined;
  private byContract = new Map<string, Charges>();

  constructor(
    private readonly rootStore: RootStore,
    private readonly kaleon: KaleonHandler,
  ) {
    makeAutoObservable<this, 'rootStore' | 'kaleon' | 'byContract'>(
      this,
      { rootStore: false, kaleon: false, byContract: observableShallow },
      { autoBind: true },
    );
  }

  private get contractId(): string {
    return this.rootStore.consumptionStore.currentContractId;
  }

  private get current(): Charges {
    return this.byContract.get(this.contractId) ?? {};
  }

  get detailsHF(): Maybe<OverrunDetail> {
    return this.current.detail;
  }

  get rechargesDataAchetees(): Maybe<BoughtRefills> {
    return this.current.refills;
  }

  get hasFailed(): boolean {
    return !!this.current.hasFailed;
  }

  /** The total comes with the line's counters, and is known before its detail. */
  get packageOverrun() {
    return {
      id: this.contractId,
      overrunValue: this.rootStore.consumptionStore.contract.hfSection.hFPrice,
      yourCom: getYourCom(this.detailsHF),
      yourService: getYourService(this.detailsHF),
      otherService: getOtherService(this.detailsHF),
      rechargeData: this.rechargesDataAchetees,
    };
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
  }

  /** Asks about the current line, unless its answer is there. Never rejects: after a failure, the next call asks. */
  async fetchHorsForfait(client: GraphClient, isMobileLine: boolean): Promise<void> {
    const idContract = this.contractId;
    const isHeld = idContract === this.lastContractIdUsed && this.storeStatus === StoreStatus.ONLINE;
    if (!isMobileLine || !idContract || isHeld) return;
    try {
      const answer = await client.query({ query: HORS_FORFAIT, variables: { idContract } });
      if (answer.errors) this.kaleon.traceError(answer.errors, traceName);
      this.keep(idContract, answer);
    } catch (error) {
      this.kaleon.traceError(error, traceName);
      this.keep(idContract, {});
    }
  }

  /** What an answer lacks stays as it was known of that line. */
  private keep(id: string, { data, errors }: GraphAnswer<OverrunAnswer>): void {
    const known = this.byContract.get(id);
    const hasFailed = !data || !!errors;
    this.byContract.set(id, {
      detail: data?.consulterDetailUsagesHorsForfait ?? known?.detail,
      refills: data?.consulterRechargesDataAchetees ?? known?.refills,
      hasFailed,
    });
    if (hasFailed) return;
    this.lastContractIdUsed = id;
    this.setStoreStatus(StoreStatus.ONLINE);
  }

  reset(): void {
    this.byContract.clear();
    this.setStoreStatus(StoreStatus.STALE);
  }
}
