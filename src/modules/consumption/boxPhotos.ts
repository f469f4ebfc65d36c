/*
 * Finds a picture for the box of each contract. A contract first becomes an entry with a code,
 * then the code leads to a packaged picture or to a question to the server. The result is a new
 * list; the store's photosBox is only read, as a fallback when a question fails.
 */
import { AnswerError } from '@/core/gateway/ask';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { Maybe } from '@/core/types/Answered';
import type { Contract, Equipment } from '@/core/types/contract';
import { findIndexBox } from '@/core/utils/boxes';
import { is4GBox, isMobileDataFixe } from '@/core/utils/lineTypes';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { CONSULTER_PRODUIT } from './documents';
import { MobileType } from './enums';
import type { ConsumptionStore } from './store/ConsumptionStore';
import type { BoxPhoto } from './types';

/**
 * The keys are the codes that gencodeOf gives to mobile boxes, so these never cause a query.
 */
const packaged = new Map<string, BoxPhoto['url']>([
  [MobileType.IS_MOBILE_BOX_4G, require('@/assets/boxes/4G-Box.webp') as BoxPhoto['url']],
  [MobileType.IS_MOBILE_BOX_5G, require('@/assets/boxes/5GBox.webp') as BoxPhoto['url']],
]);

/** The product code of the box among a contract's equipment; "" without one. */
export function findGencode(equipment: Maybe<Equipment[]>): string {
  // The index must be looked up in the same list it is used on, hence after the empty items are
  // removed. An index outside the list ends as "".
  const items = returnNotNullNorUndefinedArray(equipment);
  return String(items[findIndexBox(items)]?.gencod ?? '');
}

function gencodeOf(contract: Contract): string {
  if (!isMobileDataFixe(contract)) return findGencode(contract.equipementsFixes?.items);
  // Whatever isn't a 4G box counts as 5G here.
  return is4GBox(contract) ? MobileType.IS_MOBILE_BOX_4G : MobileType.IS_MOBILE_BOX_5G;
}

/** An entry, still without its picture, for each contract that has a box. */
export const findGencodes = (contracts: Maybe<Contract[]>): BoxPhoto[] =>
  (contracts ?? [])
    .map((contract) => ({ contractId: contract.id ?? '', gencode: gencodeOf(contract), url: '' }))
    .filter(({ contractId, gencode }) => contractId && gencode);

/** The pictures of all boxes. One that can't be had stays as it was known, and is asked for again at the next load. */
export function fetchBoxPhotos(
  { contracts, photosBox }: Pick<ConsumptionStore, 'contracts' | 'photosBox'>,
  client: GraphClient,
  kaleon: KaleonHandler,
): Promise<BoxPhoto[]> {
  async function photoOf({ contractId, gencode }: BoxPhoto): Promise<BoxPhoto['url']> {
    try {
      const { data, errors } = await client.query({ query: CONSULTER_PRODUIT, variables: { gencode } });
      const url = data?.consulterProduit?.photo?.href;
      // Errors beside a picture are ignored. Without a picture they are thrown, to reach the
      // fallback below; no picture and no errors means there is none, and gives "".
      if (!url && errors) throw new AnswerError(errors);
      return url ?? '';
    } catch (error) {
      kaleon.traceError(error, 'getImageLink');
      // Both must match: after a change of equipment, the contract's former picture would show the
      // wrong box.
      return photosBox.find((box) => box.contractId === contractId && box.gencode === gencode)?.url ?? '';
    }
  }

  // photoOf catches a failed query itself, so one failure doesn't reject the whole list. Entries
  // keep the order of the contracts.
  return Promise.all(
    findGencodes(contracts).map(async (box) => ({
      ...box,
      url: packaged.get(box.gencode) ?? (await photoOf(box)),
    })),
  );
}
