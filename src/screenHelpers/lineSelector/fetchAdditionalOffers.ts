import { OFFRES_ADDITIONNELLES } from '@/core/gateway/documents/contracts';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Answered } from '@/core/types/Answered';
import type { AdditionalOffers } from '@/core/types/contract';

export type HeldOffers = Answered<{ offresAdditionnelles: AdditionalOffers }>;

export interface HeldOffersAnswer {
  data?: HeldOffers | undefined;
  error?: unknown;
}

export type FetchAdditionalOffers = (contractId: string, client: GraphClient) => Promise<HeldOffersAnswer>;

/** Asks which offers a contract has beside its plan. Never rejects: there is data, or an error. */
export const fetchAdditionalOffers: FetchAdditionalOffers = async (idContrat, client) => {
  try {
    const { data, errors } = await client.query({ query: OFFRES_ADDITIONNELLES, variables: { idContrat } });
    return errors ? { error: errors } : { data };
  } catch (error) {
    return { error };
  }
};
