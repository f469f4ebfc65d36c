import type { GraphClient } from '@/core/gateway/GraphClient';
import type { IsLasting } from '@/core/session/SignOuts';
import type { RootStore, Stores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { KnownContract } from '@/core/utils/contracts';
import { isKubo, isMobile, isXGBox } from '@/core/utils/lineTypes';
import type { FetchAdditionalOffers } from '@/screenHelpers/lineSelector/fetchAdditionalOffers';

import {
  formattedData,
  getBonusOffersData,
  getRecommendedOptionsData,
  recommandedOptionsWithAddOptions,
  slicedArray,
} from './recommandedOptionsServices';

const optionsInRow = 4;
const bonusesInRow = 3;

interface Request {
  stores: RootStore;
  client: GraphClient;
  fetchOffers: FetchAdditionalOffers;
}

async function loadLine(
  { stores, client, fetchOffers }: Request,
  contract: KnownContract,
  isLasting: IsLasting,
) {
  const { kaleon, lineSelectoreStore, recommandedOptionsStore: store } = stores;
  const { id } = contract;
  const kind = {
    isBox: isKubo(contract),
    isMobile: isMobile(contract),
    isXGBox: isXGBox(contract.abonnement),
  };
  if (kind.isBox) {
    await store.fetchAllFixRecommendedOptions(client, id, kaleon);
  } else if (kind.isMobile || kind.isXGBox) {
    const known = lineSelectoreStore.getAdditionalOfferByContract(id);
    await store.fetchAllMobileRecommendedOptions(client, id, known, fetchOffers, kaleon);
  }
  if (!isLasting()) return;
  const options = formattedData(getRecommendedOptionsData(kind, store));
  const bonuses = formattedData(getBonusOffersData(kind, store));
  store.addContractOptionsToFetchedMapping(
    id,
    slicedArray(recommandedOptionsWithAddOptions(options), optionsInRow),
    slicedArray(bonuses, bonusesInRow),
    bonuses.length,
    options.length,
  );
}

async function walkLines(request: Request, isLasting: IsLasting) {
  const { lineSelectoreStore, recommandedOptionsStore: store } = request.stores;
  for (const contract of lineSelectoreStore.contracts ?? []) {
    const isKnown = store.contractAdvantagesFetchedMapping.some(
      ({ contractId }) => contractId === contract.id,
    );
    if (!isKnown) await loadLine(request, contract, isLasting);
    if (!isLasting()) return;
  }
  store.setStoreStatus(StoreStatus.ONLINE);
}

interface Walk {
  /** Whether it still goes on, for the person who is signed in. */
  isCurrent: () => boolean;
  end: Promise<void>;
}

/** The last walk of each store: the store answers about one line at a time, so no two may go on at once. */
const walks = new WeakMap<Stores['recommandedOptionsStore'], Walk>();

/** Goes through the person's lines once, and keeps what the cockpit shows of the options of each. */
export function loadRecommendedOptions(request: Request): void {
  const { kaleon, lineSelectoreStore, recommandedOptionsStore: store, signOuts } = request.stores;
  const last = walks.get(store);
  if (store.storeStatus === StoreStatus.ONLINE || last?.isCurrent()) return;
  // Before the lines are there, the walk would be over at once, for good.
  if (!lineSelectoreStore.contracts?.length) return;

  const isLasting = signOuts.watch();
  let isOver = false;
  const end = Promise.resolve(last?.end)
    .then(() => (isLasting() ? walkLines(request, isLasting) : undefined))
    .catch((error: unknown) => kaleon.traceError(error, 'loadRecommendedOptions'))
    .finally(() => (isOver = true));
  walks.set(store, { isCurrent: () => !isOver && isLasting(), end });
}
