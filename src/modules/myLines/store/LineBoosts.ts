import { makeAutoObservable } from 'mobx';

import { Refusal } from '@/core/gateway/ask';
import type { Fetched } from '@/core/gateway/Fetched';
import type { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Following, OrderResult } from '@/core/gateway/Order';
import { OrderByKey } from '@/core/gateway/OrderByKey';
import type { RootStore } from '@/core/stores';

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
  readonly orders: OrderByKey<void, OrderedBoost>;

  constructor(
    private readonly rootStore: Pick<RootStore, 'kaleon' | 'lineSelectoreStore'>,
    readonly refills: FetchedByKey<Refills>,
  ) {
    this.orders = new OrderByKey(rootStore.kaleon, 'createOrder');
    makeAutoObservable<this, 'rootStore'>(
      this,
      { rootStore: false, refills: false, orders: false },
      { autoBind: true },
    );
  }

  private get contractId(): string {
    return this.rootStore.lineSelectoreStore.currentContractId ?? '';
  }

  get entry(): Fetched<Refills> {
    return this.refills.at(this.contractId);
  }

  /** A running refill counts, also when the line's own record doesn't know of it yet: a boost is not sold twice. */
  hasOnGoingBoost(contractId: string): boolean {
    const { boostData, rechargeData } = this.refills.at(contractId).value ?? {};
    const isAnyRunning = rechargeData?.some((recharge) => recharge.boostData?.boostEnCours);
    return isAnyRunning || (boostData?.boostEnCours ?? false);
  }

  get isOnGoingBoostData(): boolean {
    return this.hasOnGoingBoost(this.contractId);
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

  /** Orders a line's boost, once: until it was read again what the line can have, it can't be ordered anew. */
  order(
    client: GraphClient,
    xBench: string,
    { about, ...following }: Omit<Following<void, OrderedBoost>, 'changes'> & { about: OrderedBoost },
  ): Promise<OrderResult<void>> {
    const { contractId } = about;
    const entry = this.refills.at(contractId);
    const gencode = boostOf(entry.value?.rechargeData)?.id;
    return this.orders.at(contractId).send(
      async () => {
        if (!gencode) throw new Refusal('The line has no boost');
        const { sendOrder } = await import('../requests/requests');
        await sendOrder(client, { contractId, gencode, xBench });
      },
      { ...following, about, changes: [entry], isBooked: () => this.hasOnGoingBoost(contractId) },
    );
  }
}
