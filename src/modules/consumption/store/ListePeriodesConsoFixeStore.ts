import { makeAutoObservable, observableShallow } from 'mobx';

import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';
import type { BoxCounter } from '@/core/types/consumption';
import { addEuros } from '@/core/utils/money';

import { getVOIP } from '../lookups';
import { sortVOD } from '../models/counters';
import { t } from '../models/wording.fr';
import type { BoxPeriod, BoxPeriods } from '../types';
import { LISTE_PERIODE_FIXE } from './periodsDocument';

declare module '@/core/stores' {
  interface Stores {
    listePeriodesConsoFixeStore: ListePeriodesConsoFixeStore;
  }
}

const traceName = 'fetchListePeriodesConsoFixe';

const keyOf = (contractId: string, type: string) => `${contractId}/${type}`;

const titlesOf = (kind: string) => ({
  title: t(`modules.consumption.vod${kind}Title`),
  emptyTitle: t(`modules.consumption.vod${kind}EmptyTitle`),
});

/** The calls and videos of each box's latest period. They are kept by line, and read for the current one. */
export class ListePeriodesConsoFixeStore {
  storeStatus = StoreStatus.OFFLINE;
  /** By line and type of counter, as the next two. */
  periodesFixe = new Map<string, BoxPeriods>();
  /** How the last question ended, since the last time that everything was to be loaded anew. */
  private outcomes = new Map<string, 'answered' | 'failed'>();
  private readonly beingAsked = new Set<string>();

  constructor(
    private readonly rootStore: RootStore,
    private readonly kaleon: KaleonHandler,
  ) {
    makeAutoObservable<this, 'rootStore' | 'kaleon' | 'beingAsked'>(
      this,
      { rootStore: false, kaleon: false, beingAsked: false, periodesFixe: observableShallow },
      { autoBind: true },
    );
  }

  private get contractId(): string {
    return this.rootStore.consumptionStore.currentContractId;
  }

  private get counters(): BoxCounter[] {
    return this.rootStore.consumptionStore.currentContract?.suiviConsoFixe?.compteursConso ?? [];
  }

  private get voipPeriod(): Maybe<BoxPeriod> {
    return this.periodesFixe.get(keyOf(this.contractId, 'VOIP'))?.periode?.[0];
  }

  private get vodPeriod(): Maybe<BoxPeriod> {
    return this.periodesFixe.get(keyOf(this.contractId, 'VOD'))?.periode?.[0];
  }

  /** Which of the current box's periods could not be had. */
  get failed(): { voip: boolean; vod: boolean } {
    const hasFailed = (type: string) => this.outcomes.get(keyOf(this.contractId, type)) === 'failed';
    return { voip: hasFailed('VOIP'), vod: hasFailed('VOD') };
  }

  get voip() {
    return {
      id: this.contractId,
      price: this.voipPeriod?.consoFixeDetailleeVOIP?.montantTotalTTC ?? 0,
      voip: getVOIP(this.counters)?.compteursConsoOptionnelVOIP ?? [],
    };
  }

  get boxVod() {
    const { dateDebut: startDate, dateFin: endDate } = this.vodPeriod ?? {};
    return startDate && endDate ? { startDate, endDate } : null;
  }

  get rentVOD() {
    return { ...videosOf(this.vodPeriod, 'Location'), locationTypeVOD: titlesOf('Location') };
  }

  get boughtVOD() {
    return { ...videosOf(this.vodPeriod, 'Achat'), achatTypeVOD: titlesOf('Achat') };
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
    if (status === StoreStatus.STALE) this.outcomes.clear();
  }

  setPeriodeFixe(contractId: string, type: string, periods: BoxPeriods): void {
    this.periodesFixe.set(keyOf(contractId, type), periods);
  }

  /** Asks for the current box's periods that have no answer yet, all at once. Never rejects. */
  async fetchListePeriodesConsoFixe(client: GraphClient): Promise<void> {
    const types = this.counters.flatMap((counter) => counter?.typeConsoFixe ?? []);
    await Promise.all(
      types.filter((type) => type !== 'DATA').map((type) => this.fetchPeriod(client, this.contractId, type)),
    );
  }

  private async fetchPeriod(client: GraphClient, idContract: string, typeConsoFixe: string): Promise<void> {
    const key = keyOf(idContract, typeConsoFixe);
    if (this.outcomes.get(key) === 'answered' || this.beingAsked.has(key)) return;
    this.beingAsked.add(key);
    try {
      const { data, errors } = await client.query({
        query: LISTE_PERIODE_FIXE,
        variables: { idContract, typeConsoFixe },
      });
      if (errors) this.kaleon.traceError(errors, traceName);
      const periods = data?.consulterListePeriodeConsoFixe;
      if (periods) this.setPeriodeFixe(idContract, typeConsoFixe, periods);
      this.settle(key, !!periods && !errors);
    } catch (error) {
      this.kaleon.traceError(error, traceName);
      this.settle(key, false);
    }
  }

  private settle(key: string, isAnswered: boolean): void {
    this.beingAsked.delete(key);
    this.outcomes.set(key, isAnswered ? 'answered' : 'failed');
    if (isAnswered) this.setStoreStatus(StoreStatus.ONLINE);
  }

  reset(): void {
    this.periodesFixe.clear();
    this.beingAsked.clear();
    this.setStoreStatus(StoreStatus.STALE);
  }
}

/** The videos of one kind, the latest first. The dictionary holds the gateway's word for each kind. */
function videosOf(period: Maybe<BoxPeriod>, kind: 'Location' | 'Achat') {
  const typeAchat = t(`modules.consumption.vod${kind}Type`);
  const videos = period?.consoFixeDetailleeVOD?.consoVOD ?? [];
  const data = videos.filter((video) => video?.typeAchat === typeAchat).sort(sortVOD);
  return { data, price: addEuros(data.map(({ montantTTC }) => montantTTC ?? 0)) };
}
