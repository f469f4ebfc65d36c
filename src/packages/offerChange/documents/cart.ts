/*
 * Holds the gateway requests that build a cart, turn it into an order and fetch the documents that
 * go with it. The id from the first answer is the cartId of the later requests, and the course's
 * id is needed to attach products, so cart, course, product list and order come in that sequence.
 * Most requests pass their values as GraphQL variables; the one for documents writes them into its
 * text.
 */
import type { Answered } from '@/core/types/Answered';

import { onBench, quoted, resolverOf } from './resolver';
import type { Benched } from './resolver';
import type { CartProduct, Links } from './types';

/**
 * For requests about an existing cart. The id is a string here though the gateway may answer with
 * a number, so callers have to convert it.
 */
type OfCart = Benched & { cartId: string };

const CREATE_CART = `
  mutation CreateCart($xBench: String) { panier_ajouterPanier ${onBench} { idPanier } }`;
export const createCartResolver = resolverOf<
  { panier_ajouterPanier: Answered<{ idPanier: string | number }> },
  Benched
>(CREATE_CART);

const CREATE_COURSE = `
  mutation CreateCourse($cartId: String!, $body: ParcoursIn!, $xBench: String) {
    panier_ajouterParcours(idPanier: $cartId, body: $body) ${onBench} { idParcours }
  }`;
export const createCourseResolver = resolverOf<
  { panier_ajouterParcours: Answered<{ idParcours: string | number }> },
  OfCart & { body: object }
>(CREATE_COURSE);

const ATTACH_PRODUCT_LIST_TO_THE_COURSE = `
  mutation AttachProductListToTheCourse($cartId: String!, $courseId: String!, $body: ProduitsIn!, $xBench: String) {
    panier_ajouterListeProduits(idPanier: $cartId, idParcours: $courseId, body: $body) ${onBench} { idParcours }
  }`;
/**
 * The answer is typed as a bare object, so callers learn from it whether the request succeeded but
 * can't read the course's id without a cast.
 */
export const addProductListToCourseResolver = resolverOf<
  object,
  OfCart & { courseId: string; body: { products: { gencode: string }[] } }
>(ATTACH_PRODUCT_LIST_TO_THE_COURSE);

const SEND_ORDER = `
  mutation SendOrder($cartId: String!, $xBench: String) {
    panier_envoyerCommande(idPanier: $cartId) ${onBench} { xeltoId }
  }`;
export const createOrderResolver = resolverOf<
  { panier_envoyerCommande: Answered<{ xeltoId: string }> },
  OfCart
>(SEND_ORDER);

const CONSULT_CART_BY_ID = `
  query ConsultCartById($cartId: String!, $xBench: String) {
    panier_consulterPanierParIdPanier(idPanier: $cartId) ${onBench} {
      parcours { produits { gencode prix data { type_id name } } }
    }
  }`;
export const getCartContentResolver = resolverOf<
  { panier_consulterPanierParIdPanier: Answered<{ parcours: Answered<{ produits: CartProduct[] }>[] }> },
  OfCart
>(CONSULT_CART_BY_ID);

/**
 * Unlike the cart requests above, this one carries no bench header, so its variables have no
 * xBench.
 */
const REQUEST_SEND_CONTRACT = `
  mutation RequestSendContract($personId: String!, $cartId: String!) {
    demanderEnvoiRecapitulatif(idPersonne: $personId, idPanier: $cartId) { idPanier }
  }`;
export const requestSendCommunicationResolver = resolverOf<object, { personId: string; cartId: string }>(
  REQUEST_SEND_CONTRACT,
);

/**
 * Either id may be left out: quoted turns undefined into an empty string literal.
 * GetContract('12') asks with idPanier: "12" and idCommande: "".
 */
export const GetContract = (idPanier?: string, idCommande?: string, xBench?: string): string => `
  query GetContract {
    rechercherDocumentsPrecontractuels(idPanier: ${quoted(idPanier)}, idCommande: ${quoted(idCommande)})
      @headers(input: [{ key: "X-banc", value: ${quoted(xBench)} }]) {
      documents { recupererLienTelechargementUniversel { downloadLink { href } } }
    }
  }`;
export type Downloadable = Answered<{
  recupererLienTelechargementUniversel: Answered<{ downloadLink: Links }>;
}>;
export type ContractOwner = { idPanier?: string; idCommande?: string; xBench?: string };
/**
 * The values are part of the text, so a document and its resolver are made anew on each call,
 * where the other resolvers are made once when the module loads.
 */
export const getContractResolver = (variables: ContractOwner) =>
  resolverOf<{ rechercherDocumentsPrecontractuels: Answered<{ documents: Downloadable[] }> }, object>(
    GetContract(variables.idPanier, variables.idCommande, variables.xBench),
  )(variables);
