import type { LineKind } from '@/core/enums';
import { amountOf } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import type { Contract as RawContract, Subscription } from '@/core/types/contract';
import { UserRight, UserRightSolvanta } from '@/core/UserRight';
import { formatDay, isDatePassed } from '@/core/utils/dates';
import * as lineTypes from '@/core/utils/lineTypes';
import { addEuros } from '@/core/utils/money';
import { round } from '@/core/utils/numbers';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';

import type {
  BonusEntry,
  CommercialCharacteristic,
  DiscountEntry,
  LineOption,
  PaidServiceEntry,
  RecommendedOption,
  ReconstructedOffer,
} from '../types';
import * as offers from './offers';
import { profilStatusCase } from './profilStatusCase';

const pricesOf = (entries: { price: number | undefined }[]) => entries.map(({ price }) => price);

/** A line's contract as screens show it. Without one, everything is empty. */
export class Contract {
  constructor(
    private readonly raw?: Maybe<RawContract>,
    private readonly recommended?: Maybe<RecommendedOption[]>,
    /** The plan with the options that became a part of it, if there are any. */
    readonly calculateReconstructedData?: Maybe<ReconstructedOffer>,
    /** Nobody could say whether there are any. */
    private readonly hasLostReconstruction = false,
  ) {}

  get id(): Maybe<string> {
    return this.raw?.id;
  }

  get typeLine(): LineKind {
    return lineTypes.getTypeLine(this.raw);
  }

  get phoneNumber(): string {
    return nationalizeAndSpace(this.raw?.numeroTel) ?? '';
  }

  get offerLabel(): string {
    return this.subscription?.libelle ?? '';
  }

  get subscription(): Maybe<Subscription> {
    return this.raw?.abonnement;
  }

  // The kind of line

  get isMobile(): boolean {
    return lineTypes.isMobile(this.raw);
  }

  get is4Gor5GKey(): boolean {
    return lineTypes.is4Gor5GKey(this.raw);
  }

  /** A plain home box. */
  get isKubo(): boolean {
    return lineTypes.isKubo(this.raw);
  }

  get isBox(): boolean {
    return lineTypes.isBox(this.raw);
  }

  get isBox4G5G(): boolean {
    return lineTypes.is4GOr5GBox(this.raw);
  }

  // Dates

  private get endOfCommitment(): Maybe<string> {
    return this.raw?.self?.dateFinEngagement;
  }

  get contractEndDate(): string {
    return formatDay(this.endOfCommitment);
  }

  /** Whether the customer is free to leave: a contract without a date binds nobody. */
  get isContractEnded(): boolean {
    return isDatePassed(this.endOfCommitment);
  }

  get ifContractEndedResourceResponds(): boolean {
    return this.endOfCommitment != null;
  }

  get subscriptionDate(): string {
    return formatDay(this.raw?.dateCreation);
  }

  // Options and benefits

  get kuboDeviceSubscription(): LineOption | undefined {
    return offers.deviceSubscriptionOf(this.raw);
  }

  get hasKuboDeviceSubscription(): boolean {
    return this.kuboDeviceSubscription !== undefined;
  }

  get recommandedOptions(): RecommendedOption[] {
    return this.recommended ?? [];
  }

  get hasRecommandedOptions(): boolean {
    return this.recommandedOptions.length > 0;
  }

  /** The gateway could not say which options the line has. */
  get isErrorOptions(): boolean {
    return this.raw?.options?.items == null;
  }

  get listAdditionnalOfferNoCancellablePaidService(): PaidServiceEntry[] {
    return offers.paidServicesOf(this.raw);
  }

  get additionalOffers() {
    return this.raw?.offresAdditionnelles?.offresAdditionnelles;
  }

  get options(): LineOption[] {
    return offers.optionsOf(this.raw);
  }

  get hasOptions(): boolean {
    return this.options.length > 0;
  }

  get profitableOptions(): LineOption[] {
    return this.options.filter(({ price }) => price === undefined || price > 0);
  }

  /** Those that a screen about prices names: all of a plain box, elsewhere the ones that cost something. */
  get subscribedOrProfitableOptions(): LineOption[] {
    return this.isKubo ? this.options : this.profitableOptions;
  }

  get hasSubscribedOrProfitableOptions(): boolean {
    return this.subscribedOrProfitableOptions.length > 0;
  }

  get bonusAndBenefits(): BonusEntry[] {
    return offers.bonusesOf(this.raw);
  }

  get hasMoreBonus(): boolean {
    return offers.hasMoreBonuses(this.raw);
  }

  get commercialCharacteristic(): Maybe<CommercialCharacteristic[]> {
    return this.subscription?.detailsAbonnement?.caracteristiquesCommerciales;
  }

  // Prices each month, in euros with taxes. A part that the contract lacks costs nothing; a total of which a part
  // failed is undefined, as is that of no contract.

  get discounts(): DiscountEntry[] {
    return offers.discountsOf(this.raw);
  }

  get hasDiscounts(): boolean {
    return this.discounts.length > 0;
  }

  /** Above zero when the discounts make the plan cheaper. */
  get discountSum(): number {
    return this.discounts.reduce((sum, { discountRate }) => sum - discountRate, 0);
  }

  /** "2€50" */
  get discountSumFormatted(): string {
    return round(this.discountSum, 2).toFixed(2).replace('.', '€');
  }

  get offerPrice(): Maybe<number> {
    return this.subscription?.detailsAbonnement?.tarifTTC;
  }

  private get isReconstructed(): boolean {
    return this.isMobile && this.calculateReconstructedData != null;
  }

  /** Whether options that cost something may have become a part of the plan, which nobody could say. */
  private get mayHoldOptions(): boolean {
    const paid = [...this.profitableOptions, ...this.listAdditionnalOfferNoCancellablePaidService];
    return this.isMobile && this.hasLostReconstruction && paid.length > 0;
  }

  get offerTotalPrice(): number | undefined {
    if (!this.raw) return undefined;
    if (this.isReconstructed) return amountOf(this.calculateReconstructedData, 'montantReconstitue');
    if (this.mayHoldOptions) return undefined;
    const paid = offers.paidAmountOf(this.raw);
    if (!this.isKubo) return paid;
    if (offers.hasLostOffers(this.raw)) return undefined;
    const { kuboDeviceSubscription: device, options } = this;
    return addEuros([paid, ...pricesOf(options), ...pricesOf(device ? [device] : [])]);
  }

  /** With the paid services that can't be cancelled, which a reconstructed plan holds already. */
  get offerTotalPriceWithBrindel(): number | undefined {
    if (this.isReconstructed) return this.offerTotalPrice;
    if (offers.hasLostOffers(this.raw)) return undefined;
    return addEuros([this.offerTotalPrice, ...pricesOf(this.listAdditionnalOfferNoCancellablePaidService)]);
  }

  // What the signed-in person may do on the line

  get profileRights(): UserRight {
    const rights: Record<string, UserRight> = { 1: UserRight.HOLDER, 2: UserRight.DELEGATED };
    return rights[this.raw?.utilisateur?.profilDroits ?? ''] ?? UserRight.RESTRICTED;
  }

  get profileRightsSolvanta(): UserRightSolvanta {
    if (this.profileRights === UserRight.HOLDER) return UserRightSolvanta.HOLDER;
    return this.profileRights === UserRight.DELEGATED
      ? UserRightSolvanta.DELEGATED
      : UserRightSolvanta.RESTRICTED;
  }

  get profileRightsLabel(): string {
    return profilStatusCase(this.profileRights);
  }
}
