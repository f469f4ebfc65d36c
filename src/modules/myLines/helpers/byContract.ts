import { getConfigParameter } from '@/core/config/appConfig';
import type { Answered, AnsweredList, Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { findIndexBox } from '@/core/utils/boxes';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import type { ByContract, CommercialCharacteristic, Product, RecommendedOption } from '../types';

type ContractList = Maybe<AnsweredList<Contract>>;

/** Joins the lists of each contract; one that has none stays out. */
function join<Item>(rows: (readonly [string, Maybe<Item[]>])[]): ByContract<NonNullable<Item>[]> {
  const joined: ByContract<NonNullable<Item>[]> = {};
  for (const [contractId, items] of rows) {
    if (items) joined[contractId] = [...(joined[contractId] ?? []), ...returnNotNullNorUndefinedArray(items)];
  }
  return joined;
}

interface BoxCode {
  contractId: string;
  /** The bar code of the contract's box. */
  gencod: string;
}

export const extractGencodsFromData = (contracts: ContractList): BoxCode[] =>
  returnNotNullNorUndefinedArray(contracts?.items).flatMap(({ id, equipementsFixes }) => {
    const equipment = returnNotNullNorUndefinedArray(equipementsFixes?.items);
    const gencod = equipment[findIndexBox(equipment)]?.gencod;
    return id && gencod ? [{ contractId: id, gencod }] : [];
  });

export const exposeProductsByContract = (
  rows: (BoxCode & { product?: Maybe<Product> })[],
): ByContract<Product[]> => join(rows.map(({ contractId, product }) => [contractId, product && [product]]));

/** The ids of the offers that are in a list too. */
export const matchRecommandedOptionswithOAS = (
  offers: Answered<{ idOffre: string }>[],
  ids: string[],
): string[] =>
  offers.flatMap((offer) => (offer?.idOffre && ids.includes(offer.idOffre) ? offer.idOffre : []));

/** The options that the configuration recommends and that can be added to a line, by contract. */
export function getAdditionnalOffersByContract(contracts: ContractList): ByContract<string[]> {
  const recommended = getConfigParameter('recommanded_options_mobile');
  if (!recommended) return {};
  return Object.fromEntries(
    returnNotNullNorUndefinedArray(contracts?.items).flatMap(({ id, offresAdditionnellesSouscriptibles }) => {
      const offers = offresAdditionnellesSouscriptibles?.offresAdditionnelles;
      return id && offers ? [[id, matchRecommandedOptionswithOAS(offers, recommended)]] : [];
    }),
  );
}

export const exposeRecommandedOptionsByContractId = (
  rows: { contractId: string; optionList?: Maybe<RecommendedOption[]> }[],
): ByContract<RecommendedOption[]> =>
  Object.fromEntries(rows.map(({ contractId, optionList }) => [contractId, optionList ?? []]));

/** What the offers beside a plan bring, all of them in one list. */
export const joinCharacteristics = (
  rows: { contractId: string; characteristics?: Maybe<CommercialCharacteristic[]> }[],
): ByContract<CommercialCharacteristic[]> =>
  join(rows.map(({ contractId, characteristics }) => [contractId, characteristics]));

/** Puts each contract's phones into the order in which they are recommended; those without a place come first. */
export function exposeRecommendedTerminalsByContractId<Terminal extends Answered<{ gencode: string }>>(
  catalogues: { contractId: string; products?: Maybe<Terminal[]> }[],
  recommendations: { contractId: string; gencodes: string[] }[],
): ByContract<Terminal[]> {
  const sorted = catalogues.flatMap(({ contractId, products }) => {
    if (!products) return [];
    const gencodes = recommendations.find((entry) => entry.contractId === contractId)?.gencodes;
    const placeOf = ({ gencode }: Terminal) => gencodes?.indexOf(gencode ?? '') ?? 0;
    return [[contractId, [...products].sort((a, b) => placeOf(a) - placeOf(b))] as const];
  });
  return Object.fromEntries(sorted);
}
