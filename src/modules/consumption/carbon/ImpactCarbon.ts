import { makeAutoObservable, observableShallow } from 'mobx';

import type { GraphClient } from '@/core/gateway/GraphClient';
import { watchFailures } from '@/core/gateway/watchFailures';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { StoreStatus } from '@/core/StoreStatus';
import type { Contract } from '@/core/types/contract';
import { is4Gor5GKey, isBox } from '@/core/utils/lineTypes';

import { CarbonImpactCode } from '../enums';
import { IMPACT_CARBONE } from './document';
import { getDistanceInKmOrInM, getReferenceData, getReferencesFromKey } from './references';

/** What a box's footprint is compared with. */
export interface BoxCarbonDetails {
  /** How far a car drives for it. */
  carEquivalentConsumption: string | null;
  /** What a customer with a box emits in a month, and how much data they use. */
  co2: string;
  go: string;
}

/** "31/12/2025". The first screen loads this file, and would load every pattern and zone with `formatDate`. */
const dayInParis = (date: string) =>
  Date.parse(date) ? new Date(date).toLocaleDateString('fr-FR', { timeZone: 'Europe/Paris' }) : '';

/** The carbon footprint of one line. It reads the line's latest record, so every load reaches it. */
export class ImpactCarbon {
  /** ONLINE once the details of a mobile line are known. */
  storeStatus = StoreStatus.OFFLINE;
  /** The last request for a comparison failed. */
  hasFailed = false;
  distanceInKmOrInM: string | null = null;
  referenceData: string | null = null;
  impactCarbonBoxList = new Map<string, BoxCarbonDetails>();
  /** The grams that the details were worked out for: those of a later load are asked about anew. */
  private comparedGrams: { mobile?: string; box?: string } = {};

  constructor(
    private readonly readContract: () => Contract | undefined,
    private readonly kaleon: KaleonHandler,
  ) {
    makeAutoObservable<this, 'readContract' | 'kaleon' | 'comparedGrams'>(
      this,
      { readContract: false, kaleon: false, comparedGrams: false, impactCarbonBoxList: observableShallow },
      { autoBind: true },
    );
  }

  get contract(): Contract | undefined {
    return this.readContract();
  }

  // A line on the mobile network

  get impactCarbon() {
    const { dateDebutConso: start, impactCarbone } = this.contract?.suiviConsoMobile ?? {};
    const grams = impactCarbone?.equivalentGrammeCO2;
    if (!start || grams == null) return null;
    return { dateDebutConso: dayInParis(start), equivalentGrammeCO2: String(grams) };
  }

  get hasToLoadCarboneNotification(): boolean {
    return this.impactCarbon !== null;
  }

  get impactCarbonMobileDetails() {
    const { contract, distanceInKmOrInM, referenceData } = this;
    return {
      is4Gor5GKey: is4Gor5GKey(contract),
      isBox: isBox(contract),
      ...(distanceInKmOrInM && referenceData ? { distanceInKmOrInM, referenceData } : {}),
    };
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
  }

  setFailed(hasFailed: boolean): void {
    this.hasFailed = hasFailed;
  }

  setDistanceInKmOrInM(distance: string | null): void {
    this.distanceInKmOrInM = distance;
  }

  setReferenceData(reference: string | null): void {
    this.referenceData = reference;
  }

  /** True when this call loaded the details. */
  async fetchImpactCarbonMobileDetails(client: GraphClient): Promise<boolean> {
    const grams = this.impactCarbon?.equivalentGrammeCO2;
    if (grams === undefined) this.traceMissingGrams();
    if (grams === undefined || grams === this.comparedGrams.mobile) return false;

    const { comparison } = await this.compare(client, grams, 'fetchImpactCarbonMobileDetails');
    if (!comparison || grams !== this.impactCarbon?.equivalentGrammeCO2) return false;
    this.comparedGrams.mobile = grams;
    this.setStoreStatus(StoreStatus.ONLINE);
    this.setDistanceInKmOrInM(getDistanceInKmOrInM(comparison.convertisseursCarbone));
    this.setReferenceData(getReferenceData(this.contract, comparison.donneesReference)?.toString() ?? null);
    return true;
  }

  // A plain box

  private get boxData() {
    const counters = this.contract?.suiviConsoFixe?.compteursConso;
    return counters?.find((counter) => counter?.typeConsoFixe === 'DATA')?.compteursConsoOptionnelVOIP?.[0];
  }

  /** In bytes, as the next one. */
  get fixImpactCarbonConsumption() {
    return this.boxData?.quantiteConsommee;
  }

  get fixImpactCarbonTotalConsumption() {
    return this.boxData?.quantiteTotal;
  }

  get isUnlimitedDataFixOffer(): boolean {
    return this.boxData?.illimite ?? false;
  }

  /** In grams of CO2. */
  get fixImpactEquivalentConsumption() {
    return this.contract?.suiviConsoFixe?.impactCarbone?.equivalentGrammeCO2;
  }

  get fixImpactconsumptionDate() {
    return this.contract?.suiviConsoFixe?.dateDebutConso;
  }

  get boxDetails(): BoxCarbonDetails | null {
    return this.impactCarbonBoxList.get(this.contract?.id ?? '') ?? null;
  }

  setImpactCarbonBoxList(contractId: string, details: BoxCarbonDetails): void {
    this.impactCarbonBoxList.set(contractId, details);
  }

  /** Null when the details can't be had; the next call then asks again. */
  async fetchImpactCarbonBoxDetails(client: GraphClient): Promise<BoxCarbonDetails | null> {
    const grams = this.fixImpactEquivalentConsumption?.toString();
    if (grams === undefined) this.traceMissingGrams();
    if (grams === undefined || grams === this.comparedGrams.box) return this.boxDetails;

    const { comparison, errors } = await this.compare(client, grams, 'fetchImpactCarbonBoxDetails');
    if (errors || !comparison || grams !== this.fixImpactEquivalentConsumption?.toString()) return null;
    const { convertisseursCarbone, donneesReference } = comparison;
    const go = getReferencesFromKey(CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_FAI_DATA, donneesReference);
    const co2 = getReferencesFromKey(CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_FAI, donneesReference);
    const id = this.contract?.id;
    if (!go || !co2 || !id) return null;

    const details = { carEquivalentConsumption: getDistanceInKmOrInM(convertisseursCarbone), co2, go };
    this.comparedGrams.box = grams;
    this.setImpactCarbonBoxList(id, details);
    return details;
  }

  private async compare(client: GraphClient, equivalentGrammeCO2: string, traceName: string) {
    this.setFailed(false);
    const { data, errors } = await watchFailures(client, () => this.setFailed(true)).query({
      query: IMPACT_CARBONE,
      variables: { equivalentGrammeCO2 },
    });
    if (errors) this.kaleon.traceError(errors, traceName);
    return { comparison: data?.consulterImpactCarbone, errors };
  }

  private traceMissingGrams(): void {
    this.kaleon.traceError(undefined, 'isNullOrUndefined equivalentGrammeCO2');
  }
}
