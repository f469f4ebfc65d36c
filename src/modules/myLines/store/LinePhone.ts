import { makeAutoObservable } from 'mobx';

import { Refusal } from '@/core/gateway/ask';
import { SendingByKey } from '@/core/gateway/SendingByKey';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { Insurance, Person } from '@/core/types/person';

import { AssuranceType } from '../enums';
import { insuranceOf, insuranceTypeOf } from '../models/insurance';
import { iccidOf } from '../rules';
import type { RecommendedTerminal, SimRecord } from '../types';
import type { MyLinesStore } from './MyLinesStore';

/** What goes with the phone of the line on view: a SIM card, an insurance, and a newer phone. */
export class LinePhone {
  /** Downloads of eSIM profiles, one for each line. */
  readonly profileOrders: SendingByKey<boolean>;

  constructor(
    private readonly store: MyLinesStore,
    kaleon: KaleonHandler,
  ) {
    // The system's "no" is a response like any other, and nothing to trace.
    const traceError = (error: object) => {
      if (!(error instanceof Refusal)) kaleon.traceError(error, 'useEsim');
    };
    this.profileOrders = new SendingByKey({ traceError }, '');
    makeAutoObservable<this, 'store'>(this, { store: false, profileOrders: false });
  }

  get recommendedTerminals(): RecommendedTerminal[] | undefined {
    return this.store.detail('recommendedTerminals').value;
  }

  get currentIccid(): string | undefined {
    return iccidOf(this.store.rawContract);
  }

  /** Those of all lines, as far as they are known. */
  get simList(): SimRecord[] {
    return [...this.store.details.simList.values.values()].filter(({ iccid }) => iccid);
  }

  get currentSimListItem(): SimRecord | undefined {
    return this.simList.find(({ contractId }) => contractId === this.store.currentContractId);
  }

  /** Those of all the person's phones. */
  get insurances(): Person['assurances'] {
    return this.store.data?.assurances;
  }

  get insurancePersonEligibility(): boolean {
    return true;
  }

  get currentContractInsured(): boolean {
    return this.currentContractInsuranceType !== AssuranceType.NONE;
  }

  get currentContractInsuranceType(): AssuranceType {
    return insuranceTypeOf(this.currentContractAssuranceItem);
  }

  get currentContractAssuranceItem(): Insurance | undefined {
    return insuranceOf(this.insurances, this.store.currentContractId);
  }
}
