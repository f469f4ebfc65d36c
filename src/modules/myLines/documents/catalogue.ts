/*
 * Defines the GraphQL requests about offers, boxes, options, partner services and phones, typed
 * with their answers and variables. TypeScript doesn't compare the query text with those types, so
 * a field has to change in both. For a renewal, RECOMMANDER_TERMINAUX gives a list of bar codes,
 * and CONSULTER_CATALOGUE_PRODUIT_CONTEXTUALISE takes bar codes as one string. In
 * CONSULTER_OPTIONS one flag skips the first choice of fields and includes the second, so just one
 * of them applies; the flag leaves $type alone, which stays "OPTION" unless it is given.
 */
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

import type {
  CommercialCharacteristic,
  PartnerService,
  Product,
  RecommendedOption,
  RecommendedTerminal,
} from '../types';

/** What an offer brings. */
export const CONSULTER_OFFRE = graphDocument<
  Answered<{ consulterOffre: Answered<{ caracteristiquesCommerciales: CommercialCharacteristic[] }> }>,
  { idOffre: string }
>(`
  query ConsulterOffre($idOffre: String!) {
    consulterOffre(idOffre: $idOffre) { caracteristiquesCommerciales { libelle parametre } }
  }
`);

/** What is behind a bar code, such as a box. */
export const CONSULTER_PRODUIT = graphDocument<Answered<{ consulterProduit: Product }>, { gencod: string }>(`
  query ConsulterProduit($gencod: String!) {
    consulterProduit(idProduit: $gencod) @headers(input: [{ key: "X-Version", value: "4.1" }]) {
      type marque modele libelle idProduit genCode photo { href }
    }
  }
`);

/** The partners' services that can be paid for with the operator's invoice. */
export const CATALOGUE_CONSULTER_PRODUIT = graphDocument<
  Answered<{ catalogue_consulterProduit: Answered<{ produits: PartnerService[] }> }>
>(`
  query CatalogueConsulterProduit {
    catalogue_consulterProduit(type: "service_partner") {
      produits {
        custom_price_presentation { html __typename }
        pennant_text price short_description special_mention_price sku small_image type_id name __typename
      }
      __typename
    }
  }
`);

/** What the catalogue says of options, whose ids come joined by commas; as asked, of phones. */
export const CONSULTER_OPTIONS = graphDocument<
  Answered<{ catalogue_consulterProduit: Answered<{ produits: RecommendedOption[] }> }>,
  { listGencod: string; type?: string; isRecommendedTerminals?: boolean }
>(`
  query ConsulterOptions(
    $type: String = "OPTION"
    $listGencod: String!
    $isRecommendedTerminals: Boolean = false
  ) {
    catalogue_consulterProduit(type: $type, listGencode: $listGencod) {
      produits @skip(if: $isRecommendedTerminals) {
        label gencode short_description pennant_text price final_price small_image
      }
      produits @include(if: $isRecommendedTerminals) {
        label name manufacturer image url_key
        prices {
          gencode product_id
          premium { base_price funding { amount duration } price }
        }
      }
    }
  }
`);

/** The bar codes of phones for a line's renewal, the best ones first. */
export const RECOMMANDER_TERMINAUX = graphDocument<
  Answered<{ recommanderTerminaux: Answered<{ gencodes: string[] }> }>,
  { idContrat: string }
>(`
  query RecommanderTerminaux($idContrat: String!) {
    recommanderTerminaux(idContrat: $idContrat) { gencodes }
  }
`);

/** What phones, whose bar codes come joined by commas, cost a customer with a certain plan. */
export const CONSULTER_CATALOGUE_PRODUIT_CONTEXTUALISE = graphDocument<
  Answered<{
    /**
     * The key repeats the field's name in the mutation, under which GraphQL returns the answer.
     * That field is sent a basket made up for the question: one renewal of the contract, with the
     * plan as its one element, while the phones go beside it in gencodes. "idParcours-0" stands
     * both as the target and as the reference of that renewal, so the two have to change together.
     * All five variables are required, and xBench goes into a header rather than the basket. A
     * phone can come back with several ways to pay, and prefere is read on each.
     */
    CATALOGUE_consulterCatalogueContextualiseAvecPanier: Answered<{ produits: RecommendedTerminal[] }>;
  }>,
  Record<'gencodes' | 'idOffre' | 'contractId' | 'xBench' | 'idPerson', string>
>(`
  mutation ConsulterCatalogueContextualise(
    $gencodes: String!
    $idOffre: String!
    $contractId: String!
    $xBench: String!
    $idPerson: String!
  ) {
    CATALOGUE_consulterCatalogueContextualiseAvecPanier(
      gencodes: $gencodes
      modePourFinancement: "min-one-off"
      body: {
        referenceExterneParcoursCible: "idParcours-0"
        panier: {
          acheteur: { type: "PERSONNE", noPersonne: $idPerson }
          parcours: [
            {
              contrat: { identifiant: $contractId, type: "CLIENT" }
              referenceExterne: "idParcours-0"
              typeParcours: "RENOUVELLEMENT"
              elements: [
                {
                  type: "ELEMENT_PANIER"
                  referenceExterne: "idElement-0-0"
                  composantCommercial: { identifiant: $idOffre }
                }
              ]
            }
          ]
        }
      }
    ) @headers(input: [{ key: "x-version", value: "5" }, { key: "x-banc", value: $xBench }]) {
      produits {
        gencode nom marque url image etiquetteAnimCo
        modesDeFinancement {
          prefere
          propositionsCommerciales { montantMensualite nbrEcheances apportInitial }
        }
        promotions { type valeur }
      }
    }
  }
`);
