import { makeAutoObservable, observableRef } from 'mobx';

import { buildSettings } from '@/core/config/buildSettings';
import { holdsNothing } from '@/core/gateway/ask';
import { amountOf, hasLostItems } from '@/core/gateway/failedItems';
import { Fetched } from '@/core/gateway/Fetched';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { GlobalData } from '@/core/types/globalData';
import type { InstallationAddress, Line, Person } from '@/core/types/person';
import type { KnownContract } from '@/core/utils/contracts';
import { isMobile } from '@/core/utils/lineTypes';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';

import { contractsOf } from '../contractList';
import { AssuranceType } from '../enums';
import { Contract } from '../models/Contract';
import { Equipment } from '../models/Equipment';
import { insuranceOf, insuranceTypeOf } from '../models/insurance';
import { iccidOf } from '../rules';
import type { LineOption, PackageChangeEligibility, ReconstructedOffer, SimRecord } from '../types';
import { LineBoosts } from './LineBoosts';
import { createDetails, detailOf, loadDetail } from './LineDetails';
import type { DetailName, DetailRequest, DetailValues, LineDetails } from './LineDetails';
import { keptDetails, persistDetails } from './persistDetails';

declare module '@/core/stores' {
  interface Stores {
    myLinesStore: MyLinesStore;
  }
}

/** Screens show these of all lines. */
const ofAllLines: DetailName[] = ['rechargesDataAchetables', 'simList'];

/** The person's lines, and what is known of each. The getters are about the line on view. */
export class MyLinesStore {
  static readonly persisted = ['data', '_fiberEligibility', ...keptDetails];

  readonly lines: Fetched<Person>;
  readonly details: LineDetails;
  readonly boosts: LineBoosts;
  _fiberEligibility: GlobalData['consulterEligibiliteFibre'] = undefined;
  /** Asks the screen on view to go back to its top. */
  scrollToTop = false;

  constructor(private readonly rootStore: Pick<RootStore, 'kaleon' | 'lineSelectoreStore'>) {
    this.lines = new Fetched(rootStore.kaleon, 'loadMyLines');
    this.details = createDetails(rootStore.kaleon);
    this.boosts = new LineBoosts(rootStore, this.details.rechargesDataAchetables);
    makeAutoObservable<this, 'rootStore'>(
      this,
      { rootStore: false, lines: false, details: false, boosts: false, _fiberEligibility: observableRef },
      { autoBind: true },
    );
    persistDetails(this, this.details);
  }

  // The lines

  get data(): Maybe<Person> {
    return this.lines.value;
  }

  set data(person: Maybe<Person>) {
    this.lines.restore(person);
  }

  get contracts(): KnownContract[] {
    return contractsOf(this.data);
  }

  getRawContractFromContractId(id: Maybe<string>): KnownContract | undefined {
    return this.contracts.find((contract) => contract.id === id);
  }

  getContractFromContractId(id: Maybe<string>): KnownContract | undefined {
    return this.getRawContractFromContractId(id);
  }

  /** There is nothing to show yet. */
  get isLoading(): boolean {
    return !this.data && !this.isError;
  }

  get isError(): boolean {
    return this.lines.hasFailed;
  }

  setScrollToTop(isWanted: boolean): void {
    this.scrollToTop = isWanted;
  }

  setFiberEligibility(eligibility: GlobalData['consulterEligibiliteFibre']): void {
    this._fiberEligibility = eligibility;
  }

  /** After a load of the lines, or for the next one. */
  markDetailsStale(): void {
    Object.values(this.details).forEach((entries) => entries.markStale());
  }

  /** Asks for what isn't known of a line, or not whole. Never rejects. */
  async loadDetails(request: DetailRequest, names: DetailName[], contract = this.rawContract): Promise<void> {
    if (contract) await Promise.all(names.map((name) => loadDetail(this.details, name, contract, request)));
  }

  async loadDetailsOfAllLines(request: DetailRequest): Promise<void> {
    await Promise.all(this.contracts.map((contract) => this.loadDetails(request, ofAllLines, contract)));
  }

  /** Forgets the person, their SIM cards' activation codes included. */
  reset(): void {
    this.lines.reset();
    Object.values(this.details).forEach((entries) => entries.reset());
    this._fiberEligibility = undefined;
    this.scrollToTop = false;
  }

  forgetKeptAnswers(): void {
    this.reset();
  }

  // The line on view

  get currentContractId(): Maybe<string> {
    return this.rootStore.lineSelectoreStore.currentContractId;
  }

  get rawContract(): KnownContract | undefined {
    return this.getRawContractFromContractId(this.currentContractId);
  }

  /** What is known of it, and how that was fetched. */
  detail<Name extends DetailName>(name: Name): Fetched<DetailValues[Name]> {
    return detailOf(this.details, name, this.currentContractId ?? '');
  }

  /** Whether screens wait for it, as opposed to what failed, or is about a line that the last load lacks. */
  isAwaited(name: DetailName, contractId = this.currentContractId ?? ''): boolean {
    const { hasFailed, value } = detailOf(this.details, name, contractId);
    if (value !== undefined || hasFailed || this.isError) return false;
    return this.isLoading || !!this.getRawContractFromContractId(contractId);
  }

  /** Never absent: without a line, it is an empty one. */
  get currentContract(): Contract {
    return new Contract(
      this.rawContract,
      this.detail('recommandedOptions').value,
      this.currentCalculateReconstructedData,
      this.currentCalculateReconstructedData === undefined,
    );
  }

