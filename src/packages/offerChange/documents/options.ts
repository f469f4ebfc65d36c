/*
 * Holds the gateway requests about options: which ones a plan allows, how the catalogue groups and
 * describes them, and what subscribing to them would do. Most pass their values as variables. The
 * one for categories writes its filter and headers into the text, so offer ids must first go
 * through asFilterList and everything else through quoted.
 */
import type { Answered } from '@/core/types/Answered';

import { onBench, quoted, resolverOf } from './resolver';
import type { Benched } from './resolver';
import type { SubscribableOffer } from './types';

/**
 * Shared by the options a plan allows and by the impacts of subscribing. The latter request asks
 * for idOffre alone, so remises is absent there.
 */
type Offers = Answered<{ offresAdditionnelles: SubscribableOffer[] }>;

const ADDITIONAL_SUBSCRIPTION_OFFERS = `
  query AdditionalSubscriptionOffers(
    $idContrat: String!, $idOffrePrincipale: String!, $typeParcours: String = "MIGRATION_OP", $xBench: String
  ) {
    offresAdditionnellesSouscriptibles(
      idContrat: $idContrat, idOffrePrincipale: $idOffrePrincipale, typeParcours: $typeParcours
    ) ${onBench} {
      offresAdditionnelles { idOffre remises { montantTTC duree { duree uniteDuree } } }
    }
  }`;
/**
 * Leave typeParcours out to get the query's default, MIGRATION_OP.
 */
export const additionalSubscriptionOffersResolver = resolverOf<
  { offresAdditionnellesSouscriptibles: Offers },
  Benched & { idContrat: string; idOffrePrincipale: string; typeParcours?: string }
>(ADDITIONAL_SUBSCRIPTION_OFFERS);

/** The ids as the gateway's filters write them: 'A','B'. */
export const asFilterList = (ids: string[]): string =>
  ids.map((id) => `'${id.replaceAll("'", "''")}'`).join(',');

/**
 * Expects idsOffer already written as a filter list, because it goes between the brackets as it
 * is. For 'A','B' the filter reads LEN(INTERSECTION(['A','B'], products)) > 0 AND name !=
 * 'Recherche': it keeps categories that hold at least one of the ids, and drops the one named
 * Recherche. The filter is quoted as a whole afterwards, so double quotes or backslashes in an id
 * can't end the literal early.
 */
export const ListOfOptionCategories = (idsOffer: string, xBench = '', version = '4'): string => `
  query ListOfOptionCategories {
    catalogue_CategoriesController_getCategoriesByCode @headers(
      input: [{ key: "x-version", value: ${quoted(version)} }, { key: "X-banc", value: ${quoted(xBench)} }]
    ) {
      categories @SPL(query: ${quoted(`LEN(INTERSECTION([${idsOffer}], products)) > 0 AND name != 'Recherche'`)}) {
        name id products
      }
    }
  }`;
type Categories = Answered<{ categories: Answered<{ id: string; name: string; products: string[] }>[] }>;
/**
 * Builds the text on each call, as the ids are part of it. The version isn't passed on, so it is
 * '4' here.
 */
export const listOfOptionCategoriesResolver = (variables: Benched & { idsOffer: string }) =>
  resolverOf<{ catalogue_CategoriesController_getCategoriesByCode: Categories }, object>(
    ListOfOptionCategories(variables.idsOffer, variables.xBench),
  )(variables);

const CONSULT_PRODUCT_BY_GENCODE = `
  query ConsultProductByGencode($gencode: String!, $xBench: String) {
    PRODUIT_consulterProduitParGencode(gencode: $gencode) ${onBench} { description }
  }`;
export const consultProductByGencodeResolver = resolverOf<
  { PRODUIT_consulterProduitParGencode: Answered<{ description: string }> },
  Benched & { gencode: string }
>(CONSULT_PRODUCT_BY_GENCODE);

const IMPACT_ADDITIONAL_SUBSCRIPTION_OFFERS = `
  mutation ImpactAdditionalSubscriptionOffers($idContrat: String!, $body: ImpactSouscriptionIn!, $xBench: String) {
    impactSouscriptionOffresAdditionnelles(idContrat: $idContrat, body: $body) ${onBench} {
      offresAdditionnelles { idOffre }
    }
  }`;
export const getOptionImpactsResolver = resolverOf<
  { impactSouscriptionOffresAdditionnelles: Offers },
  Benched & { idContrat: string; body: object }
>(IMPACT_ADDITIONAL_SUBSCRIPTION_OFFERS);
