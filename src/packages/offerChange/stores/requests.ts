/*
 * Holds what the requests of several stores share: the identity of a line, the clean-up of ids,
 * catalogue look-ups and the reading of orders. Callers take ids from an answer with idsOf and
 * pass them on to a catalogue look-up made by fetchProducts.
 */
import orderBy from 'lodash/orderBy';
import uniq from 'lodash/uniq';

import type { Tracer } from '@/core/gateway/settle';
import type { Maybe } from '@/core/types/Answered';

import { getContractResolver } from '../documents/cart';
import type { ContractOwner } from '../documents/cart';
import { catalogConsultProductResolver } from '../documents/offers';
import { orderDetailsResolver } from '../documents/orders';
import { whole } from '../documents/resolver';
import type { CommercialOrder, Product } from '../documents/types';

/** What every store of one line is built with. */
export interface Line {
  tracer: Tracer;
  personId: string;
  contractId: string;
  xBench: string;
}

/**
 * Drops missing offers and missing ids, then repeats, keeping the first occurrence: A, none, B, A
 * gives A, B.
 */
export const idsOf = (offers: Maybe<Maybe<{ idOffre?: Maybe<string> }>[]>): string[] =>
  uniq(offers?.flatMap((offer) => offer?.idOffre || []));

/**
 * The outer call fixes which flag is sent as true, the inner one takes the ids, so both look-ups
 * share the guard against an empty list.
 */
const fetchProducts =
  (kind: 'isForOffers' | 'isForOptions') =>
  async (ids: string[], { xBench }: Line): Promise<Product[]> => {
    if (ids.length === 0) return [];
    return whole(
      catalogConsultProductResolver({ type: '', listGencode: ids.join(','), [kind]: true, xBench }),
      (data) => data.catalogue_consulterProduit?.produits ?? [],
    );
  };

/** The catalogue's records of plans. */
export const fetchOfferProposedDetails = fetchProducts('isForOffers');

/** The catalogue's records of options. */
export const fetchOptionsDetails = fetchProducts('isForOptions');

/** The link of the contract summary of a cart or of an order. */
export const fetchContractLink = (owner: ContractOwner): Promise<string> =>
  whole(getContractResolver(owner), (data) => {
    const document = data.rechercherDocumentsPrecontractuels?.documents?.[0];
    return document?.recupererLienTelechargementUniversel?.downloadLink?.[0]?.href || undefined;
  });

export const activeOfferOf = (order: Maybe<CommercialOrder>) => order?.offers?.find(({ context }) => context);
export const planIdOf = (order: Maybe<CommercialOrder>) => activeOfferOf(order)?.mainOffer?.[0]?.offerId;

/** The latest order that changes the plan of the line. */
export async function fetchLatestOrder(
  { contractId }: Line,
  personId: string,
): Promise<CommercialOrder | undefined> {
  const orders = await whole(orderDetailsResolver({ personId }), (data) => data.orders?.items ?? []);
  // An order belongs to the line by the contract of its first offer; later offers are not looked
  // at.
  const own = orders.filter(({ offers }) => offers?.[0]?.context?.contract?.ref === contractId);
  // A missing or unreadable date parses to NaN, which becomes 0 and sorts behind orders dated
  // after 1970. Without an order of this line the result is undefined.
  return orderBy(own, ({ createdAt }) => Date.parse(createdAt ?? '') || 0, 'desc')[0];
}
