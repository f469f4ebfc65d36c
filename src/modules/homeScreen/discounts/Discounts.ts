import { makeAutoObservable } from 'mobx';

import type { MIGRATION_STATUS } from '@/core/enums';
import { ask } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { Benefit, SubscriptionBenefits } from '@/core/types/benefits';

import { benefitsOf, familyBenefitOf } from '../benefits';
import { discountsRequest } from '../requests';
import type { SolvantaDiscounts } from '../requests';

/** What the customer saves with several lines, and would save with one more. */
export class Discounts {
  readonly simulation: Fetched<SolvantaDiscounts>;

  constructor(private readonly rootStore: RootStore) {
    this.simulation = new Fetched(rootStore.kaleon, 'fetchSimulateImpactPu');
    makeAutoObservable<this, 'rootStore'>(this, { rootStore: false, simulation: false }, { autoBind: true });
  }

  /** They come with the global data; until then, those of the last run tell. */
  get subscriptionBenefits(): SubscriptionBenefits | null {
    return this.rootStore.globalDataStore.globalData?.consulterAvantagesAbonnementsPersonne ?? null;
  }

  get totalBenefitsSolvanta(): Maybe<number> {
    return this.subscriptionBenefits?.totalAvantagesSolvanta;
  }

  get totalBenefitsNonSolvanta(): Maybe<number> {
    return this.subscriptionBenefits?.totalAvantagesNonSolvanta;
  }

  isSolvanta(contractId: string): boolean {
    return familyBenefitOf(this.subscriptionBenefits, contractId) !== undefined;
  }

  contractDiscount(contractId: string): number | undefined {
    return familyBenefitOf(this.subscriptionBenefits, contractId)?.remiseTTC || undefined;
  }

  contractDiscountInformation(contractId: string): Maybe<Benefit[]> {
    return contractId ? benefitsOf(this.subscriptionBenefits, contractId) : null;
  }

  /** What the simulation has found. */
  get discountsSolvantaData(): SolvantaDiscounts | undefined {
    return this.simulation.value;
  }

  /** The simulation has ended, well or not, since the sign-in. */
  get isFetchSimulateImpactPu(): boolean {
    return this.simulation.value !== undefined || this.simulation.hasFailed;
  }

  /** What the customer saves comes with the global data alone, and none came. */
  get haveBenefitsFailed(): boolean {
    return this.isFetchSimulateImpactPu && !this.rootStore.globalDataStore.globalData;
  }

  /** The simulation failed, and no earlier one is known. One of its amounts alone would promise too little. */
  get haveDiscountsFailed(): boolean {
    return this.simulation.isPartial || (this.simulation.hasFailed && !this.simulation.value);
  }

  /** Simulates, once, one more line of the kind that the customer lacks. */
  async fetchSimulateImpactPu(client: GraphClient, type: MIGRATION_STATUS): Promise<void> {
    const { idPerson } = this.rootStore.authStore;
    await this.simulation.load(() =>
      // Somebody may have nothing to save.
      ask(
        client,
        discountsRequest(idPerson, type),
        ({ simulerImpactsPU }) => simulerImpactsPU?.recapitulatifPU?.impactSimulation?.remisesSolvanta ?? {},
      ),
    );
  }

  /** A simulation that can't be sent has failed. */
  async endWait(): Promise<void> {
    await this.simulation.load(() => Promise.reject(new Error('The lines failed before the simulation')));
  }
}
