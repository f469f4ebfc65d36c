/*
 * Builds the GraphQL queries for the figures of a person's lines and for the photo of a box, each
 * typed with its answer and its variables. Signed and used contracts are asked for with the same
 * selection, so that both lists can be read in the same way.
 */
import {
  consumptionFields,
  contractFilter,
  contractFragments,
} from '@/core/gateway/documents/contractFields';
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';
import type { Person } from '@/core/types/person';

type ConsumptionAnswer = Answered<{ consulterPersonne: Person }>;

/**
 * This text is put into the query twice, so a field added here is asked for in both lists. The
 * triple quotes make a GraphQL block string, in which the filter may hold plain quotes.
 */
const contracts = `
  items @SPL(query: """${contractFilter(false)}""") {
    id typeLigne statut
    utilisateur { profilDroits }
    abonnement { libelle offreData offreDataMobile offreKelmar }
    equipementsFixes { items { type statut gencod } }
    ${consumptionFields}
  }
`;

/** What each of a person's lines has used. */
export const MOBILE_AND_LANDLINE_CONSUMPTION = graphDocument<ConsumptionAnswer, { id: string }>(`
  query MobileAndLandlineConsumption($id: String!) {
    consulterPersonne(id: $id) {
      contratsSignes { ${contracts} }
      contratsUtilises { ${contracts} }
    }
  }
  ${contractFragments}
`);

/** The photo of a box. */
export const CONSULTER_PRODUIT = graphDocument<
  Answered<{ consulterProduit: Answered<{ photo: Answered<{ href: string }> }> }>,
  { gencode: string }
>(`
  query ConsulterProduit($gencode: String!) {
    consulterProduit(idProduit: $gencode) @headers(input: [{ key: "X-Version", value: "4.1" }]) {
      photo { href }
    }
  }
`);
