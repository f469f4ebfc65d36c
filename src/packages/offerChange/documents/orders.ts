/*
 * Holds the gateway requests behind the page of an order: the list of orders, the documents and
 * products of one, the commitment it brings, its cancellation and the link to a document. Aliases
 * rename the gateway's French root fields, and the answer types use those aliases as keys, so both
 * must change together. None of them sends the bench header.
 */
import type { Answered, AnsweredList } from '@/core/types/Answered';

import type { Downloadable } from './cart';
import { resolverOf } from './resolver';
import type { CommercialOrder, OrderCommitment, OrderDocument } from './types';

/**
 * Spliced in for both the plan and the options, so the two lists have the same shape and one type,
 * OrderedProduct, fits both.
 */
const product = '{ offerId label pricing { amountIncludingTax } }';
const ORDER_DETAILS = `
  query OrderDetails($personId: String!) {
    orders: listerChangementsOffre(idPersonne: $personId) {
      items {
        id createdAt status
        _actions { cancelOrder }
        offers { context { contract { ref } } mainOffer ${product} options ${product} }
      }
    }
  }`;
export const orderDetailsResolver = resolverOf<
  { orders: AnsweredList<CommercialOrder> },
  { personId: string }
>(ORDER_DETAILS);

/**
 * Two roots in one request, documents by order id and descriptions by gencod, so either part can
 * be missing and has to be checked by itself.
 */
const ORDER_DETAILS_ORDER = `
  query OrderDetailsOrder($orderId: String!, $gencod: String!) {
    documents: listerDocumentsCommande(idCommande: $orderId) {
      documents { idDocument typeDocument download { href } }
    }
    products: catalogue_consulterProduit(listGencode: $gencod) { products: produits { description } }
  }`;
export type OrderContent = Answered<{
  documents: Answered<{ documents: OrderDocument[] }>;
  products: Answered<{ products: Answered<{ description: string }>[] }>;
}>;
export const orderDetailsOrderResolver = resolverOf<OrderContent, { orderId: string; gencod: string }>(
  ORDER_DETAILS_ORDER,
);

/**
 * Reuses the validation of a plan change to learn the commitment of an offer already ordered. The
 * kind of journey is fixed in the text, so callers give just the contract and the offer.
 */
const ORDER_DETAILS_COMMITMENT = `
  mutation OrderDetailsCommitment($contractId: String!, $offerId: String!) {
    impact: validerImpactOffres(
      idContrat: $contractId
      body: { offreCommande: { offrePrincipale: { idOffre: $offerId } }, typeParcours: "MAINTENANCE", modeFull: true }
    ) {
      mainOffer: offrePrincipaleCible {
        commitment: dureeEngagement { endDate: dateFinEngagement duration: duree durationUnit: uniteDuree }
        migrationCost: coutMigration
      }
      dateFinEngagementTotal
      dureeEngagementTotal
    }
  }`;
export const orderDetailsCommitmentResolver = resolverOf<
  { impact: OrderCommitment },
  { contractId: string; offerId: string }
>(ORDER_DETAILS_COMMITMENT);

const ORDER_DETAILS_CANCEL_ORDER = `
  mutation OrderDetailsCancelOrder($orderId: String!) {
    cancellation: annulerChangementOffre(idCommande: $orderId) { status }
  }`;
/**
 * The status is asked for but typed as a bare object: this answer tells that the gateway took the
 * request, not what became of the order.
 */
export const orderDetailsCancelOrderResolver = resolverOf<{ cancellation: object }, { orderId: string }>(
  ORDER_DETAILS_CANCEL_ORDER,
);

const GET_DOWNLOAD_LINK = `
  query GetDownloadLink($documentId: String!) {
    recupererLienTelechargementUniversel(idDocument: $documentId) { downloadLink { href } }
  }`;
/**
 * Answers with the same shape as the documents in the cart's contract request, so one reader can
 * serve both.
 */
export const getDownloadLink = resolverOf<Downloadable, { documentId: string }>(GET_DOWNLOAD_LINK);
