import { makeAutoObservable, observableShallow } from 'mobx';

import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';

import { loadAlertDravelle } from '../alerts/dravelle';
import type { DravelleNotification } from '../alerts/DravelleNotification';
import type { Eligibilities } from '../types';
import { ELIGIBILITE_DEBLOCAGE } from './eligibilityDocument';

declare module '@/core/stores' {
  interface Stores {
    eligibiliteDeblocageStore: EligibiliteDeblocageStore;
  }
}

const traceName = 'fetchEligibiliteDeblocage';

/** What the customer may do about data outside the plan. It is kept by line, and read for the current one. */
export class EligibiliteDeblocageStore {
  storeStatus = StoreStatus.OFFLINE;
  private byContract = new Map<string, Eligibilities>();
  /** The lines with a whole answer, since the last time that everything was to be loaded anew. */
  private fetched = new Set<string>();
  private readonly beingAsked = new Set<string>();

  constructor(
    private readonly rootStore: RootStore,
    private readonly kaleon: KaleonHandler,
  ) {
    makeAutoObservable<this, 'rootStore' | 'kaleon' | 'byContract' | 'beingAsked'>(
      this,
      { rootStore: false, kaleon: false, beingAsked: false, byContract: observableShallow },
      { autoBind: true },
    );
  }

  private get contractId(): string {
    return this.rootStore.consumptionStore.currentContractId;
  }

  private get current(): Eligibilities {
    return this.byContract.get(this.contractId) ?? {};
  }

  get isDataFetched(): boolean {
    return this.fetched.has(this.contractId);
  }

  get eligibiliteDeblocageHFFREUR() {
    return this.current.eligibiliteDeblocageHFFREUR;
  }

  get eligibiliteDeblocageHFRDM() {
    return this.current.eligibiliteDeblocageHFRDM;
  }

  get eligibiliteChangementProfilData() {
    return this.current.eligibiliteChangementProfilData;
  }

  /** The alert about the current line's data outside the plan. */
  get dravelle(): DravelleNotification | null {
    return loadAlertDravelle(
      this.contractId,
      this.rootStore.consumptionStore.currentContract?.notificationsConsommation,
      this.eligibiliteDeblocageHFFREUR,
      this.eligibiliteDeblocageHFRDM,
      this.eligibiliteChangementProfilData,
    );
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
    if (status === StoreStatus.STALE) this.fetched.clear();
  }

  /** Asks about the current line, unless its answer is there. Never rejects: after a failure, the next call asks. */
  async fetchEligibiliteDeblocage(client: GraphClient): Promise<void> {
    const idContract = this.contractId;
    if (!idContract || this.isDataFetched || this.beingAsked.has(idContract)) return;
    this.beingAsked.add(idContract);
    try {
      const { data, errors } = await client.query({
        query: ELIGIBILITE_DEBLOCAGE,
        variables: { idContract },
      });
      if (errors) this.kaleon.traceError(errors, traceName);
      if (!data) return;
      this.setEligibiliteDeblocageHFRDM(idContract, data.eligibiliteDeblocageHFRDM);
      this.setEligibiliteDeblocageHFFREUR(
        idContract,
        data.eligibiliteDeblocageHFFREUR_eligibiliteDeblocageHFEUR,
      );
      this.setEligibiliteChangementProfilData(idContract, data.eligibiliteChangementProfilData);
      if (!errors) this.markFetched(idContract);
    } catch (error) {
      this.kaleon.traceError(error, traceName);
    } finally {
      this.beingAsked.delete(idContract);
    }
  }

  setEligibiliteDeblocageHFRDM(id: string, record: Eligibilities['eligibiliteDeblocageHFRDM']): void {
    if (record) this.keep(id, { eligibiliteDeblocageHFRDM: record });
  }

  setEligibiliteDeblocageHFFREUR(id: string, record: Eligibilities['eligibiliteDeblocageHFFREUR']): void {
    if (record) this.keep(id, { eligibiliteDeblocageHFFREUR: record });
  }

  setEligibiliteChangementProfilData(
    id: string,
    record: Eligibilities['eligibiliteChangementProfilData'],
  ): void {
    if (record) this.keep(id, { eligibiliteChangementProfilData: record });
  }

  private keep(id: string, records: Eligibilities): void {
    this.byContract.set(id, { ...this.byContract.get(id), ...records });
  }

  private markFetched(id: string): void {
    this.fetched.add(id);
    this.setStoreStatus(StoreStatus.ONLINE);
  }

  reset(): void {
    this.byContract.clear();
    this.beingAsked.clear();
    this.setStoreStatus(StoreStatus.STALE);
  }
}
