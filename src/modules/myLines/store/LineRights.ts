import { makeAutoObservable } from 'mobx';

import { reservedForHolder } from '@/components/ineligibility/codes';
import type { Maybe } from '@/core/types/Answered';
import { UserRight } from '@/core/UserRight';
import { isBox } from '@/core/utils/lineTypes';
import { rightOn } from '@/screenHelpers/lineSelector/rights';

import type { PackageChangeEligibility } from '../types';
import type { MyLinesStore } from './MyLinesStore';

interface EligibilityOfLine {
  contractId: string;
  packageChangeEligibility: NonNullable<PackageChangeEligibility['consulterEligibiliteMaintenanceOffres']>;
}

const reserved = { eligible: false, messages: [{ code: reservedForHolder }] };

/** What may be changed about the person's lines. */
export class LineRights {
  constructor(private readonly store: MyLinesStore) {
    makeAutoObservable<this, 'store'>(this, { store: false });
  }

  // The plans of all lines, as far as it is known. A box's offer may change too, which is not done from here.

  get packageChangeEligibilityArray(): EligibilityOfLine[] {
    const { contracts, details } = this.store;
    return contracts.flatMap((contract) => {
      if (isBox(contract)) return [];
      const isReserved = rightOn(contract) === UserRight.RESTRICTED;
      const answer = details.packageChangeEligibility.at(contract.id).value;
      const eligibility = isReserved ? reserved : answer?.consulterEligibiliteMaintenanceOffres;
      return eligibility ? { contractId: contract.id, packageChangeEligibility: eligibility } : [];
    });
  }

  get packageChangeEligibileList(): EligibilityOfLine[] {
    return this.packageChangeEligibilityArray.filter((line) => line.packageChangeEligibility.eligible);
  }

  get notPackageChangeEligibileList(): EligibilityOfLine[] {
    return this.packageChangeEligibilityArray.filter((line) => !line.packageChangeEligibility.eligible);
  }

  // The line on view

  get currentContractChangeEligibility(): Maybe<PackageChangeEligibility> {
    return this.store.detail('packageChangeEligibility').value;
  }

  /** False while somebody asks whether the plan can be changed. */
  get isEligibilityLoaded(): boolean {
    return !this.store.isAwaited('packageChangeEligibility');
  }

  get hasFibre(): boolean {
    return !!this.store.data?.lignes?.items?.some(({ technologieAcces }) => technologieAcces === 'FTTH');
  }

  /** Fibre reaches the person's home, and they don't have it yet. */
  get isElligibleToFiber(): boolean {
    return !this.hasFibre && this.store._fiberEligibility?.offreRaccordement?.eligibleFTTH === true;
  }

  /** Whether it may pass to another user. */
  get isEligibleToChangeUser(): boolean {
    return this.store.detail('isEligibleToChangeUser').value ?? false;
  }

  get hasEligibilityError(): boolean {
    return this.store.detail('isEligibleToChangeUser').hasFailed;
  }
}
