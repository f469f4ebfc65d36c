/*
 * Joins what is known of one target plan: its simulation and catalogue product, given at
 * construction, and two responses loaded on request. Name, prices and engagement dates come from
 * the simulation, descriptions from the product. The migration fee, its dates and the impacts on
 * other options need fetchImpactOffers first, and the option list needs fetchOptions; neither
 * depends on the other. Until then their getters return fallbacks rather than throw. The id ties
 * it together, as both requests and the cart use it.
 */
import kebabCase from 'lodash/kebabCase';

import { Fetched } from '@/core/gateway/Fetched';
import type { Maybe } from '@/core/types/Answered';
import {
  AdditionnalOptionStatus,
  cleanText,
  formatDate,
  isDateBefore,
  SecondaryOfferTypes,
} from '@/packages/shared-helpers';

import { validateImpactOffersResolver } from '../documents/offers';
import { whole } from '../documents/resolver';
import type { MainOffer, Product, SecondaryOffer, Simulation, Validation } from '../documents/types';
import { benefitsOf, impactItemsOf, isOfType, labelOf } from '../rules/secondaryOffers';
import type { Benefit, ImpactItem } from '../rules/secondaryOffers';
import { fetchOptionListByCategory } from './optionListByCategory';
import type { OptionCategory } from './optionListByCategory';
import { idsOf } from './requests';
import type { Line } from './requests';

/**
 * A missing date stays undefined and never reaches formatDate.
 */
const dayOf = (date: Maybe<string>) => (date ? formatDate(date) : undefined);

/** A plan that the line can change to. */
export class OfferProposedStore {
  readonly principalOffer: MainOffer;
  readonly secondaryOffer: SecondaryOffer[];
  /** The fee of the change, and what the line gains and loses. */
  readonly validateImpactOffersResponse: Fetched<Validation>;
  readonly options: Fetched<OptionCategory[]>;

  constructor(
    private readonly line: Line,
    simulation: Simulation,
    private readonly product: Product = {},
  ) {
    this.principalOffer = simulation.offrePrincipaleCible ?? {};
    this.secondaryOffer = simulation.offresSecondairesCibles ?? [];
    this.validateImpactOffersResponse = new Fetched(line.tracer, 'fetchImpactOffers');
    this.options = new Fetched(line.tracer, 'fetchOptions');
  }

  get id(): string {
    return this.principalOffer.idOffre ?? '';
  }

  /** The options that come with the plan, and are ordered with it. */
  get secondaryIds(): string[] {
    // Other kinds of secondary offer are left out here, so the cart isn't filled with them, though
    // listOfBenefits still receives them all.
    return idsOf(this.secondaryOffer.filter((offer) => isOfType(offer, SecondaryOfferTypes.OPTION)));
  }

  get name(): string {
    return labelOf(this.principalOffer);
  }

  get slug(): string {
    // The id keeps plans of the same name apart. kebabCase also splits letters from digits, so
    // "Forfait 5G" with id "AB12" gives "forfait-5-g-ab-12"; the id can't be read back from the
    // slug.
    return kebabCase(`${this.name} ${this.id}`);
  }

  get newPrice(): number {
    // NaN when the simulation has no amount, so that an unknown price isn't taken for a free plan.
    return Number(this.principalOffer.montantReconstitue ?? NaN);
  }

  get oldPrice(): number {
    return Number(this.principalOffer.tarifTTC ?? NaN);
  }

  get internationalCall(): string {
    return cleanText(this.product.international_call);
  }

  get internetData(): string {
    return cleanText(this.product.from_abroad);
  }

  get callSmsMms(): string {
    return cleanText(this.product.sms_mms);
  }

  get dataEnvelope(): string {
    return cleanText(this.product.data_envelope);
  }

  /** The catalogue words its second text as the sequel of the first. */
  get dataDescription(): string {
    // Empty without internetData, even if there is an envelope. The trim removes the leading space
    // when only the envelope is missing.
    return this.internetData && `${this.dataEnvelope} ${this.internetData}`.trim();
  }

  get stockKeepingUnit(): string {
    return this.product.sku ?? this.id;
  }

  get listOfBenefits(): Benefit[] {
    return benefitsOf(this.secondaryOffer);
  }

  get startEngagementDate(): string | undefined {
    return dayOf(this.principalOffer.dateEffet);
  }

  get endEngagementDate(): string | undefined {
    return dayOf(this.principalOffer.dureeEngagement?.dateFinEngagement);
  }

  get duration(): string {
    const { duree, uniteDuree } = this.principalOffer.dureeEngagement ?? {};
    // A duree of 12 with "MOIS" gives "12 mois"; a missing or zero duree gives an empty text.
    return duree ? `${duree} ${uniteDuree?.toLowerCase() ?? ''}` : '';
  }

  get commitmentEndDate(): Maybe<string> {
    return this.validateImpactOffersResponse.value?.dateFinEngagementTotal;
  }

  get commitmentStatus(): boolean {
    return isDateBefore(this.commitmentEndDate);
  }

  get impactCostMigration(): number {
    // The || also turns NaN into 0, so 0 stands for no fee as well as for one that isn't loaded
    // yet.
    return Number(this.validateImpactOffersResponse.value?.offrePrincipaleCible?.coutMigration) || 0;
  }

  get impactStartEngagementDate(): string | undefined {
    return dayOf(this.validateImpactOffersResponse.value?.offrePrincipaleCible?.dateEffet);
  }

  get impactEndFeesMigrationDate(): string {
    return (
      dayOf(
        this.validateImpactOffersResponse.value?.offrePrincipaleCible?.dateFinApplicationFraisMigration,
      ) ?? ''
    );
  }

  get optionListByCategory(): OptionCategory[] {
    // An empty list can mean not loaded or no options; options itself tells which.
    return this.options.value ?? [];
  }

  impactOptionsMigration(isMigrationEnabled: boolean): ImpactItem[] {
    return impactItemsOf(
      this.validateImpactOffersResponse.value?.offresSecondaires ?? [],
      isMigrationEnabled,
    );
  }

  fetchImpactOffers(): Promise<boolean> {
    // The body names the plan alone. What the basket's options would replace is checked by Basket,
    // in a request of its own.
    const body = {
      typeParcours: AdditionnalOptionStatus.MAINTENANCE,
      offrePanier: { offrePrincipale: { idOffre: this.id } },
      forcageSouscription: false,
      forcageImmediat: false,
      modeFull: false,
    };
    // An answer without validerImpactOffres is read as an empty validation, which gives no dates
    // and a fee of 0.
    return this.validateImpactOffersResponse.reload(() =>
      whole(
        validateImpactOffersResolver({ idContrat: this.line.contractId, body }),
        (data) => data.validerImpactOffres ?? {},
      ),
    );
  }

  fetchOptions(): Promise<boolean> {
    return this.options.load(() => fetchOptionListByCategory(this.line, this.id));
  }
}