  get equipment(): Equipment {
    return new Equipment(this.rawContract, this.detail('products').value);
  }

  /** The last load failed, or lacks one of the details of the line that a screen shows. */
  hasLost(...shown: DetailName[]): boolean {
    return this.isError || shown.some((name) => this.detail(name).hasFailed);
  }

  // Its price

  /** Null without options that became a part of the plan. */
  get currentCalculateReconstructedData(): ReconstructedOffer | null | undefined {
    const { value } = this.detail('calculateReconstructedData');
    return value && holdsNothing(value) ? null : value;
  }

  get calculateReconstructedDataLabel(): Maybe<string> {
    return this.currentCalculateReconstructedData?.libelleCommercial;
  }

  get enveloppeDataReconstitue(): Maybe<string> {
    return this.currentCalculateReconstructedData?.enveloppeDataReconstitue;
  }

  get isPriceAwaited(): boolean {
    return isMobile(this.rawContract) && this.isAwaited('calculateReconstructedData');
  }

  /** A part of what the line costs failed, so that there is no total to show. */
  get hasLostPrice(): boolean {
    const isUnknown = this.currentContract.offerTotalPriceWithBrindel === undefined;
    return !!this.rawContract && isUnknown && !this.isPriceAwaited;
  }

  // Its options

  private get heldServices() {
    return this.rawContract?.partenairesPaiementFactureOperateur?.offresPartenairesDetenues ?? [];
  }

  /** The services of partners that it has; the catalogue knows their names and prices. */
  get partenairesOptionsContracts(): LineOption[] {
    const services = this.detail('subscribedPartenairesProducts').value ?? [];
    return this.heldServices.flatMap(({ idOffre, statut }) => {
      const service = statut === 'ACTIVE' && services.find(({ sku }) => sku === idOffre);
      if (!service) return [];
      const price = amountOf(service, 'price');
      return { idOffer: service.sku, label: service.name ?? '', price, status: statut };
    });
  }

  get allSubscribedContract(): LineOption[] {
    return [...this.currentContract.options, ...this.partenairesOptionsContracts];
  }

  /** Some of its options failed, its own or those of partners. */
  get hasLostOptions(): boolean {
    const { offresAdditionnelles, options, partenairesPaiementFactureOperateur } = this.rawContract ?? {};
    return (
      [offresAdditionnelles, options, partenairesPaiementFactureOperateur].some(hasLostItems) ||
      (this.heldServices.length > 0 && this.detail('subscribedPartenairesProducts').hasFailed)
    );
  }

  /** Some of what it gets for nothing failed. A plain box has it in its plan, other lines among their offers. */
  get hasLostBenefits(): boolean {
    const { abonnement, offresAdditionnelles } = this.rawContract ?? {};
    return hasLostItems(this.currentContract.isKubo ? abonnement?.detailsAbonnement : offresAdditionnelles);
  }

  /** Some of the options that could be suggested for it failed. */
  get hasLostSuggestions(): boolean {
    const { offresAdditionnellesSouscriptibles } = this.rawContract ?? {};
    return this.detail('recommandedOptions').hasFailed || hasLostItems(offresAdditionnellesSouscriptibles);
  }

  // Where it is, and who uses it

  private get linesOfNumber(): Line[] {
    const { phoneNumber } = this.currentContract;
    return (this.data?.lignes?.items ?? []).filter(
      ({ numeroTel }) => phoneNumber !== '' && nationalizeAndSpace(numeroTel) === phoneNumber,
    );
  }

  get address(): Maybe<InstallationAddress> {
    return this.linesOfNumber.find(({ adresseInstallation }) => adresseInstallation)?.adresseInstallation;
  }

  get fullName(): string {
    const known = this.linesOfNumber.find(({ utilisateur }) => utilisateur)?.utilisateur;
    const user = this.detail('userLine').value ?? known;
    const names = [user?.prenom, user?.nom].map((name) => capitalizeFirstLetterAndMinimize(name ?? ''));
    return names.join(' ').trim();
  }

  /** The person's mail address that came with a box. */
  get kuboEmail(): string | undefined {
    return this.data?.comptesAcces?.find((login) => login.includes(`@${buildSettings.BOX_MAIL_DOMAIN}`));
  }

  // What may be changed about it

  get currentContractChangeEligibility(): Maybe<PackageChangeEligibility> {
    return this.detail('packageChangeEligibility').value;
  }

  /** False while somebody asks whether the plan can be changed. */
  get isEligibilityLoaded(): boolean {
    return !this.isAwaited('packageChangeEligibility');
  }

  get hasFibre(): boolean {
    return !!this.data?.lignes?.items?.some(({ technologieAcces }) => technologieAcces === 'FTTH');
  }

  /** Fibre reaches the person's home, and they don't have it yet. */
  get isElligibleToFiber(): boolean {
    return !this.hasFibre && this._fiberEligibility?.offreRaccordement?.eligibleFTTH === true;
  }

  // Its SIM card and its insurance

  get currentIccid(): string | undefined {
    return iccidOf(this.rawContract);
  }

  get currentSimListItem(): SimRecord | undefined {
    const { value } = this.detail('simList');
    return value?.iccid ? value : undefined;
  }

  get insurancePersonEligibility(): boolean {
    return true;
  }

  get currentContractInsured(): boolean {
    return this.currentContractInsuranceType !== AssuranceType.NONE;
  }

  get currentContractInsuranceType(): AssuranceType {
    return insuranceTypeOf(insuranceOf(this.data?.assurances, this.currentContractId));
  }
}
