import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import { ask, holdsNothing } from '@/core/gateway/ask';
import type { Fetched } from '@/core/gateway/Fetched';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';

import type { loadAlertDravelle } from '../alerts/dravelle';
import type { DravelleNotification } from '../alerts/DravelleNotification';
import type { Eligibilities } from '../types';
import { ELIGIBILITE_DEBLOCAGE } from './eligibilityDocument';

declare module '@/core/stores' {
  interface Stores {
    eligibiliteDeblocageStore: EligibiliteDeblocageStore;
  }
}

/** What the customer may do about data outside the plan. It is kept by line, and read for the current one. */
export class EligibiliteDeblocageStore {
  private readonly byContract: FetchedByKey<Eligibilities>;
  /** Its rules and long texts load with the first rights, without which there is no alert to tell. */
  private alertOf: typeof loadAlertDravelle | undefined = undefined;

  constructor(
    private readonly rootStore: RootStore,
    kaleon: KaleonHandler,
  ) {
    this.byContract = new FetchedByKey(kaleon, 'fetchEligibiliteDeblocage');
    makeAutoObservable<this, 'alertOf' | 'rootStore'>(
      this,
      { alertOf: observableRef, rootStore: false },
      { autoBind: true },
    );
  }

  private get contractId(): string {
    return this.rootStore.consumptionStore.currentContractId;
  }

  /** The current line's. */
  private get rights(): Fetched<Eligibilities> {
    return this.byContract.at(this.contractId);
  }

  get storeStatus(): StoreStatus {
    return this.rights.status;
  }

  get isDataFetched(): boolean {
    return this.rights.isLoaded;
  }

  private get hasAlerts(): boolean {
    return !holdsNothing(this.rootStore.consumptionStore.currentContract?.notificationsConsommation);
  }

  /** The current line may have an alert, which can't be told before its rights have come. */
  get isAlertAwaited(): boolean {
    return this.hasAlerts && !this.rights.value && !this.rights.hasFailed;
  }

  /** Both zones' rights are needed to tell it; the change of profile only adds a link. */
  get hasAlertFailed(): boolean {
    const isKnown = !!this.eligibiliteDeblocageHFFREUR && !!this.eligibiliteDeblocageHFRDM;
    return this.hasAlerts && this.rights.hasFailed && !isKnown;
  }

  get eligibiliteDeblocageHFFREUR() {
    return this.rights.value?.eligibiliteDeblocageHFFREUR;
  }

  get eligibiliteDeblocageHFRDM() {
    return this.rights.value?.eligibiliteDeblocageHFRDM;
  }

  get eligibiliteChangementProfilData() {
    return this.rights.value?.eligibiliteChangementProfilData;
  }

  /** The alert about the current line's data outside the plan. */
  get dravelle(): DravelleNotification | null {
    const alert = this.alertOf?.(
      this.contractId,
      this.rootStore.consumptionStore.currentContract?.notificationsConsommation,
      this.eligibiliteDeblocageHFFREUR,
      this.eligibiliteDeblocageHFRDM,
      this.eligibiliteChangementProfilData,
    );
    return alert ?? null;
  }

  async fetchEligibiliteDeblocage(client: GraphClient): Promise<void> {
    const { contractId: idContract, rights } = this;
    if (!idContract) return;
    await rights.load(async () => {
      const { loadAlertDravelle } = await import('../alerts/dravelle');
      runInAction(() => (this.alertOf = loadAlertDravelle));
      return ask(client, { query: ELIGIBILITE_DEBLOCAGE, variables: { idContract } }, (data) => {
        // Each field may fail alone, and then stays as it was known.
        const known = rights.value;
        return {
          eligibiliteDeblocageHFRDM: data.eligibiliteDeblocageHFRDM ?? known?.eligibiliteDeblocageHFRDM,
          eligibiliteDeblocageHFFREUR:
            data.eligibiliteDeblocageHFFREUR_eligibiliteDeblocageHFEUR ?? known?.eligibiliteDeblocageHFFREUR,
          eligibiliteChangementProfilData:
            data.eligibiliteChangementProfilData ?? known?.eligibiliteChangementProfilData,
        };
      });
    });
  }

  /** Only STALE is set from outside: the other statuses follow from the requests. */
  setStoreStatus(status: StoreStatus): void {
    if (status === StoreStatus.STALE) this.byContract.markStale();
  }

  reset(): void {
    this.byContract.reset();
    this.alertOf = undefined;
  }
}
