import type { Answered, AnsweredList } from '@/core/types/Answered';
import type { AdditionalOffers, Contract } from '@/core/types/contract';

import { graphDocument } from '../graphDocument';

type ContractsOfSignIn = Answered<{
  consulterContratsSignesPersonne: AnsweredList<Pick<Contract, 'id' | 'statut'>>;
  consulterContratsUtilisesPersonne: AnsweredList<Pick<Contract, 'id' | 'statut'>>;
}>;

/** Whether somebody is a customer. Asks for the contracts that they signed or, as asked, use. */
export const CONSULTER_CONTRAT = graphDocument<
  ContractsOfSignIn,
  { userId: string; isFetchUsedContracts?: boolean }
>(`
  query ConsulterContrat($userId: String!, $isFetchUsedContracts: Boolean = false) {
    consulterContratsSignesPersonne(id: $userId) @skip(if: $isFetchUsedContracts) { items { id statut } }
    consulterContratsUtilisesPersonne(id: $userId) @include(if: $isFetchUsedContracts) { items { id statut } }
  }
`);

/** The name that the holder gave a line, and whether a child uses it. */
export const CONSULTER_CONTRAT_PERSONNALISATION = graphDocument<
  Answered<{ consulterContrat: Pick<Contract, 'personnalisationContrat'> }>,
  { contractId: string }
>(`
  query ConsulterContratPersonnalisation($contractId: String!) {
    consulterContrat(id: $contractId) { personnalisationContrat { nom enfant } }
  }
`);

export const OFFRES_ADDITIONNELLES = graphDocument<
  Answered<{ offresAdditionnelles: AdditionalOffers }>,
  { idContrat: string }
>(`
  query OffresAdditionnelles($idContrat: String!) {
    offresAdditionnelles(idContrat: $idContrat) {
      offresAdditionnelles { idOffre typeOffre categorie libelleCommercial montantPayeTTC statut }
    }
  }
`);

export type DescribedProduct = Answered<{ gencode: string; short_description: string }>;

/** What the catalogue says of offers, whose ids come joined by commas. */
export const CONSULTER_OPTION = graphDocument<
  Answered<{ catalogue_consulterProduit: Answered<{ produits: DescribedProduct[] }> }>,
  { listGencod: string }
>(`
  query ConsulterOption($listGencod: String!) {
    catalogue_consulterProduit(listGencode: $listGencod) { produits { gencode short_description } }
  }
`);
