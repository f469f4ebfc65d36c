import { makeAutoObservable } from 'mobx';

import { AnswerError, ask } from '@/core/gateway/ask';
import type { Fetched } from '@/core/gateway/Fetched';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { formatDay } from '@/core/utils/dates';
import { is4Gor5GKey, isBox } from '@/core/utils/lineTypes';

import { CarbonImpactCode } from '../enums';
import { IMPACT_CARBONE } from './document';
import type { CarbonComparison } from './document';
import { getDistanceInKmOrInM, getReferenceData, getReferencesFromKey } from './references';

/** What a phone's footprint is compared with. */
interface MobileCarbonDetails {
  distanceInKmOrInM: string;
  /** What a customer with the same kind of line emits in a month. */
  referenceData: string;
}

/** What a box's footprint is compared with. */
export interface BoxCarbonDetails {
  /** How far a car drives for it. */
  carEquivalentConsumption: string | null;
  /** What a customer with a box emits in a month, and how much data they use. */
  co2: string;
  go: string;
}

function readBoxDetails({
  convertisseursCarbone,
  donneesReference,
}: CarbonComparison): BoxCarbonDetails | null {
  const go = getReferencesFromKey(CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_FAI_DATA, donneesReference);
  const co2 = getReferencesFromKey(CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_FAI, donneesReference);
  return go && co2
    ? { carEquivalentConsumption: getDistanceInKmOrInM(convertisseursCarbone), co2, go }
    : null;
}

/** The carbon footprint of one line. It reads the line's latest record, so every load reaches it. */
export class ImpactCarbon {
  // By the grams that are compared: those of a later load are asked about anew.
  private readonly impactCarbonMobileList: FetchedByKey<MobileCarbonDetails>;
  private readonly impactCarbonBoxList: FetchedByKey<BoxCarbonDetails>;

  constructor(
    private readonly readContract: () => Contract | undefined,
    private readonly kaleon: KaleonHandler,
  ) {
    this.impactCarbonMobileList = new FetchedByKey(kaleon, 'fetchImpactCarbonMobileDetails');
    this.impactCarbonBoxList = new FetchedByKey(kaleon, 'fetchImpactCarbonBoxDetails');
    const ownParts = {
      readContract: false,
      kaleon: false,
      impactCarbonMobileList: false,
      impactCarbonBoxList: false,
    } as const;
    makeAutoObservable<this, keyof typeof ownParts>(this, ownParts, { autoBind: true });
  }

  get contract(): Contract | undefined {
    return this.readContract();
  }

  // A line on the mobile network

  get impactCarbon() {
    const { dateDebutConso: start, impactCarbone } = this.contract?.suiviConsoMobile ?? {};
    const grams = impactCarbone?.equivalentGrammeCO2;
    if (!start || grams == null) return null;
    return { dateDebutConso: formatDay(start), equivalentGrammeCO2: String(grams) };
  }

  get mobileComparison(): Fetched<MobileCarbonDetails> {
    return this.impactCarbonMobileList.at(this.impactCarbon?.equivalentGrammeCO2 ?? '');
  }

  get impactCarbonMobileDetails() {
    const { contract } = this;
    return { is4Gor5GKey: is4Gor5GKey(contract), isBox: isBox(contract), ...this.mobileComparison.value };
  }

  /** Resolves to whether the details are known. */
  async fetchImpactCarbonMobileDetails(client: GraphClient): Promise<boolean> {
    const { contract, mobileComparison } = this;
    return this.compare(client, mobileComparison, this.impactCarbon?.equivalentGrammeCO2, (answer) => {
      const distanceInKmOrInM = getDistanceInKmOrInM(answer.convertisseursCarbone);
      const referenceData = getReferenceData(contract, answer.donneesReference)?.toString();
      return distanceInKmOrInM && referenceData ? { distanceInKmOrInM, referenceData } : null;
    });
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

  get boxComparison(): Fetched<BoxCarbonDetails> {
    return this.impactCarbonBoxList.at(String(this.fixImpactEquivalentConsumption ?? ''));
  }

  /** The operator has nothing to compare a box with, as opposed to a request that failed. */
  get hasNoBoxComparison(): boolean {
    const { error } = this.boxComparison;
    return error instanceof AnswerError && error.errors.length === 0;
  }

  /** Null when the details can't be had whole; the next call then asks again. */
  async fetchImpactCarbonBoxDetails(client: GraphClient): Promise<BoxCarbonDetails | null> {
    const { boxComparison: entry } = this;
    const isWhole = await this.compare(client, entry, this.fixImpactEquivalentConsumption, readBoxDetails);
    return (isWhole && entry.value) || null;
  }

  private async compare<Details>(
    client: GraphClient,
    entry: Fetched<Details>,
    grams: Maybe<number | string>,
    read: (comparison: CarbonComparison) => Details | null,
  ): Promise<boolean> {
    if (grams == null) {
      this.kaleon.traceError(undefined, 'isNullOrUndefined equivalentGrammeCO2');
      return false;
    }
    const request = { query: IMPACT_CARBONE, variables: { equivalentGrammeCO2: String(grams) } };
    return entry.load(() =>
      ask(client, request, ({ consulterImpactCarbone: answer }) => answer && read(answer)),
    );
  }
}
