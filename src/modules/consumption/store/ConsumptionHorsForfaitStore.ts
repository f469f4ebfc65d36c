import { makeAutoObservable } from 'mobx';

import { ask } from '@/core/gateway/ask';
import { hasFailedField } from '@/core/gateway/failedItems';
import type { Fetched } from '@/core/gateway/Fetched';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';

import { getOtherService, getYourCom, getYourService } from '../lookups';
import type { BoughtRefills, OverrunDetail } from '../types';
import { HORS_FORFAIT } from './overrunDocument';

declare module '@/core/stores' {
  interface Stores {
    consumptionHorsForfaitStore: ConsumptionHorsForfaitStore;
  }
}

/** Null stands for nothing charged, and undefined for what failed. */
interface Charges {
  detail: Maybe<OverrunDetail>;
  refills: Maybe<BoughtRefills>;
}

/** What mobile lines were charged outside their plans. It is kept by line, and read for the current one. */
export class ConsumptionHorsForfaitStore {
  private readonly byContract: FetchedByKey<Charges>;

  constructor(
    private readonly rootStore: RootStore,
    kaleon: KaleonHandler,
  ) {
    this.byContract = new FetchedByKey(kaleon, 'fetchHorsForfait');
    makeAutoObservable<this, 'rootStore'>(this, { rootStore: false }, { autoBind: true });
  }

  private get contractId(): string {
    return this.rootStore.consumptionStore.currentContractId;
  }

  /** The current line's. */
  get charges(): Fetched<Charges> {
    return this.byContract.at(this.contractId);
  }

  get storeStatus(): StoreStatus {
    return this.charges.status;
  }

  get hasFailed(): boolean {
    return this.charges.hasFailed;
  }

  get detailsHF(): Maybe<OverrunDetail> {
    return this.charges.value?.detail;
  }

  get rechargesDataAchetees(): Maybe<BoughtRefills> {
    return this.charges.value?.refills;
  }

  /** The total comes with the line's counters, and is known before its detail. */
  get packageOverrun() {
    // A section that the detail lacks cost nothing, unless it failed.
    const none = hasFailedField(this.detailsHF, 'sections') ? undefined : null;
    return {
      id: this.contractId,
      hasDetail: this.detailsHF !== undefined,
      overrunValue: this.rootStore.consumptionStore.contract.hfSection.hFPrice,
      yourCom: getYourCom(this.detailsHF) ?? none,
      yourService: getYourService(this.detailsHF) ?? none,
      otherService: getOtherService(this.detailsHF) ?? none,
      rechargeData: this.rechargesDataAchetees,
    };
  }

  async fetchHorsForfait(client: GraphClient, isMobileLine: boolean): Promise<void> {
    // Both are read now: the current line may be another one when the response comes.
    const { contractId: idContract, charges } = this;
    if (!isMobileLine || !idContract) return;
    await charges.load(() =>
      ask(client, { query: HORS_FORFAIT, variables: { idContract } }, (data) => {
        const noneUnlessFailed = (name: keyof typeof data) => (hasFailedField(data, name) ? undefined : null);
        // What a response lacks stays as it was known.
        const { detail = noneUnlessFailed('consulterDetailUsagesHorsForfait') } = charges.value ?? {};
        const { refills = noneUnlessFailed('consulterRechargesDataAchetees') } = charges.value ?? {};
        return {
          detail: data.consulterDetailUsagesHorsForfait ?? detail,
          refills: data.consulterRechargesDataAchetees ?? refills,
        };
      }),
    );
  }

  /** Only STALE is set from outside: the other statuses follow from the requests. */
  setStoreStatus(status: StoreStatus): void {
    if (status === StoreStatus.STALE) this.byContract.markStale();
  }

  reset(): void {
    this.byContract.reset();
  }
}
