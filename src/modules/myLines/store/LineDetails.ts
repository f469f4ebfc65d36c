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
  characteristics: CommercialCharacteristic[];
  /** What the catalogue says of partners' services, under `catalogueKey`: it is the same for all lines. */
  partnerServices: PartnerService[];
  /** New phones, if the line's own can be renewed. */
  phones: RecommendedTerminal[];
  /** Whether a mobile plan can be changed and, if not, why. */
  planChange: PackageChangeEligibility;
  /** The box that stands at the customer's. */
  products: Product[];
  /** A mobile plan with the options that became a part of it; an empty record without such options. */
  reconstructed: ReconstructedOffer;
  /** What can be bought for a mobile line. */
  refills: Refills;
  sim: SimRecord;
  /** Options that the line lacks and may like. */
  suggestions: RecommendedOption[];
  /** Who uses the line, if the holder said so after the lines were loaded. */
  user: NonNullable<Line['utilisateur']>;
  /** Whether the line may pass to another user. */
  userChange: boolean;
}

export type DetailName = keyof DetailValues;
export type LineDetails = { readonly [Name in DetailName]: FetchedByKey<DetailValues[Name]> };

export interface DetailRequest {
  stores: RootStore;
  client: GraphClient;
}

export const catalogueKey = 'catalogue';

const keyOf = (name: DetailName, contractId: string) =>
  name === 'partnerServices' ? catalogueKey : contractId;

/** What is known of a line, and how that was fetched. */
export const detailOf = <Name extends DetailName>(
  details: LineDetails,
  name: Name,
  contractId: string,
): Fetched<DetailValues[Name]> => details[name].at(keyOf(name, contractId));

export const createDetails = (tracer: Tracer): LineDetails => ({
  characteristics: new FetchedByKey(tracer, 'fetchOffer'),
  partnerServices: new FetchedByKey(tracer, 'fetchSubscribedProducts'),
  phones: new FetchedByKey(tracer, 'fetchRecommendedTerminals'),
  planChange: new FetchedByKey(tracer, 'fetchPackageChangeEligibility'),
  products: new FetchedByKey(tracer, 'fetchProducts'),
  reconstructed: new FetchedByKey(tracer, 'fetchReconstructedOffer'),
  refills: new FetchedByKey(tracer, 'fetchBoostDataForContract'),
  sim: new FetchedByKey(tracer, 'fetchEsimInfos'),
  suggestions: new FetchedByKey(tracer, 'fetchRecommendedOptions'),
  user: new FetchedByKey(tracer, 'refreshLineUser'),
  userChange: new FetchedByKey(tracer, 'fetchEligibilityChangeUser'),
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
