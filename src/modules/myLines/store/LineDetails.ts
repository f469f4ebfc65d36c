import type { Fetched } from '@/core/gateway/Fetched';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Tracer } from '@/core/gateway/settle';
import type { RootStore } from '@/core/stores';
import type { Line } from '@/core/types/person';
import type { KnownContract } from '@/core/utils/contracts';

import type {
  CommercialCharacteristic,
  PackageChangeEligibility,
  PartnerService,
  Product,
  RecommendedOption,
  RecommendedTerminal,
  ReconstructedOffer,
  Refills,
  SimRecord,
} from '../types';

/** What is known of a line beside its contract, each in an entry of its own under the contract's id. */
export interface DetailValues {
  /** What the offers beside the plan bring. */
  offers: CommercialCharacteristic[];
  /** What the catalogue says of partners' services, under `catalogueKey`: it is the same for all lines. */
  subscribedPartenairesProducts: PartnerService[];
  /** New phones, if the line's own can be renewed. */
  recommendedTerminals: RecommendedTerminal[];
  /** Whether a mobile plan can be changed and, if not, why. */
  packageChangeEligibility: PackageChangeEligibility;
  /** The box that stands at the customer's. */
  products: Product[];
  /** A mobile plan with the options that became a part of it; an empty record without such options. */
  calculateReconstructedData: ReconstructedOffer;
  /** What can be bought for a mobile line. */
  rechargesDataAchetables: Refills;
  simList: SimRecord;
  /** Options that the line lacks and may like. */
  recommandedOptions: RecommendedOption[];
  /** Who uses the line, if the holder said so after the lines were loaded. */
  userLine: NonNullable<Line['utilisateur']>;
  /** Whether the line may pass to another user. */
  isEligibleToChangeUser: boolean;
}

export type DetailName = keyof DetailValues;
export type LineDetails = { readonly [Name in DetailName]: FetchedByKey<DetailValues[Name]> };

export interface DetailRequest {
  stores: RootStore;
  client: GraphClient;
}

export const catalogueKey = 'catalogue';

const keyOf = (name: DetailName, contractId: string) =>
  name === 'subscribedPartenairesProducts' ? catalogueKey : contractId;

/** What is known of a line, and how that was fetched. */
export const detailOf = <Name extends DetailName>(
  details: LineDetails,
  name: Name,
  contractId: string,
): Fetched<DetailValues[Name]> => details[name].at(keyOf(name, contractId));

export const createDetails = (tracer: Tracer): LineDetails => ({
  offers: new FetchedByKey(tracer, 'fetchOffer'),
  subscribedPartenairesProducts: new FetchedByKey(tracer, 'fetchSubscribedProducts'),
  recommendedTerminals: new FetchedByKey(tracer, 'fetchRecommendedTerminals'),
  packageChangeEligibility: new FetchedByKey(tracer, 'fetchPackageChangeEligibility'),
  products: new FetchedByKey(tracer, 'fetchProducts'),
  calculateReconstructedData: new FetchedByKey(tracer, 'fetchReconstructedOffer'),
  rechargesDataAchetables: new FetchedByKey(tracer, 'fetchBoostDataForContract'),
  simList: new FetchedByKey(tracer, 'fetchEsimInfos'),
  recommandedOptions: new FetchedByKey(tracer, 'fetchRecommendedOptions'),
  userLine: new FetchedByKey(tracer, 'refreshLineUser'),
  isEligibleToChangeUser: new FetchedByKey(tracer, 'fetchEligibilityChangeUser'),
});

/** Fetches it, unless it is known. The code that asks for it loads with the first request. */
export const loadDetail = <Name extends DetailName>(
  details: LineDetails,
  name: Name,
  contract: KnownContract,
  request: DetailRequest,
): Promise<boolean> =>
  detailOf(details, name, contract.id).load(async () =>
    (await import('../requests/requests')).detailRequests[name](contract, request),
  );
