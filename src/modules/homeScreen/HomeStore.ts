import { observableRef, runInAction } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';
import { Service } from '@/core/enums';
import type { RatingModalFrequency } from '@/core/enums';
import type { GraphClient, GraphError } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { makeObservableWithParents } from '@/core/makeObservableWithParents';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';
import type { Benefit, SubscriptionBenefits } from '@/core/types/benefits';
import type { LastInvoices } from '@/core/types/invoice';
import { isDatePassed } from '@/core/utils/dates';
import { getFuturDate } from '@/core/utils/storedDates';

import { benefitsOf, familyBenefitOf } from './benefits';
import { HomeShortcuts } from './HomeShortcuts';
import { quickAccessCatalogue } from './quickAccess';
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
export class HomeStore extends HomeShortcuts {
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
    'hadNotices',
    'keptHeights',
  ];

  dataPerson: GreetedPerson | null = null;
  firstMobileContractId = '';
  lastInvoices: LastInvoices = {};
  /** They were answered since the sign-in, and not only kept from an earlier run. */
  areLastInvoicesCurrent = false;
  /** The home screen showed notices the last time. */
  hadNotices = true;
  /** How high the places were, the last time, whose content comes late. Empty ones are left out. */
  keptHeights: Record<string, number> = {};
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

  constructor(rootStore: RootStore, catalogue = quickAccessCatalogue) {
    super(rootStore, catalogue);
    makeObservableWithParents<this, 'rootStore' | 'catalogue'>(this, {
      rootStore: false,
      catalogue: false,
      defaultQuickAccessResolver: observableRef,
      dataPerson: observableRef,
      lastInvoices: observableRef,
      keptHeights: observableRef,
      discountsSolvantaData: observableRef,
      subscriptionBenefits: observableRef,
    });
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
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
    this.setPersonData(await askPerson(client, this.rootStore.authStore.idPerson));
  }

  setFirstMobileContractId(id: string): void {
    if (id) this.firstMobileContractId = id;
  }

  setLastInvoices(invoices: LastInvoices): void {
    this.lastInvoices = invoices;
    this.areLastInvoicesCurrent = true;
  }

  setHadNotices(hadNotices: boolean): void {
    this.hadNotices = hadNotices;
  }

  keepHeight(place: string, height: number): void {
    const { [place]: kept = 0, ...others } = this.keptHeights;
    if (height !== kept) this.keptHeights = height ? { ...others, [place]: height } : others;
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
    const isLasting = this.rootStore.signOuts.watch();
    setTimeout(() => isLasting() && this.openRatingModal(), ratingDelay);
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

  /** Until the benefits have come, those of the last run tell: the lines' tags are there from the start. */
  isSolvanta(contractId: string): boolean {
    const benefits =
      this.subscriptionBenefits ??
      this.rootStore.globalDataStore.globalData?.consulterAvantagesAbonnementsPersonne;
    return familyBenefitOf(benefits ?? null, contractId) !== undefined;
  }

  contractDiscount(contractId: string): number | undefined {
    return familyBenefitOf(this.subscriptionBenefits, contractId)?.remiseTTC || undefined;
  }

  contractDiscountInformation(contractId: string): Maybe<Benefit[]> {
    return contractId ? benefitsOf(this.subscriptionBenefits, contractId) : null;
  }

  /** What the customer saves comes with the global data alone, and none came. */
  get haveBenefitsFailed(): boolean {
    const isOver = this.isSubscriptionsBenefitsFetched;
    return isOver && !this.subscriptionBenefits && !this.rootStore.globalDataStore.globalData;
  }

  /** The simulation failed, and no earlier one is known. */
  get haveDiscountsFailed(): boolean {
    return this.storeStatus === StoreStatus.ERROR && !this.discountsSolvantaData;
  }

  /** After a failure, the next load asks again. */
  async fetchHomeData(client: GraphClient, kaleon: KaleonHandler, target: Target): Promise<void> {
    const isLasting = this.rootStore.signOuts.watch();
    try {
      const errors = await this.fetchSimulateImpactPu(client, kaleon, target);
      if (!errors) this.setStoreStatus(StoreStatus.ONLINE);
    } finally {
      if (isLasting()) this.endDiscountsWait();
    }
  }

  /** Shows what is known. A simulation that has not come by now has failed. */
  endDiscountsWait(): void {
    this.fetchSubscriptionsBenefits();
    this.isSubscriptionsBenefitsFetched = true;
    this.isFetchSimulateImpactPu = true;
    if (this.storeStatus !== StoreStatus.ONLINE) this.storeStatus = StoreStatus.ERROR;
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
    this.areLastInvoicesCurrent = false;
    this.hadNotices = true;
    this.keptHeights = {};
    this.storeStatus = StoreStatus.OFFLINE;
    this.nbOfLaunch = 0;
    // The next customer is no answer to a question that this one has left open.
    if (this.isOpenModalCount) this.openModalDate = '';
    this.isOpenModalCount = false;
    this.loadingSolvantaDataStatus = true;
    this.authenticatedNavigatorLoaded = false;
    this.nextNativeRatingPromptDate = firstNativePrompt();
  }

  forgetKeptAnswers(): void {
    this.dataPerson = null;
    this.lastInvoices = {};
    this.areLastInvoicesCurrent = false;
  }
}
