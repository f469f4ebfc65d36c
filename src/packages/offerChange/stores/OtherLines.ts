import { makeAutoObservable } from 'mobx';

import { AnswerError, Incomplete } from '@/core/gateway/ask';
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
  private readonly consultOperatorContextResponse: Fetched<HeldContract[]>;
  private readonly simulateImpactsPuList: FetchedByKey<ImpactsPu>;

  constructor(
    private readonly line: Line,
    private readonly selectedOfferId: () => string,
  ) {
    this.consultOperatorContextResponse = new Fetched(line.tracer, 'fetchOperatorContext');
    this.simulateImpactsPuList = new FetchedByKey(line.tracer, 'fetchImpactsPu');
    makeAutoObservable<this, 'line' | 'selectedOfferId'>(
      this,
      { line: false, selectedOfferId: false },
      { autoBind: true },
    );
  }

  private get selectedSimulateImpactsPu(): ImpactsPu {
    return this.simulateImpactsPuList.at(this.selectedOfferId()).value ?? {};
  }

  /** Whether it is known in whole what the selected plan would do. */
  get isKnown(): boolean {
    const { value: lines } = this.consultOperatorContextResponse;
    const impacts = this.simulateImpactsPuList.at(this.selectedOfferId());
    return !!lines && (lines.length === 0 || (!!impacts.value && !impacts.hasFailed));
  }

  get recapitulatifPu(): ImpactsPu['recapitulatifPU'] {
    return this.selectedSimulateImpactsPu.recapitulatifPU;
  }

  get isMessageCode(): boolean {
    return !!this.selectedSimulateImpactsPu.messages?.some(({ code }) => code === 'WRN340');
  }

  get commercialOrdersInProgress(): OrderInProgress[] {
    return this.selectedSimulateImpactsPu.commandesCommercialesEnCours ?? [];
  }

  get commercialAdvantageOrder(): boolean {
    return this.commercialOrdersInProgress.some((order) => order.offresPrincipales?.some(endsFamilyPack));
  }

  get impactPUMigration(): ImpactedContract[] {
    return (
      this.selectedSimulateImpactsPu.contrats?.filter(
        ({ idContrat }) => idContrat !== this.line.contractId,
      ) ?? []
    );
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
        principalOfferLabel: this.getPrincipalOfferLabel(idContrat),
      })),
    );
  }

  getPrincipalOfferLabel(contractId: Maybe<string>): string {
    return this.getConsultOperatorContextByContractId(contractId)?.offrePrincipale?.libelleCommercial ?? '';
  }

  isEligibleToSolvantaTag(): boolean {
    const contract = this.getConsultOperatorContextByContractId(this.line.contractId);
    return !!contract?.offrePrincipale?.avantages?.some(({ packFamille }) => packFamille);
  }

  /** Sends what is still missing. Resolves to whether the impacts of all these plans are known. */
  async fetchOperatorContext(idPersonne: string, offerIds: string[]): Promise<boolean> {
    const isKnown = await this.consultOperatorContextResponse.load(() =>
      whole(
        consultOperatorContextResolver({ idPersonne }),
        (data) => data.consultOperatorContext?.contratsServiceNonResilies ?? [],
      ),
    );
    if (!isKnown || !this.consultOperatorContextResponse.value?.length) return isKnown;
    const outcomes = await Promise.all(offerIds.map((id) => this.fetchImpactsPu(idPersonne, id)));
    return outcomes.every(Boolean);
  }

  reset(): void {
    this.consultOperatorContextResponse.reset();
    this.simulateImpactsPuList.reset();
  }

  private fetchImpactsPu(idPersonne: string, offerId: string): Promise<boolean> {
    const body = {
      parcours: MigrationStatus.MAINTENANCE,
      idContrat: this.line.contractId,
      idOffreCible: [offerId],
    };
    return this.simulateImpactsPuList.at(offerId).load(async () => {
      const { data, errors } = await simulateImpactsPUResolver({ idPersonne, body });
      const impacts = data?.simulerImpactsPU;
      if (!impacts && errors?.length) throw new AnswerError(errors);
      // Errors beside the impacts don't count: the gateway sends its warnings that way too. Those within them do.
      const hasLostPart = errors?.some(({ path }) => path && path.length > 1);
      return hasLostPart ? new Incomplete(impacts ?? {}, new AnswerError(errors)) : (impacts ?? {});
    });
  }

  private getConsultOperatorContextByContractId(contractId: Maybe<string>): HeldContract | undefined {
    return this.consultOperatorContextResponse.value?.find(({ idContrat }) => idContrat === contractId);
  }
}
