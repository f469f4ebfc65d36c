import { buildSettings } from '@/core/config/buildSettings';
import { hasLostItems } from '@/core/gateway/failedItems';
import type { Stores } from '@/core/stores';
import type { Answered, Maybe } from '@/core/types/Answered';
import type { Contract as RawContract } from '@/core/types/contract';
import type { InstallationAddress, Insurance, Line, Person } from '@/core/types/person';
import type { KnownContract } from '@/core/utils/contracts';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { contractsOf } from '../contractList';
import { AssuranceIdentifiant, AssuranceType } from '../enums';
import { Contract } from '../models/Contract';
import { Equipment } from '../models/Equipment';
import type {
  ByContract,
  CommercialCharacteristic,
  LineOption,
  PartnerService,
  Product,
  RecommendedOption,
  RecommendedTerminal,
  ReconstructedOffer,
} from '../types';

const insuranceTypes: Record<string, AssuranceType> = {
  [AssuranceIdentifiant.GRAS_SAVOY]: AssuranceType.NOMADE,
  [AssuranceIdentifiant.SPB]: AssuranceType.SPB,
  [AssuranceIdentifiant.NEW_ASURION]: AssuranceType.SPB,
};

/** The person's lines with what was asked about each, and the one that screens are about. */
export abstract class LineDetails {
  data: Maybe<Person> = undefined;

  _subscribedPartenairesProducts: Maybe<Answered<{ produits: PartnerService[] }>> = undefined;
  _rawProducts: ByContract<Product[]> | undefined = undefined;
  _rawRecommandedOptions: ByContract<RecommendedOption[]> | undefined = undefined;
  _rawRecommendedTerminals: ByContract<RecommendedTerminal[]> | undefined = undefined;
  _offers: ByContract<CommercialCharacteristic[]> = {};
  _calculateReconstructedData: ByContract<Maybe<ReconstructedOffer>> = {};

  /** Something about the current line failed. */
  abstract get isCurrentLineIncomplete(): boolean;

  constructor(protected readonly rootStore: Pick<Stores, 'lineSelectoreStore'>) {}

  get currentContractId(): Maybe<string> {
    return this.rootStore.lineSelectoreStore.currentContractId;
  }

  // The contracts

  get contracts(): KnownContract[] {
    return contractsOf(this.data);
  }

  getRawContractFromContractId(id: Maybe<string>): KnownContract | undefined {
    return this.contracts.find((contract) => contract.id === id);
  }

  getContractFromContractId(id: Maybe<string>): KnownContract | undefined {
    return this.getRawContractFromContractId(id);
  }

  get rawContract(): RawContract | undefined {
    return this.getRawContractFromContractId(this.currentContractId);
  }

  /** Never absent: without a line, it is an empty one. */
  get currentContract(): Contract {
    return new Contract(
      this.rawContract,
      this.ofCurrent(this._rawRecommandedOptions),
      this.currentCalculateReconstructedData ?? (this.isCurrentLineIncomplete ? undefined : null),
    );
  }

  get equipment(): Equipment {
    return new Equipment(this.rawContract, this.ofCurrent(this._rawProducts));
  }

  private ofCurrent<Value>(values: ByContract<Value> | undefined): Value | undefined {
    return this.currentContractId ? values?.[this.currentContractId] : undefined;
  }

  // What was asked about it

  get hasProducts(): boolean {
    return this._rawProducts !== undefined;
  }

  setPartnerServices(catalogue: Answered<{ produits: PartnerService[] }>): void {
    this._subscribedPartenairesProducts = catalogue;
  }

  setEquipments(products: ByContract<Product[]>): void {
    this._rawProducts = products;
  }

  setRecommandedOptions(options: ByContract<RecommendedOption[]>): void {
    this._rawRecommandedOptions = options;
  }

  get recommendedTerminals(): RecommendedTerminal[] | undefined {
    return this.ofCurrent(this._rawRecommendedTerminals);
  }

  setRecommendedTerminals(terminals: ByContract<RecommendedTerminal[]>): void {
    this._rawRecommendedTerminals = terminals;
  }

  get offers(): ByContract<CommercialCharacteristic[]> {
    return this._offers;
  }

  set offers(offers: ByContract<CommercialCharacteristic[]>) {
    this._offers = offers;
  }

  get currentOffers(): CommercialCharacteristic[] | undefined {
    return this.offers[this.currentContract.id ?? ''];
  }

  get calculateReconstructedData(): ByContract<Maybe<ReconstructedOffer>> {
    return this._calculateReconstructedData;
  }

  set calculateReconstructedData(offers: ByContract<Maybe<ReconstructedOffer>>) {
    this._calculateReconstructedData = offers;
  }

