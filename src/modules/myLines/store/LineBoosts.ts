import { makeAutoObservable, runInAction } from 'mobx';

import type { Fetched } from '@/core/gateway/Fetched';
import type { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Stores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';

import type { BoostData, Recharge, Refills } from '../types';

const boostOf = (recharges: Recharge[] = []) => recharges.find(({ boostData }) => boostData);

/** What can be bought for the lines to have more data, or faster data for a while. Mostly that of the line on view. */
export class LineBoosts {
  /** How the last order ended; null while there is none to speak of. */
  boostSuccess: boolean | null = null;
  private order: { contractId: string; outcome: Promise<boolean> } | undefined = undefined;

  constructor(
    private readonly rootStore: Pick<Stores, 'lineSelectoreStore'>,
    readonly refills: FetchedByKey<Refills>,
  ) {
    makeAutoObservable<this, 'rootStore' | 'order'>(
      this,
      { rootStore: false, refills: false, order: false },
      { autoBind: true },
    );
  }

  get entry(): Fetched<Refills> {
    return this.refills.at(this.rootStore.lineSelectoreStore.currentContractId ?? '');
  }

  /** Whether it is known what can be bought, or that this failed. */
  get isKnown(): boolean {
    return this.entry.value !== undefined || this.entry.hasFailed;
  }

  hasOnGoingBoost(contractId: string): boolean {
    const { boostData, rechargeData } = this.refills.at(contractId).value ?? {};
    const isAnyRunning = rechargeData?.some((recharge) => recharge.boostData?.boostEnCours);
    return isAnyRunning || (boostData?.boostEnCours ?? false);
  }

  get isOnGoingBoostData(): boolean {
    const { boostData, rechargeData = [] } = this.entry.value ?? {};
    return boostData?.boostEnCours ?? rechargeData.some((recharge) => recharge.boostData?.boostEnCours);
  }

  get currentBoostData(): Recharge | undefined {
    return boostOf(this.entry.value?.rechargeData);
  }

  get gencodeId(): string {
    return this.currentBoostData?.id ?? '';
  }

  private get credit() {
    return this.currentBoostData?.creditsUnite?.[0];
  }

  get availableBoostVolume(): number {
    return this.credit?.volume ?? 0;
  }

  get availableBoostVolumeUnit(): string {
    return this.credit?.uniteVolume ?? '';
  }

  get availableBoostDuration(): number {
    return this.credit?.dureeUtilisation ?? 0;
  }

  get unitDurationValidity(): string {
    return this.credit?.uniteDureeValidite ?? '';
  }

  /** What holds for the whole line, or else for the boost that it can have. */
  private fact<Name extends keyof BoostData>(name: Name): BoostData[Name] {
    return this.entry.value?.boostData?.[name] ?? this.currentBoostData?.boostData?.[name];
  }

  get availableBoostRemaining(): number {
    return this.fact('nombreRestant') ?? 0;
  }

  get includedBoostNumber(): number {
    return this.fact('nombreInclus') ?? 0;
  }

  get alerteBoostData(): string {
    return this.fact('alerte') ?? '';
  }

  get shouldDisplayBoostCard(): boolean {
    return this.availableBoostRemaining > 0 && !this.isOnGoingBoostData;
  }

  /**
   * Buys a boost for a line; resolves to whether it was bought. An order is sent once: pressing again while it
   * is under way gives the same answer, and no other line can order until then.
   */
  async createOrder(client: GraphClient, contractId: Maybe<string>, xBench: string): Promise<boolean> {
    if (!contractId) return false;
    if (this.order) return this.order.contractId === contractId && this.order.outcome;
    const gencode = boostOf(this.refills.at(contractId).value?.rechargeData)?.id ?? '';
    const outcome = import('../requests/requests')
      .then(({ sendOrder }) => sendOrder(client, { contractId, gencode, xBench }))
      .catch(() => false);
    this.order = { contractId, outcome };
    const isOrdered = await outcome;
    runInAction(() => {
      this.order = undefined;
      this.boostSuccess = isOrdered;
    });
    return isOrdered;
  }

  reset(): void {
    this.boostSuccess = null;
  }
}
