import { confirmationOf, Refusal } from '@/core/gateway/ask';
import { hasFailedField } from '@/core/gateway/failedItems';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

import type { ContractGift, Eligibility, GiftSearch } from './types';

export const CONSULTER_ELIGIBILITE_DON_GIGA = graphDocument<
  Answered<{ consulterEligibiliteDonGiga: Eligibility }>,
  { id: string }
>(`
  query ConsulterEligibiliteDonGiga($id: ID!) {
    consulterEligibiliteDonGiga(idPersonne: $id) {
      eligible
    }
  }
`);

export const RECHERCHER_DONS_DE_GIGA = graphDocument<
  Answered<{ rechercherDonsDeGiga: GiftSearch }>,
  { id: string }
>(`
  query RechercherDonsDeGiga($id: ID!) {
    rechercherDonsDeGiga(idPersonne: $id) {
      donsDeGiga {
        volumeDistribuable
        volumeDistribue
        volumeboosteGlobal
        dateProchainDon
        dureeDonMaximale
        contratsEligibles {
          idContrat
          numeroLigneMobile
          volumeDistribuable
          volumebooste
          volumeNouveauContrat
          volumeDistribue
          idAssociationDernierDon
        }
      }
    }
  }
`);

/** Null where volumes failed: nobody knows then what was given, nor what still can be. */
export function giftsIn({ rechercherDonsDeGiga: search }: Answered<{ rechercherDonsDeGiga: GiftSearch }>) {
  const summary = search?.donsDeGiga?.[0];
  const hasLostVolumes =
    hasFailedField(summary, 'volumeDistribuable') || hasFailedField(summary, 'volumeDistribue');
  return hasLostVolumes ? null : search;
}

const GIGA_DONATION = graphDocument<
  Answered<{ enregistrerDonsDeGiga: Answered<{ id: string }> }>,
  { contrats: ContractGift[]; noPersonne: string }
>(`
  mutation GigaDonation($contrats: [ContratDonGigaInput!]!, $noPersonne: ID!) {
    enregistrerDonsDeGiga(idPersonne: $noPersonne, contrats: $contrats) {
      id
    }
  }
`);

const isComplete = ({ idContrat, donsdeGiga }: ContractGift) =>
  !!idContrat &&
  donsdeGiga.length > 0 &&
  donsdeGiga.every(({ volume }) => Number.isFinite(volume) && volume > 0);

export async function sendGift(
  client: GraphClient,
  variables: { contrats: ContractGift[]; noPersonne: string },
): Promise<void> {
  const { contrats } = variables;
  if (contrats.length === 0 || !contrats.every(isComplete)) throw new Refusal('The gift is incomplete');
  // Whatever the response holds: only an error speaks against it.
  confirmationOf(await client.query({ query: GIGA_DONATION, variables }), (data) => data);
}
