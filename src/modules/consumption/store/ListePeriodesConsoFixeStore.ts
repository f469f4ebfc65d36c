import { makeAutoObservable } from 'mobx';

import { ask } from '@/core/gateway/ask';
import { amountOf, hasFailedField, hasFailedIn } from '@/core/gateway/failedItems';
import type { Fetched } from '@/core/gateway/Fetched';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';
import type { BoxCounter } from '@/core/types/consumption';
import { addEuros } from '@/core/utils/money';

import { getVOIP, hasLostCounters } from '../lookups';
import { sortVOD } from '../models/counters';
import { t } from '../models/wording.fr';
import type { BoxPeriod, BoxPeriods } from '../types';
import { LISTE_PERIODE_FIXE } from './periodsDocument';

declare module '@/core/stores' {
  interface Stores {
    listePeriodesConsoFixeStore: ListePeriodesConsoFixeStore;
  }
}

const titlesOf = (kind: string) => ({
  title: t(`modules.consumption.vod${kind}Title`),
  emptyTitle: t(`modules.consumption.vod${kind}EmptyTitle`),
});

/** The calls and videos of each box's latest period. They are kept by line, and read for the current one. */
export class ListePeriodesConsoFixeStore {
  /** By line and type of counter. */
  private readonly periodesFixe: FetchedByKey<BoxPeriods>;

  constructor(
    private readonly rootStore: RootStore,
    kaleon: KaleonHandler,
  ) {
    this.periodesFixe = new FetchedByKey(kaleon, 'fetchListePeriodesConsoFixe');
    makeAutoObservable<this, 'rootStore'>(this, { rootStore: false }, { autoBind: true });
  }

  private get contractId(): string {
    return this.rootStore.consumptionStore.currentContractId;
  }

  private get counters(): BoxCounter[] {
    return this.rootStore.consumptionStore.currentContract?.suiviConsoFixe?.compteursConso ?? [];
  }

  /** The types of counters that have periods. Those of counters that failed may be any. */
  private get types(): Set<string> {
    const known = this.counters.flatMap((counter) => counter?.typeConsoFixe ?? []);
    const lost = hasLostCounters(this.rootStore.consumptionStore.currentContract) ? ['VOD', 'VOIP'] : [];
    return new Set([...known, ...lost].filter((type) => type !== 'DATA'));
  }

  private periodsOf(type: string): Fetched<BoxPeriods> {
    return this.periodesFixe.at(`${this.contractId}/${type}`);
  }

  private get voipPeriod(): Maybe<BoxPeriod> {
    return this.periodsOf('VOIP').value?.periode?.[0];
  }

  private get vodPeriod(): Maybe<BoxPeriod> {
    return this.periodsOf('VOD').value?.periode?.[0];
  }

  /** Which of the current box's periods could not be had. */
  get failed(): { voip: boolean; vod: boolean } {
    return { voip: this.periodsOf('VOIP').hasFailed, vod: this.periodsOf('VOD').hasFailed };
  }

  /** Which of them are not known yet, or not at all: their amounts would read as nothing spent. */
  get unknown(): { voip: boolean; vod: boolean } {
    const isUnknown = (type: string) => this.types.has(type) && !this.periodsOf(type).value;
    return { voip: isUnknown('VOIP'), vod: isUnknown('VOD') };
  }

  get voip() {
    return {
      id: this.contractId,
      price: hasFailedField(this.voipPeriod, 'consoFixeDetailleeVOIP')
        ? undefined
        : amountOf(this.voipPeriod?.consoFixeDetailleeVOIP, 'montantTotalTTC'),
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

  /** Fetches the current box's periods, all at once. */
  async fetchListePeriodesConsoFixe(client: GraphClient): Promise<void> {
    await Promise.all([...this.types].map((type) => this.fetchPeriods(client, type)));
  }

  private fetchPeriods(client: GraphClient, typeConsoFixe: string): Promise<boolean> {
    const request = { query: LISTE_PERIODE_FIXE, variables: { idContract: this.contractId, typeConsoFixe } };
    return this.periodsOf(typeConsoFixe).load(() =>
      // Only the latest period counts, and any of those that failed may be the one.
      ask(client, request, ({ consulterListePeriodeConsoFixe: periods }) =>
        hasFailedField(periods, 'periode') ? null : (periods ?? {}),
      ),
    );
  }

  /** Only STALE is set from outside: the other statuses follow from the requests. */
  setStoreStatus(status: StoreStatus): void {
    if (status === StoreStatus.STALE) this.periodesFixe.markStale();
  }

  reset(): void {
    this.periodesFixe.reset();
  }
}

/** The videos of one kind, the latest first. The dictionary holds the gateway's word for each kind. */
function videosOf(period: Maybe<BoxPeriod>, kind: 'Location' | 'Achat') {
  const typeAchat = t(`modules.consumption.vod${kind}Type`);
  const detail = period?.consoFixeDetailleeVOD;
  const hasLostVideos = hasFailedIn(period, 'consoFixeDetailleeVOD', 'consoVOD');
  const videos = detail?.consoVOD ?? [];
  const data = videos.filter((video) => video?.typeAchat === typeAchat).sort(sortVOD);
  const price = hasLostVideos ? undefined : addEuros(data.map((video) => amountOf(video, 'montantTTC')));
  return { data, price };
}
