import type { Maybe } from '@/core/types/Answered';
import type { GlobalData } from '@/core/types/globalData';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import type { PackageChangeEligibility, SimRecord } from '../types';
import { LineDetails } from './LineDetails';

export interface PackageChangeEntry {
  contractId: string;
  packageChangeEligibility: PackageChangeEligibility['consulterEligibiliteMaintenanceOffres'];
}

/** Whether a line may pass to another user, and whether the last question about it failed. */
export interface UserChange {
  isEligible: boolean;
  hasError: boolean;
}

/** Where an answer stands that belongs to no contract. */
const noContract = 'default';

/** What may be changed about the lines, and their SIM cards. */
export abstract class LineRights extends LineDetails {
  _fiberEligibility: GlobalData['consulterEligibiliteFibre'] = undefined;
  /** By contract, in the order in which the lines were asked about. */
  _allPackageChangeEligibilities = new Map<string, Maybe<PackageChangeEligibility>>();
  /** False while somebody asks whether plans can be changed. */
  isEligibilityLoaded = false;
  userChanges = new Map<string, UserChange>();

  simList: SimRecord[] = [];
  isSimListLoading = true;

  // A change of plan

  get packageChangeEligibility(): Map<string, Maybe<PackageChangeEligibility>> {
    return this._allPackageChangeEligibilities;
  }

  set packageChangeEligibility(eligibilities: Map<string, Maybe<PackageChangeEligibility>>) {
    this._allPackageChangeEligibilities = eligibilities;
  }

  get packageChangeEligibilityArray(): PackageChangeEntry[] {
    return [...this.packageChangeEligibility].map(([contractId, answer]) => ({
      contractId,
      packageChangeEligibility: answer?.consulterEligibiliteMaintenanceOffres,
    }));
  }

  get packageChangeEligibileList(): PackageChangeEntry[] {
    return this.packageChangeEligibilityArray.filter((entry) => entry.packageChangeEligibility?.eligible);
  }

  get notPackageChangeEligibileList(): PackageChangeEntry[] {
    return this.packageChangeEligibilityArray.filter((entry) => !entry.packageChangeEligibility?.eligible);
  }

  get currentContractChangeEligibility(): Maybe<PackageChangeEligibility> {
    return this.packageChangeEligibility.get(this.currentContractId || noContract);
  }

  // A change of user

  get isEligibleToChangeUser(): boolean {
    return this.userChanges.get(this.currentContractId ?? '')?.isEligible ?? false;
  }

  get hasEligibilityError(): boolean {
    return this.userChanges.get(this.currentContractId ?? '')?.hasError ?? false;
  }

  setUserChange(contractId: string, change: Partial<UserChange>): void {
    const known = this.userChanges.get(contractId) ?? { isEligible: false, hasError: false };
    this.userChanges = new Map(this.userChanges).set(contractId, { ...known, ...change });
  }

  // Fibre

  setFiberEligibility(eligibility: GlobalData['consulterEligibiliteFibre']): void {
    this._fiberEligibility = eligibility;
  }

  get hasFibre(): boolean {
    const lines = returnNotNullNorUndefinedArray(this.data?.lignes?.items);
    return lines.some(({ technologieAcces }) => technologieAcces === 'FTTH');
  }

  /** Fibre reaches the person's home, and they don't have it yet. */
  get isElligibleToFiber(): boolean {
    return !this.hasFibre && this._fiberEligibility?.offreRaccordement?.eligibleFTTH === true;
  }

  // The SIM card

  get currentIccid(): Maybe<string> {
    return this.rawContract?.equipementsMobiles?.cartesSim?.[0]?.iccid;
  }

  get currentSimListItem(): SimRecord | undefined {
    const iccid = this.currentIccid;
    return iccid ? this.simList.find((sim) => sim.iccid === iccid) : undefined;
  }
}
