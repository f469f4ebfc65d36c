import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import type { Following } from '@/core/gateway/Sending';
import { handOn } from '@/core/utils/handOn';
import {
  MigrationPackRemisesSolvanta,
  MigrationSolvantaBlocksType,
  UserRight,
} from '@/packages/shared-helpers';

import { consultEligibilityMaintenanceOfferResolver } from '../documents/offers';
import { whole } from '../documents/resolver';
import type { ListedOffer } from '../documents/types';
import { belongsTo, familyIds, inProposedOrder } from '../rules/families';
import { t } from '../wording.fr';
import { HeldOffer } from './HeldOffer';
import type { OfferProposedStore } from './OfferProposedStore';
import { fetchChosenOffer, fetchConsultListOffers, fetchOfferChoice } from './offerRequests';
import type { ChosenOffer, OfferChoice } from './offerRequests';
import { OtherLines } from './OtherLines';
import type { Line } from './requests';

interface OfferFamily {
  id: string;
  family: string;
  offers: OfferProposedStore[];
}

/** What the host holds of a line's change of plan, and how it reads that again. */
export type LineChanges = Pick<Following<unknown>, 'changes' | 'read'>;

/** The codes of a profile are not the values of `UserRight`. */
const rightsByCode: Record<string, UserRight> = {
  1: UserRight.HOLDER,
  2: UserRight.DELEGATED,
  3: UserRight.RESTRICTED,
};

/** The plan that a line holds, and those that it can change to. */
export class OfferStore {
  readonly consultEligibilityMaintenanceOfferResponse: Fetched<boolean>;
  /** The list and the cart fetch apart, so that neither replaces what the other shows. */
  readonly choice: Fetched<OfferChoice>;
  readonly chosen: Fetched<ChosenOffer>;
  readonly held: HeldOffer;
  readonly otherLines: OtherLines;
  selectedOffer: OfferProposedStore | undefined = undefined;
  /** A sticker or an impact is missing from the list. Choosing a plan asks again for what it needs. */
  haveExtrasFailed = false;
  private readonly consultListOffersHeldResponse: Fetched<ListedOffer[]>;
  private readonly consultListOffersTargetResponse: Fetched<ListedOffer[]>;
  /** The check of the selected plan's impacts that is under way. */
  private check: object | undefined = undefined;

  constructor(private readonly line: Line) {
    this.consultEligibilityMaintenanceOfferResponse = new Fetched(
      line.tracer,
      'fetchConsultEligibilityMaintenanceOffer',
    );
    this.choice = new Fetched(line.tracer, 'fetchData');
    this.chosen = new Fetched(line.tracer, 'fetchCartData');
    this.consultListOffersHeldResponse = new Fetched(line.tracer, 'fetchConsultListOffers');
    this.consultListOffersTargetResponse = new Fetched(line.tracer, 'fetchConsultListOffers');
    this.held = new HeldOffer(this.choice, this.chosen);
    this.otherLines = new OtherLines(line, () => this.selectedOffer?.id ?? '');
    makeAutoObservable<this, 'line' | 'check'>(
      this,
      { line: false, selectedOffer: observableRef, check: observableRef },
      { autoBind: true },
    );
  }

  get contractId(): string {
    return this.line.contractId;
  }

  get isChoosing(): boolean {
    return !!this.check;
  }

  get isEligibleToDisplay(): boolean {
    return this.consultEligibilityMaintenanceOfferResponse.value === true;
  }

  /** The line may not change its plan: it is being changed already, or a debt or something else is in the way. */
  get isIneligible(): boolean {
    return this.consultEligibilityMaintenanceOfferResponse.value === false;
  }

  get listOfOffers(): OfferProposedStore[] {
    return this.choice.value?.offers ?? [];
  }

  /** Those of the held plan's family. */
  get listOfOfferProposed(): OfferProposedStore[] {
    return inProposedOrder(this.offersIn(this.held.currentSalesFamilyIds), this.held.currentOfferPrice);
  }

  get listOfOfferProposedByFamily(): OfferFamily[] {
    return familyIds
      .filter(({ ids }) => !belongsTo(this.held.offer, ids))
      .map(({ title, ids }) => ({ id: title, family: t(title), offers: this.offersIn(ids) }))
      .filter(({ offers }) => offers.length > 0);
  }

  get isEligibleForRenewal(): boolean {
    return !!this.choice.value?.isEligibleForRenewal;
  }

  get isFetchedDataInError(): boolean {
    return this.consultEligibilityMaintenanceOfferResponse.hasFailed || this.choice.hasFailed;
  }

  get clientCategory(): UserRight | undefined {
    return rightsByCode[this.choice.value?.profilRight ?? ''];
  }

  /** Whoever only uses the line is told nothing about its holder's other lines. */
  private get isOnlyUsed(): boolean {
    return this.clientCategory === UserRight.DELEGATED || this.clientCategory === UserRight.RESTRICTED;
  }

  /** Nobody knows what the selected plan would do to them. */
  get areOtherLinesUnknown(): boolean {
    return !this.isOnlyUsed && !this.otherLines.isKnown;
  }

