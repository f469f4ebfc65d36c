import { OFFRES_ADDITIONNELLES } from '@/core/gateway/documents/contracts';
import { hasLostItems } from '@/core/gateway/failedItems';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Answered } from '@/core/types/Answered';
import type { AdditionalOffers } from '@/core/types/contract';

export type HeldOffers = Answered<{ offresAdditionnelles: AdditionalOffers }>;

export interface HeldOffersAnswer {
  data?: HeldOffers | undefined;
  error?: unknown;
}

export type FetchAdditionalOffers = (contractId: string, client: GraphClient) => Promise<HeldOffersAnswer>;

/** Asks which offers a contract has beside its plan. Never rejects: there is data, an error, or both when some offers failed. */
export const fetchAdditionalOffers: FetchAdditionalOffers = async (idContrat, client) => {
  try {
    const { data, errors } = await client.query({ query: OFFRES_ADDITIONNELLES, variables: { idContrat } });
    if (!errors) return { data };
    return hasLostItems(data?.offresAdditionnelles) ? { data, error: errors } : { error: errors };
  } catch (error) {
    return { error };
  }
};
