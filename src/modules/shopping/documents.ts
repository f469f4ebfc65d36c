/*
 * Holds the GraphQL documents of the shop, each typed with the answer it brings and, where it has
 * some, its variables. SHOPPING feeds the account through loadShopping, and the two catalogue
 * documents are sent by the functions of requests.ts. The fields selected here are all that the
 * cards can read, so a card that needs another one needs it added here too.
 */
import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

import type { Accessory, OptionProduct, ShoppingData } from './types';

/** Contracts that aren't cancelled, and data offers that share another contract's data. */
const heldContracts =
  "(statut != 'RESILIE') OR ((abonnement.offreDataMobile != null) AND (abonnement.offreDataMobile = true) AND (contratsAppaireDataPartagee !=  null))";

/**
 * One person id serves both root fields. The name consulterEligibiliteFibre matters beyond the
 * query: loadShopping compares it with the start of an error's path, so an alias here would make
 * fibre errors count as account errors. The filter is inserted between double quotes, which is why
 * its own strings use single ones.
 */
export const SHOPPING = graphDocument<ShoppingData, { id: string }>(`
  query Shopping($id: String!) {
    consulterPersonne(id: $id) {
      contratsSignes {
        items @SPL(query: "${heldContracts}") { typeLigne lignes { items { technologieAcces } } }
      }
    }
    consulterEligibiliteFibre(idPersonne: $id) { offreRaccordement { eligibleFTTH } }
  }
`);

/** What the catalogue says of options, whose codes come joined by commas. */
export const CATALOGUE_CONSULT_OPTIONS = graphDocument<
  Answered<{ catalogue_consulterProduit: Answered<{ produits: OptionProduct[] }> }>,
  { listGencod: string }
>(`
  query CatalogueConsulterOptions($listGencod: String!) {
    catalogue_consulterProduit(type: "OPTION", listGencode: $listGencod) {
      produits { label short_description pennant_text price final_price small_image gencode name }
    }
  }
`);

/** The two accessories that sell best. It is a mutation to the gateway, and changes nothing. */
export const CONSULT_CATALOGUE_CONTEXTUALISE_AVEC_PRODUIT = graphDocument<
  Answered<{ CATALOGUE_consulterCatalogueContextualiseAvecPanier: Answered<{ produits: Accessory[] }> }>
>(`
  mutation ConsulterCatalogueContextualiseAvecPanier {
    CATALOGUE_consulterCatalogueContextualiseAvecPanier(
      modePourFinancement: "auto"
      categorie: "accessory"
      clientCategorie: "GP"
      tri: "meilleures-ventes"
      limite: "2"
      body: {
        referenceExterneParcoursCible: "idParcours-0"
        panier: { parcours: { referenceExterne: "idParcours-0", typeParcours: "ACQUISITION", elements: [] } }
      }
    ) @headers(input: [{ key: "x-version", value: "5" }]) {
      produits {
        image marque nom couleurs urlDocumentOdr url
        prix { final initial pourToujours subventionne }
        promotionsCalculees {
          promotionsAppliquees {
            type montant identifiant code estDemandee
            remiseCalculee { remise { type duree estSousReserve } montant }
          }
        }
      }
    }
  }
`);
