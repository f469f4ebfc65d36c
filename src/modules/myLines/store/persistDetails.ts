import type { FetchedByKey } from '@/core/gateway/FetchedByKey';

import type { PartnerService } from '../types';
import { catalogueKey } from './LineDetails';
import type { DetailName, LineDetails } from './LineDetails';

/** Installed applications hold what is known of the lines under these names, by contract. */
const fields: Record<string, DetailName> = {
  _rawProducts: 'products',
  _rawRecommandedOptions: 'recommandedOptions',
  _offers: 'offers',
  _rawRecommendedTerminals: 'recommendedTerminals',
  _allPackageChangeEligibilities: 'packageChangeEligibility',
  _calculateReconstructedData: 'calculateReconstructedData',
};
/** It is the same for all lines. */
const catalogueField = '_subscribedPartenairesProducts';

export const keptDetails = [...Object.keys(fields), catalogueField];

/** Gives a store the fields that are persisted. */
export function persistDetails(store: object, details: LineDetails): void {
  for (const [field, name] of Object.entries(fields)) {
    const entries = details[name] as FetchedByKey<unknown>;
    Object.defineProperty(store, field, {
      get: () => Object.fromEntries(entries.values),
      set: (kept: Record<string, unknown>) => entries.restore(new Map(Object.entries(kept))),
    });
  }
  const catalogue = details.subscribedPartenairesProducts.at(catalogueKey);
  Object.defineProperty(store, catalogueField, {
    get: () => ({ produits: catalogue.value }),
    set: ({ produits }: { produits?: PartnerService[] }) => catalogue.restore(produits),
  });
}
