import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';
import { Service } from '@/core/enums';
import type { ContractType, RatingModalFrequency } from '@/core/enums';
import type { GraphClient, GraphError } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';
import type { Benefit, SubscriptionBenefits } from '@/core/types/benefits';
import type { LastInvoices } from '@/core/types/invoice';
import { isCompatibleContractType } from '@/core/utils/contracts';
import { isDatePassed } from '@/core/utils/dates';
import { filterWithType, isIconTypeQuickAccessActivate } from '@/core/utils/quickAccess';
import { getFuturDate } from '@/core/utils/storedDates';

import { benefitsOf, familyBenefitOf } from './benefits';
import { describe, quickAccessCatalogue, withDefaults, withMail } from './quickAccess';
import type { QuickAccess, QuickAccessEntry } from './quickAccess';
import { askDiscounts, askPerson } from './requests';
import type { GreetedPerson, SolvantaDiscounts, Target } from './requests';

declare module '@/core/stores' {
  interface Stores {
    homeStore: HomeStore;
  }
}

/** How long a customer may look around before the rating modal opens, in milliseconds. */
const ratingDelay = 10_000;

const firstNativePrompt = () =>
  getFuturDate(getConfigParameter('day_number_before_first_native_rating_modal') || 14);

/** What the home screen knows of the person beyond a visit: the greeting, shortcuts, discounts and ratings. */
export class HomeStore {
  static readonly persisted = [
    '_quickAccessMap',
    'dataPerson',
    'lastLaunchDate',
    'lastInvoices',
    'openModalDate',
    'nbOfLaunch',
    'hasSeenProductTour',
    'hasSeenProductTourShop',
    'firstMobileContractId',
    'nextNativeRatingPromptDate',
  ];

  /** Each person's shortcuts, by the person's id. */
  _quickAccessMap = new Map<string, QuickAccess[]>();
  /** The shortcuts of the person who is signed in. */
  quickAccess: QuickAccess[] = [];
  defaultQuickAccessResolver: QuickAccessEntry[] = [];

  dataPerson: GreetedPerson | null = null;
  firstMobileContractId = '';
  lastInvoices: LastInvoices = {};
  lastLaunchDate = Date.now();

  /** From when on the rating modal opens again; empty until it has opened once. */
  openModalDate = '';
  nbOfLaunch = 0;
  /** The rating modal is open. */
  isOpenModalCount = false;
  nextNativeRatingPromptDate = firstNativePrompt();

  hasSeenProductTour = false;
  hasSeenProductTourShop = false;
  hideProductTourShopUntilNextLaunchStatus = false;

  storeStatus = StoreStatus.OFFLINE;
  discountsSolvantaData: SolvantaDiscounts | undefined = undefined;
  isFetchSimulateImpactPu = false;
  subscriptionBenefits: SubscriptionBenefits | null = null;
  isSubscriptionsBenefitsFetched = false;
  loadingSolvantaDataStatus = true;

  /** The customer has not closed the notice of a new version yet. */
  needDisplayUpdateNotification = true;
  /** Links that came before the sign-in wait for it. */
  authenticatedNavigatorLoaded = false;

  constructor(
    private readonly rootStore: RootStore,
    private readonly catalogue = quickAccessCatalogue,
  ) {
    makeAutoObservable<this, 'rootStore' | 'catalogue'>(
      this,
      {
        rootStore: false,
        catalogue: false,
        defaultQuickAccessResolver: observableRef,
        dataPerson: observableRef,
        lastInvoices: observableRef,
        discountsSolvantaData: observableRef,
        subscriptionBenefits: observableRef,
      },
      { autoBind: true },
    );
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
  }

  // Shortcuts

  /** The person's own list, or how shortcuts stand for everybody. */
  get quickAccessMap(): QuickAccess[] {
    const own = this._quickAccessMap.get(this.rootStore.authStore.idPerson);
    if (own) return own;
    return this.quickAccess.length > 0 ? this.quickAccess : this.catalogue.defaultQuickAccessKey();
  }

  set quickAccessMap(list: QuickAccess[]) {
    const { idPerson } = this.rootStore.authStore;
    if (idPerson) this._quickAccessMap.set(idPerson, list);
  }

  setQuickAccess(list: QuickAccess[]): void {
    this.quickAccess = list;
    this.quickAccessMap = list;
  }

  async initializeQuickAccess(): Promise<void> {
    const entries = await this.catalogue.defaultQuickAccess();
    runInAction(() => {
      this.defaultQuickAccessResolver = entries;
      if (this.quickAccessMap.length > 0) this.setQuickAccess(this.quickAccessMap);
    });
  }

  /** Brings a list in line with the shortcuts that this version has. */
  updateQuickAccess(): void {
    const list = withDefaults(this.quickAccessMap, this.catalogue.defaultQuickAccessKey());
    if (list) this.setQuickAccess(list);
  }

  addMail(): void {
    this.setQuickAccess(withMail(this.quickAccessMap));
  }

  getQuickAccess(): QuickAccessEntry[] {
    return describe(this.quickAccessMap, this.defaultQuickAccessResolver);
  }

  getQuickAccessAndFilter(kind: Maybe<ContractType>): QuickAccessEntry[] {
    if (!kind) return [];
    return this.getQuickAccess().filter(({ contractType }) => isCompatibleContractType(contractType, kind));
  }

