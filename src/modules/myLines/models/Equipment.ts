import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import { hasFailedField } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import type { Contract as RawContract, MobileEquipment, RenewalEligibility } from '@/core/types/contract';
import { formatDay, isDatePassed } from '@/core/utils/dates';
import { deviceOf, getTypeLine } from '@/core/utils/lineTypes';

import type { Product } from '../types';

type MobileDevice = NonNullable<MobileEquipment['mobileUsage']>['produit'];

/** A date that nobody set has not come yet. */
const hasCome = (date: Maybe<string>): boolean => !!date && isDatePassed(date);

/** The phone or the box of a line as screens show it, and whether it can be exchanged for a new one. */
export class Equipment {
  constructor(
    private readonly raw?: Maybe<RawContract>,
    private readonly products?: Maybe<Product[]>,
  ) {}

  get typeLine(): LineKind {
    return getTypeLine(this.raw);
  }

  get ownerFullName(): string {
    const { nom, prenom } = this.raw?.titulaire ?? {};
    return `${prenom ?? ''} ${nom ?? ''}`;
  }

  /** Whether the line has one code for parents and one for purchases: the contract links to both. */
  get hasParentalAndPurchaseCode(): boolean {
    return this.raw?.self?._linksList?.length === 2;
  }

  // The device

  private get isBox(): boolean {
    const device = deviceOf(this.typeLine);
    return device === 'homeBox' || device === 'wirelessBox';
  }

  get boxDevice(): Product | undefined {
    if (this.typeLine !== TypeLine.FIXE) return this.products?.[0];
    return this.products?.find((product) => product?.type?.includes('IAD'));
  }

  get mobileDevice(): MobileDevice {
    return this.raw?.equipementsMobiles?.mobileUsage?.produit;
  }

  get devicePhotoLink(): string {
    const device = this.isBox ? this.boxDevice : this.mobileDevice;
    return device?.photo?.href ?? '';
  }

  get deviceFullModel(): string {
    const [maker, model] = this.isBox
      ? [this.boxDevice?.marque, this.boxDevice?.modele]
      : [this.mobileDevice?.marque, this.mobileDevice?.libelle];
    return `${maker ?? ''} ${model ?? ''}`;
  }

  /** The most that a partner pays for the phone, in euros. */
  get maxResellPrice(): number {
    const offers = this.raw?.equipementsMobiles?.mobileUsage?.produitPartenaire?.items;
    return offers?.length ? Math.max(...offers.map((offer) => offer?.montantMax ?? 0)) : 0;
  }

  // A new one

  get eligibleToRenewal(): Maybe<RenewalEligibility> {
    return this.raw?.eligibilitesRenouvellement;
  }

  /** Nobody could say whether it can be exchanged. */
  get hasLostRenewal(): boolean {
    return hasFailedField(this.raw, 'eligibilitesRenouvellement');
  }

  get isMandatoryMigration(): boolean {
    return this.eligibleToRenewal?.migrationObligatoire ?? false;
  }

  get isEligibleToRenewal(): boolean {
    return this.eligibleToRenewal?.eligible ?? false;
  }

  get isRenewalAllowed(): boolean {
    return this.eligibleToRenewal?.renouvellementAutorise ?? false;
  }

  /** A value of `RenewalStatus`, or another code of the back end. */
  get renewalStatus(): Maybe<string> {
    return this.eligibleToRenewal?.messages?.[0]?.code;
  }

  get nextChangeDeviceDate(): Maybe<string> {
    return this.eligibleToRenewal?.dateEligibilitePrevisionnelleRenouvellement;
  }

  get formattedNextChangeDeviceDate(): string {
    return formatDay(this.nextChangeDeviceDate);
  }

  get isPrevisionalEligibilityDatePassed(): boolean {
    return hasCome(this.nextChangeDeviceDate);
  }

  get preferentialOfferDate(): Maybe<string> {
    return this.eligibleToRenewal?.dateTarifPreferentiel;
  }

  get formattedPreferentialOfferDate(): string {
    return formatDay(this.preferentialOfferDate);
  }

  get isPreferentialOfferDatePassed(): boolean {
    return hasCome(this.preferentialOfferDate);
  }

  get intermediaryPreferentialOfferDate(): Maybe<string> {
    return this.eligibleToRenewal?.dateTarifPreferentielIntermediaire;
  }

  get formattedIntermediaryPreferentialOfferDate(): string {
    return formatDay(this.intermediaryPreferentialOfferDate);
  }

  get isIntermediaryPreferentialOfferDatePassed(): boolean {
    return hasCome(this.intermediaryPreferentialOfferDate);
  }
}