  get currentCalculateReconstructedData(): Maybe<ReconstructedOffer> {
    return this.ofCurrent(this.calculateReconstructedData);
  }

  get calculateReconstructedDataLabel(): Maybe<string> {
    return this.currentCalculateReconstructedData?.libelleCommercial;
  }

  get enveloppeDataReconstitue(): Maybe<string> {
    return this.currentCalculateReconstructedData?.enveloppeDataReconstitue;
  }

  // Partners' services

  /** Those that the line has; the catalogue knows their names and prices. */
  get partenairesOptionsContracts(): LineOption[] {
    const services = returnNotNullNorUndefinedArray(this._subscribedPartenairesProducts?.produits);
    const held = this.rawContract?.partenairesPaiementFactureOperateur?.offresPartenairesDetenues;
    return returnNotNullNorUndefinedArray(held).flatMap(({ idOffre, statut }) => {
      const service = statut === 'ACTIVE' && services.find(({ sku }) => sku === idOffre);
      if (!service) return [];
      return { idOffer: service.sku, label: service.name ?? '', price: service.price ?? 0, status: statut };
    });
  }

  get allSubscribedContract(): LineOption[] {
    return [...this.currentContract.options, ...this.partenairesOptionsContracts];
  }

  /** Some of the line's options failed, its own or those of partners. */
  get hasLostOptions(): boolean {
    const {
      offresAdditionnelles,
      options,
      partenairesPaiementFactureOperateur: partners,
    } = this.rawContract ?? {};
    const needsCatalogue = !!partners?.offresPartenairesDetenues?.length;
    return (
      hasLostItems(offresAdditionnelles) ||
      hasLostItems(options) ||
      hasLostItems(partners) ||
      (needsCatalogue && hasLostItems(this._subscribedPartenairesProducts))
    );
  }

  /** Some of what the line gets for nothing failed. A plain box has it in its plan, other lines among their offers. */
  get hasLostBenefits(): boolean {
    const { abonnement, offresAdditionnelles } = this.rawContract ?? {};
    return hasLostItems(this.currentContract.isKubo ? abonnement?.detailsAbonnement : offresAdditionnelles);
  }

  // Where the line is, and who uses it

  private get linesOfNumber(): Line[] {
    const { phoneNumber } = this.currentContract;
    return returnNotNullNorUndefinedArray(this.data?.lignes?.items).filter(
      ({ numeroTel }) => phoneNumber !== '' && nationalizeAndSpace(numeroTel) === phoneNumber,
    );
  }

  get address(): Maybe<InstallationAddress> {
    return this.linesOfNumber.find(({ adresseInstallation }) => adresseInstallation)?.adresseInstallation;
  }

  get userLine(): Line['utilisateur'] {
    return this.linesOfNumber.find(({ utilisateur }) => utilisateur)?.utilisateur;
  }

  setLineUser(idPA: string, user: Line['utilisateur']): void {
    const items = this.data?.lignes?.items?.map((line) =>
      line?.idPointAcces === idPA && line.utilisateur ? { ...line, utilisateur: user } : line,
    );
    if (items) this.data = { ...this.data, lignes: { items } };
  }

  get fullName(): string {
    const { nom, prenom } = this.userLine ?? {};
    return [prenom, nom].map((name) => capitalizeFirstLetterAndMinimize(name ?? '')).join(' ');
  }

  /** The line's id at the access platform. */
  get lineIdPA(): Maybe<string> {
    return this.linesOfNumber[0]?.idPointAcces;
  }

  /** The person's mail address that came with a box. */
  get kuboEmail(): string | undefined {
    return this.data?.comptesAcces?.find((login) => login.includes(`@${buildSettings.BOX_MAIL_DOMAIN}`));
  }

  // Insurance

  get insurances(): Person['assurances'] {
    return this.data?.assurances;
  }

  get insurancePersonEligibility(): boolean {
    return true;
  }

  get currentContractAssuranceItem(): Insurance | undefined {
    const id = this.currentContractId;
    return returnNotNullNorUndefinedArray(this.insurances?.items).find(
      ({ equipementsCouverts }) =>
        id && equipementsCouverts?.some((equipment) => equipment?.contratServices?.noReference === id),
    );
  }

  get currentContractInsured(): boolean {
    return this.currentContractAssuranceItem?.statut === 'ACTIVE';
  }

  get currentContractInsuranceType(): AssuranceType {
    if (!this.currentContractInsured) return AssuranceType.NONE;
    const partner = this.currentContractAssuranceItem?.offrePartenaire?.partenaire;
    return insuranceTypes[partner ?? ''] ?? AssuranceType.OTHER;
  }
}