  getConsultListOffersPackFamilleMobile(block: MigrationSolvantaBlocksType, offerId: string): boolean {
    const isHeld = block === MigrationSolvantaBlocksType.BLOCK_HELD_OFFER;
    const { value } = isHeld ? this.consultListOffersHeldResponse : this.consultListOffersTargetResponse;
    const offer = value?.find(({ idOffre }) => idOffre === offerId);
    const familyPack: string = MigrationPackRemisesSolvanta.PACK_FAMILLE_MOBILE;
    return !!offer?.compatibleAvecRemises?.some(({ type }) => type === familyPack);
  }

  /** Resolves to whether the line may change its plan; to nothing when that could not be learnt. */
  async fetchConsultEligibilityMaintenanceOffer(): Promise<boolean | undefined> {
    const isKnown = await this.consultEligibilityMaintenanceOfferResponse.reload(() =>
      whole(
        consultEligibilityMaintenanceOfferResolver({ contractId: this.contractId }),
        (data) => !!data.consultEligibilityMaintenanceOffers?.eligible,
      ),
    );
    return isKnown ? this.consultEligibilityMaintenanceOfferResponse.value : undefined;
  }

  /** What an order and its cancellation change, here and at the host. */
  changedWith({ changes, read }: Partial<LineChanges> = {}): LineChanges {
    return {
      changes: [this.consultEligibilityMaintenanceOfferResponse, ...(changes ?? [])],
      read: () => Promise.all([this.fetchConsultEligibilityMaintenanceOffer(), read?.()]),
    };
  }

  /** The plans show before their stickers and impacts, whose failures don't count here. */
  async fetchData(personId: string): Promise<void> {
    if (await this.choice.reload(() => fetchOfferChoice(this.line, personId)))
      await this.fetchExtras(personId);
  }

  /** Sends what is still missing. */
  async fetchExtras(personId: string): Promise<void> {
    if (!this.choice.isLoaded) return;
    const offerIds = this.listOfOffers.map(({ id }) => id);
    const outcomes = await Promise.all([
      this.consultListOffersHeldResponse.load(() => fetchConsultListOffers([this.held.currentOfferId])),
      this.consultListOffersTargetResponse.load(() => fetchConsultListOffers(offerIds)),
      this.fetchOperatorContext(personId, offerIds),
    ]);
    runInAction(() => (this.haveExtrasFailed = !outcomes.every(Boolean)));
  }

  /**
   * Selects a plan, and learns what a change to it would do. Resolves to whether it did for this line, if that still
   * matters. Without the effects on other lines the choice goes on: `areOtherLinesUnknown`.
   */
  async checkOffer(offer: OfferProposedStore, personId: string): Promise<boolean | undefined> {
    const check = {};
    this.select(offer);
    this.check = check;
    const [isValidated] = await Promise.all([
      offer.fetchImpactOffers(),
      this.fetchOperatorContext(personId, [offer.id]),
    ]);
    if (this.check !== check) return undefined;
    this.dropCheck();
    return isValidated;
  }

  /** For a customer who steps back before the check is over. */
  dropCheck(): void {
    this.check = undefined;
  }

  async fetchCartData(offerId: string): Promise<void> {
    this.chosen.reset();
    await this.chosen.reload(() => fetchChosenOffer(this.line, offerId));
    const offer = this.chosen.value?.offer;
    if (offer) runInAction(() => (this.selectedOffer = offer));
  }

  setSelectedOffer(value: string, key: 'slug' | 'id' = 'slug'): void {
    this.select(this.listOfOffers.find((offer) => offer[key] === value));
  }

  /** Whether the line may change its plan stays known, for an order that is followed to its end. */
  reset(): void {
    const blocks = [this.consultListOffersHeldResponse, this.consultListOffersTargetResponse];
    for (const part of [this.choice, this.chosen, ...blocks, this.otherLines]) part.reset();
    this.selectedOffer = undefined;
    this.haveExtrasFailed = false;
  }

  /** Sends what is still missing about the given plans. */
  fetchOperatorContext(personId: string, offerIds: string[]): Promise<boolean> {
    return this.otherLines.fetchOperatorContext(personId, this.isOnlyUsed ? [] : offerIds);
  }

  /** Ends what is under way for another plan: its check, and a cart that the customer has stepped back from. */
  private select(offer: OfferProposedStore | undefined): void {
    if (offer !== this.selectedOffer) this.dropCheck();
    this.chosen.reset();
    this.selectedOffer = offer;
  }

  private offersIn(ids: string[]): OfferProposedStore[] {
    return this.listOfOffers.filter(({ principalOffer }) => belongsTo(principalOffer, ids));
  }
}

/** Its parts speak through it: nobody needs to know which of them tells something. */
export function createOfferStore(line: Line) {
  const store = new OfferStore(line);
  const withHeldOffer = handOn(store, store.held, [
    'currentOfferId',
    'currentOfferLabel',
    'currentOfferName',
    'currentOfferPrice',
    'currentSalesFamilyName',
    'engagmentEndDate',
  ]);
  return handOn(withHeldOffer, store.otherLines, [
    'commercialAdvantageOrder',
    'commercialOrdersInProgress',
    'impactPUMigration',
    'impactPuMigrationSecondaryOffer',
    'isEligibleToSolvantaTag',
    'isMessageCode',
    'mainOfferApplicableAdvantage',
    'recapitulatifPu',
  ]);
}
