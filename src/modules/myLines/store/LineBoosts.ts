import type { Maybe } from '@/core/types/Answered';

import type { BoostData, ContractRecharges, Recharge } from '../types';
import { LineRights } from './LineRights';

const boostOf = (recharges: Recharge[] = []) => recharges.find(({ boostData }) => boostData);

/** What can be bought for the lines to have more data, or faster data for a while. */
export abstract class LineBoosts extends LineRights {
  rechargesDataAchetables: ContractRecharges[] = [];
  /** Whether a load has asked what can be bought. */
  isRechargesDataAchetables = false;
  /** How the last order ended; null while there is none to speak of. */
  boostSuccess: boolean | null = null;

  protected rechargesOf(contractId: Maybe<string>): ContractRecharges | undefined {
    return this.rechargesDataAchetables.find((entry) => entry.contractId === contractId);
  }

  /** Takes over what can be bought for one line. */
  setRecharges(recharges: ContractRecharges): void {
    const others = this.rechargesDataAchetables.filter(
      ({ contractId }) => contractId !== recharges.contractId,
    );
    this.rechargesDataAchetables = [...others, recharges];
  }

  /** What an order for a line names: the first recharge that brings a boost. */
  gencodeOf(contractId: Maybe<string>): string {
    return boostOf(this.rechargesOf(contractId)?.rechargeData)?.id ?? '';
  }

  hasOnGoingBoost(contractId: Maybe<string>): boolean {
    const { boostData, rechargeData } = this.rechargesOf(contractId) ?? {};
    const isAnyRunning = rechargeData?.some((recharge) => recharge.boostData?.boostEnCours);
    return isAnyRunning || (boostData?.boostEnCours ?? false);
  }

  // The current line

  get rechargesDataAchetablesForCurrentContract(): Recharge[] {
    return this.rechargesOf(this.currentContractId)?.rechargeData ?? [];
  }

  get boostDataForCurrentContract(): Maybe<BoostData> {
    return this.rechargesOf(this.currentContractId)?.boostData;
  }

  get isOnGoingBoostData(): boolean {
    return (
      this.boostDataForCurrentContract?.boostEnCours ??
      this.rechargesDataAchetablesForCurrentContract.some(({ boostData }) => boostData?.boostEnCours)
    );
  }

  get currentBoostData(): Recharge | undefined {
    return boostOf(this.rechargesDataAchetablesForCurrentContract);
  }

  get gencodeId(): string {
    return this.gencodeOf(this.currentContractId);
  }

  private get boostCredit() {
    return this.currentBoostData?.creditsUnite?.[0];
  }

  get availableBoostVolume(): number {
    return this.boostCredit?.volume ?? 0;
  }

  get availableBoostVolumeUnit(): string {
    return this.boostCredit?.uniteVolume ?? '';
  }

  get availableBoostDuration(): number {
    return this.boostCredit?.dureeUtilisation ?? 0;
  }

  get unitDurationValidity(): string {
    return this.boostCredit?.uniteDureeValidite ?? '';
  }

  private boostFact<Name extends keyof BoostData>(name: Name): BoostData[Name] {
    return this.boostDataForCurrentContract?.[name] ?? this.currentBoostData?.boostData?.[name];
  }

  get availableBoostRemaining(): number {
    return this.boostFact('nombreRestant') ?? 0;
  }

  get includedBoostNumber(): number {
    return this.boostFact('nombreInclus') ?? 0;
  }

  get alerteBoostData(): string {
    return this.boostFact('alerte') ?? '';
  }

  get shouldDisplayBoostCard(): boolean {
    return this.availableBoostRemaining > 0 && !this.isOnGoingBoostData;
  }
}