  /** The shortcuts on view for somebody with contracts of this kind. */
  getActivatedQuickAccess(kind: ContractType): QuickAccessEntry[] {
    return filterWithType(this.getQuickAccessAndFilter(kind), isIconTypeQuickAccessActivate);
  }

  getQuickAccessFromKey(key: number): QuickAccessEntry | undefined {
    return this.defaultQuickAccessResolver.find((entry) => entry.key === key);
  }

  // The person

  /** Keeps the name in the keychain too, for the screen that greets a returning customer. */
  setPersonData(person: GreetedPerson): void {
    this.dataPerson = person;
    const name = this.getName();
    if (name) void this.rootStore.biometryStore.setValueBiometric(false, name, Service.USERNAME);
  }

  getName(): string {
    const { prenom, representantLegal, raisonSociale } = this.dataPerson ?? {};
    return prenom || representantLegal?.prenom || raisonSociale || '';
  }

  /** Whether the landline is passing to another holder. */
  getChangeOwnerLandline(): Maybe<boolean> {
    return this.dataPerson?.changementProprietaireFixeEncours;
  }

  async refreshPersonData(client: GraphClient): Promise<void> {
    const person = await askPerson(client, this.rootStore.authStore.idPerson);
    if (person) this.setPersonData(person);
  }

  setFirstMobileContractId(id: string): void {
    if (id) this.firstMobileContractId = id;
  }

  setLastInvoices(invoices: LastInvoices): void {
    this.lastInvoices = invoices;
  }

  // Ratings

  get nativeRatingPromptDate(): string {
    return this.nextNativeRatingPromptDate;
  }

  set nativeRatingPromptDate(date: string) {
    this.nextNativeRatingPromptDate = date;
  }

  /** Whether the store's own window for reviews may show. */
  shouldDisplayRatingPopIn(): boolean {
    return isDatePassed(this.nextNativeRatingPromptDate);
  }

  /** Counts the starts until the rating modal opens for the first time. */
  incrementConnectionCount(): void {
    this.nbOfLaunch += 1;
    if (!this.isThirdConnection()) return;
    setTimeout(this.openRatingModal, ratingDelay);
  }

  private openRatingModal(): void {
    this.openModalDate = new Date().toISOString();
    this.isOpenModalCount = true;
  }

  isThirdConnection(): boolean {
    return this.nbOfLaunch === (getConfigParameter('connexion_number_before_first_native_rating_modal') || 3);
  }

  isDateReachedRatingModal(): void {
    if (isDatePassed(this.openModalDate)) this.isOpenModalCount = true;
  }

  /** Closes the modal for as many months as the answer calls for. */
  closeOpenRatingModal(answer: RatingModalFrequency): void {
    this.isOpenModalCount = false;
    this.nbOfLaunch = 0;
    this.openModalDate = getFuturDate(getConfigParameter(answer) || 1, 'M');
  }

  get productTourStatus(): boolean {
    return this.hasSeenProductTour;
  }

  set productTourStatus(hasSeen: boolean) {
    this.hasSeenProductTour = hasSeen;
  }

  get productTourShopStatus(): boolean {
    return this.hasSeenProductTourShop;
  }

  set productTourShopStatus(hasSeen: boolean) {
    this.hasSeenProductTourShop = hasSeen;
  }

  // Discounts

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

  async fetchHomeData(client: GraphClient, kaleon: KaleonHandler, target: Target): Promise<void> {
    await this.fetchSimulateImpactPu(client, kaleon, target);
    runInAction(() => {
      this.fetchSubscriptionsBenefits();
      this.isSubscriptionsBenefitsFetched = true;
      this.isFetchSimulateImpactPu = true;
      this.storeStatus = StoreStatus.ONLINE;
    });
  }

  /** Asks once what the customer saves, and would save. Resolves to what was wrong with the answer. */
  async fetchSimulateImpactPu(
    client: GraphClient,
    kaleon: KaleonHandler,
    { type }: Target,
  ): Promise<readonly GraphError[] | undefined> {
    if (this.storeStatus === StoreStatus.ONLINE) return undefined;
    const { idPerson } = this.rootStore.authStore;
    if (!idPerson) {
      kaleon.traceError({ message: 'fetchSimulateImpactPu ----> idPerson undefined' });
      return undefined;
    }
    const { discounts, errors } = await askDiscounts(client, idPerson, type);
    if (errors) kaleon.traceError(errors, 'Error fetchSimulateImpactPu');
    else if (discounts) runInAction(() => (this.discountsSolvantaData = discounts));
    return errors;
  }

  fetchSubscriptionsBenefits(): void {
    const benefits = this.rootStore.globalDataStore.globalData?.consulterAvantagesAbonnementsPersonne;
    if (benefits) this.subscriptionBenefits = benefits;
    this.loadingSolvantaDataStatus = false;
  }

  /** Forgets the person. Their shortcuts stay under their id, and whoever rated need not rate again. */
  reset(): void {
    this.quickAccess = [];
    this.defaultQuickAccessResolver = [];
    this.discountsSolvantaData = undefined;
    this.subscriptionBenefits = null;
    this.isFetchSimulateImpactPu = false;
    this.isSubscriptionsBenefitsFetched = false;
    this.firstMobileContractId = '';
    this.dataPerson = null;
    this.lastInvoices = {};
    this.storeStatus = StoreStatus.OFFLINE;
    this.nbOfLaunch = 0;
    this.authenticatedNavigatorLoaded = false;
    this.nextNativeRatingPromptDate = firstNativePrompt();
  }
}
