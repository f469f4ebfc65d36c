import { makeAutoObservable } from 'mobx';

import { Refusal } from '@/core/gateway/ask';
import { hasFailedField } from '@/core/gateway/failedItems';
import type { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Followed, Following, SendingResult } from '@/core/gateway/Sending';
import { SendingByKey } from '@/core/gateway/SendingByKey';
import { keptAs } from '@/core/gateway/SentRecords';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';

import type { BoostData, Recharge, Refills } from '../types';

/** What was ordered: it stays so, whatever line is on view later. Its texts are ready to be read. */
export interface OrderedBoost {
  contractId: string;
  phoneNumber: string;
  volume: string;
  duration: string;
}

const boostOf = (recharges: Recharge[] = []) => recharges.find(({ boostData }) => boostData);

/** What can be bought for the lines to have more data, or faster data for a while. Mostly that of the line on view. */
export class LineBoosts {
  /** One for each line. */
  readonly boostOrders: SendingByKey<void, OrderedBoost>;

  constructor(
    private readonly rootStore: RootStore,
    private readonly rechargesDataAchetables: FetchedByKey<Refills>,
  ) {
    this.boostOrders = new SendingByKey(rootStore.kaleon, 'createOrder', (contractId) =>
      keptAs(`boost ${contractId}`, this.follow),
    );
    makeAutoObservable<this, 'rootStore' | 'rechargesDataAchetables'>(
      this,
      { rootStore: false, rechargesDataAchetables: false, boostOrders: false },
      { autoBind: true },
    );
  }

  private get contractId(): string {
    return this.rootStore.lineSelectoreStore.currentContractId ?? '';
  }

  get rechargesDataAchetablesForCurrentContract(): Recharge[] {
    return this.rechargesDataAchetables.at(this.contractId).value?.rechargeData ?? [];
  }

  /** What holds for the whole line. */
  get boostDataForCurrentContract(): Maybe<BoostData> {
    return this.rechargesDataAchetables.at(this.contractId).value?.boostData;
  }

  /** A running refill counts, also when the line's own record doesn't know of it yet: a boost is not sold twice. */
  hasOnGoingBoost(contractId: string): boolean {
    const { boostData, rechargeData } = this.rechargesDataAchetables.at(contractId).value ?? {};
    const isAnyRunning = rechargeData?.some((recharge) => recharge.boostData?.boostEnCours);
    return isAnyRunning || (boostData?.boostEnCours ?? false);
  }

  get isOnGoingBoostData(): boolean {
    return this.hasOnGoingBoost(this.contractId);
  }

  get currentBoostData(): Recharge | undefined {
    return boostOf(this.rechargesDataAchetablesForCurrentContract);
  }

  get gencodeId(): string {
    return this.currentBoostData?.id ?? '';
  }

  private get credit() {
    return this.currentBoostData?.creditsUnite?.[0];
  }

  /** What the boost brings failed: nobody can say what they would order. */
  get hasLostCredit(): boolean {
    return hasFailedField(this.currentBoostData, 'creditsUnite') || hasFailedField(this.credit, 'volume');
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
    return this.boostDataForCurrentContract?.[name] ?? this.currentBoostData?.boostData?.[name];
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
    return this.availableBoostRemaining > 0 && !this.isOnGoingBoostData && !this.hasLostCredit;
  }

  /** Orders a line's boost, once: until it was read again what the line can have, it can't be ordered anew. */
  createOrder(
    client: GraphClient,
    boost: OrderedBoost,
    xBench: string,
    telling: Pick<Following<void>, 'isThere' | 'news'>,
  ): Promise<SendingResult<void>> {
    const { contractId } = boost;
    const recharges = this.rechargesDataAchetables.at(contractId);
    const gencode = boostOf(recharges.value?.rechargeData)?.id;
    return this.boostOrders.at(contractId).send(
      async () => {
        if (!gencode) throw new Refusal('The line has no boost');
        const { sendOrder } = await import('../requests/requests');
        await sendOrder(client, { contractId, gencode, xBench });
      },
      { ...this.follow(boost), ...telling },
    );
  }

  private follow(about: OrderedBoost): Followed<OrderedBoost> {
    const { contractId } = about;
    return {
      about,
      changes: [this.rechargesDataAchetables.at(contractId)],
      alsoShownBy: [this.rootStore.consumptionStore.figures],
      read: async () => (await import('../requests/readBoost')).readBoost(this.rootStore, contractId),
      // A line has one boost at a time.
      isBooked: () => this.hasOnGoingBoost(contractId),
    };
  }

  /**
   * How the last order of a line's boost ended; null until then. A response that was lost is no matter once the boost
   * is seen to run.
   */
  boostSuccess(contractId: string): boolean | null {
    const { end, isAccepted, isChecking } = this.boostOrders.at(contractId);
    if (!end) return null;
    return isAccepted || (!isChecking && this.hasOnGoingBoost(contractId));
  }
}
