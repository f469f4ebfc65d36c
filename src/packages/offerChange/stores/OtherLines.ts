import { AnswerError } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { Maybe } from '@/core/types/Answered';
import { MigrationStatus } from '@/packages/shared-helpers';

import { consultOperatorContextResolver, simulateImpactsPUResolver } from '../documents/offers';
import { whole } from '../documents/resolver';
import type {
  Advantage,
  HeldContract,
  ImpactedContract,
  ImpactsPu,
  OrderInProgress,
} from '../documents/types';
import { isEnding } from '../rules/secondaryOffers';
import type { Line } from './requests';

interface LostDiscount {
  id: string;
  lostDiscountLabel: string;
  price: number;
  principalOfferLabel: string;
}

const endsFamilyPack = (offer: Maybe<{ avantages?: Maybe<Advantage[]> }>) =>
  !!offer?.avantages?.some((advantage) => isEnding(advantage) && advantage.packFamille);

/** The person's other lines and orders, and what the selected plan would do to them. */
export class OtherLines {
  private readonly context: Fetched<HeldContract[]>;
  private readonly impactsByOffer: FetchedByKey<ImpactsPu>;

  constructor(
    private readonly line: Line,
    private readonly selectedOfferId: () => string,
  ) {
    this.context = new Fetched(line.tracer, 'fetchOperatorContext');
    this.impactsByOffer = new FetchedByKey(line.tracer, 'fetchImpactsPu');
  }

  private get impacts(): ImpactsPu {
    return this.impactsByOffer.at(this.selectedOfferId()).value ?? {};
  }

  /** Whether it is known what the selected plan would do. */
  get isKnown(): boolean {
    const { value } = this.context;
    return !!value && (value.length === 0 || !!this.impactsByOffer.at(this.selectedOfferId()).value);
  }

  get recapitulatifPu(): ImpactsPu['recapitulatifPU'] {
    return this.impacts.recapitulatifPU;
  }

  get isMessageCode(): boolean {
    return !!this.impacts.messages?.some(({ code }) => code === 'WRN340');
  }

  get commercialOrdersInProgress(): OrderInProgress[] {
    return this.impacts.commandesCommercialesEnCours ?? [];
  }

  get commercialAdvantageOrder(): boolean {
    return this.commercialOrdersInProgress.some((order) => order.offresPrincipales?.some(endsFamilyPack));
  }

  get impactPUMigration(): ImpactedContract[] {
    return this.impacts.contrats?.filter(({ idContrat }) => idContrat !== this.line.contractId) ?? [];
  }

  get mainOfferApplicableAdvantage(): boolean {
    return this.impactPUMigration.some(({ opApplicable }) => endsFamilyPack(opApplicable));
  }

  get impactPuMigrationSecondaryOffer(): LostDiscount[] {
    return this.impactPUMigration.flatMap(({ idContrat, offresSecondaires }) =>
      (offresSecondaires ?? []).map(({ idOffre, libelleCommercial, tarifTTC }) => ({
        id: idOffre ?? '',
        lostDiscountLabel: libelleCommercial ?? '',
        price: Number(tarifTTC) || 0,
        principalOfferLabel: this.mainOfferOf(idContrat)?.libelleCommercial ?? '',
      })),
    );
  }

  isEligibleToSolvantaTag(): boolean {
    return !!this.mainOfferOf(this.line.contractId)?.avantages?.some(({ packFamille }) => packFamille);
  }

  /** Sends what is still missing. Resolves to whether the impacts of all these plans are known. */
  async fetchOperatorContext(idPersonne: string, offerIds: string[]): Promise<boolean> {
    const isKnown = await this.context.load(() =>
      whole(
        consultOperatorContextResolver({ idPersonne }),
        (data) => data.consultOperatorContext?.contratsServiceNonResilies ?? [],
      ),
    );
    if (!isKnown || !this.context.value?.length) return isKnown;
    const outcomes = await Promise.all(offerIds.map((id) => this.fetchImpactsPu(idPersonne, id)));
    return outcomes.every(Boolean);
  }

  reset(): void {
    this.context.reset();
    this.impactsByOffer.reset();
  }

  private fetchImpactsPu(idPersonne: string, offerId: string): Promise<boolean> {
    const body = {
      parcours: MigrationStatus.MAINTENANCE,
      idContrat: this.line.contractId,
      idOffreCible: [offerId],
    };
    return this.impactsByOffer.at(offerId).load(async () => {
      // Errors beside the impacts don't count: the gateway sends its warnings that way too.
      const { data, errors } = await simulateImpactsPUResolver({ idPersonne, body });
      if (!data?.simulerImpactsPU && errors?.length) throw new AnswerError(errors);
      return data?.simulerImpactsPU ?? {};
    });
  }

  private mainOfferOf(contractId: Maybe<string>) {
    return this.context.value?.find(({ idContrat }) => idContrat === contractId)?.offrePrincipale;
  }
}
