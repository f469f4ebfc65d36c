import { makeAutoObservable, observableRef } from 'mobx';

import { Service } from '@/core/enums';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { LastInvoices } from '@/core/types/invoice';
import { handOn } from '@/core/utils/handOn';

import { Discounts } from './discounts/Discounts';
import { HomeShortcuts } from './HomeShortcuts';
import { Ratings } from './rating/Ratings';
import { askPerson } from './requests';
import type { GreetedPerson } from './requests';

/** What the home screen knows of the person beyond a visit. `createHomeStore` adds what its parts tell. */
class HomeStore {
  static readonly persisted = [
    '_quickAccessMap',
    'dataPerson',
    'lastLaunchDate',
    'lastInvoices',
    'hasSeenProductTour',
    'hasSeenProductTourShop',
    'firstMobileContractId',
    'hadNotices',
    'keptHeights',
    'openModalDate',
    'nbOfLaunch',
    'nextNativeRatingPromptDate',
  ];

  readonly shortcuts: HomeShortcuts;
  readonly discounts: Discounts;
  readonly ratings = new Ratings();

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

  hasSeenProductTour = false;
  hasSeenProductTourShop = false;
  hideProductTourShopUntilNextLaunchStatus = false;

  /** The customer has not closed the notice of a new version yet. */
  needDisplayUpdateNotification = true;
  /** Links that came before the sign-in wait for it. */
  authenticatedNavigatorLoaded = false;

  constructor(private readonly rootStore: RootStore) {
    this.shortcuts = new HomeShortcuts(rootStore);
    this.discounts = new Discounts(rootStore);
    makeAutoObservable<this, 'rootStore'>(
      this,
      {
        rootStore: false,
        shortcuts: false,
        discounts: false,
        ratings: false,
        dataPerson: observableRef,
        lastInvoices: observableRef,
        keptHeights: observableRef,
      },
      { autoBind: true },
    );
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

  // How the screen looked the last time

  setHadNotices(hadNotices: boolean): void {
    this.hadNotices = hadNotices;
  }

  keepHeight(place: string, height: number): void {
    const { [place]: kept = 0, ...others } = this.keptHeights;
    if (height !== kept) this.keptHeights = height ? { ...others, [place]: height } : others;
  }

  // What the customer has seen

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

  /** Forgets the person, and not that whoever rated need not rate again. */
  reset(): void {
    this.shortcuts.reset();
    this.discounts.simulation.reset();
    this.ratings.reset();
    this.forgetKeptAnswers();
    this.firstMobileContractId = '';
    this.hadNotices = true;
    this.keptHeights = {};
    this.authenticatedNavigatorLoaded = false;
  }

  forgetKeptAnswers(): void {
    this.dataPerson = null;
    this.lastInvoices = {};
    this.areLastInvoicesCurrent = false;
  }
}

export function createHomeStore(rootStore: RootStore) {
  const store = new HomeStore(rootStore);
  const withShortcuts = handOn(store, store.shortcuts, [
    '_quickAccessMap',
    'addMail',
    'getActivatedQuickAccess',
    'getQuickAccess',
    'getQuickAccessAndFilter',
    'getQuickAccessFromKey',
    'initializeQuickAccess',
    'quickAccess',
    'quickAccessMap',
    'setQuickAccess',
    'updateQuickAccess',
  ]);
  const withDiscounts = handOn(withShortcuts, store.discounts, [
    'contractDiscount',
    'contractDiscountInformation',
    'discountsSolvantaData',
    'fetchSimulateImpactPu',
    'haveBenefitsFailed',
    'haveDiscountsFailed',
    'isFetchSimulateImpactPu',
    'isSolvanta',
    'subscriptionBenefits',
    'totalBenefitsNonSolvanta',
    'totalBenefitsSolvanta',
  ]);
  return handOn(withDiscounts, store.ratings, [
    'closeOpenRatingModal',
    'incrementConnectionCount',
    'isDateReachedRatingModal',
    'isOpenModalCount',
    'nativeRatingPromptDate',
    'nbOfLaunch',
    'nextNativeRatingPromptDate',
    'openModalDate',
    'shouldDisplayRatingPopIn',
  ]);
}

declare module '@/core/stores' {
  interface Stores {
    homeStore: ReturnType<typeof createHomeStore>;
  }
}
