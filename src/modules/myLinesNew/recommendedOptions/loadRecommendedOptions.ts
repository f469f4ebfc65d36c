import { runInAction } from 'mobx';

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

/** A line whose options were refused must not read as one without any. */
const refused = 'The options of the line were not answered';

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
    if (!store.consultFixOptions) throw new Error(refused);
  } else if (kind.isMobile || kind.isXGBox) {
    const known = lineSelectoreStore.getAdditionalOfferByContract(id);
    await store.fetchAllMobileRecommendedOptions(client, id, known, fetchOffers, kaleon);
    if (!store.additionalOffers || !store.partnerInvoicesOperator) throw new Error(refused);
  }
  if (!isLasting()) return;
  const options = formattedData(getRecommendedOptionsData(kind, store));
  const bonuses = formattedData(getBonusOffersData(kind, store));
  // The store's answers are about another line when nothing was asked for this one.
  const hasLostOptions = Object.values(kind).some(Boolean) && store.hasLostOptions;
  if (hasLostOptions && options.length === 0) throw new Error(refused);
  runInAction(() => {
    store.removeEntry(id);
    store.addContractOptionsToFetchedMapping(
      id,
      slicedArray(recommandedOptionsWithAddOptions(options), optionsInRow),
      slicedArray(bonuses, bonusesInRow),
      bonuses.length,
      options.length,
    );
    store.setFailed(id, hasLostOptions);
  });
}

/** A line that fails takes no other with it; the next walk asks about it again. */
async function walkLines(request: Request, isLasting: IsLasting) {
  const { kaleon, lineSelectoreStore, recommandedOptionsStore: store } = request.stores;
  const isKnown = ({ id }: KnownContract) =>
    store.askedContractIds.has(id) && !store.failedContractIds.has(id);
  const contracts = lineSelectoreStore.contracts ?? [];
  for (const contract of contracts.filter((line) => !isKnown(line))) {
    store.beginLine(contract.id);
    await loadLine(request, contract, isLasting).catch((error: unknown) => {
      kaleon.traceError(error, 'loadRecommendedOptions');
      if (isLasting()) store.setFailed(contract.id, true);
    });
    if (!isLasting()) return;
  }
  if (contracts.every(isKnown)) store.complete();
}

/** The last walk of each store: the store answers about one line at a time, so no two may go on at once. */
const walks = new WeakMap<Stores['recommandedOptionsStore'], Promise<void>>();

/** Goes through the person's lines, and keeps what the cockpit shows of the options of each. Never rejects. */
export function loadRecommendedOptions(request: Request): Promise<void> {
  const { lineSelectoreStore, recommandedOptionsStore: store, signOuts } = request.stores;
  const isLasting = signOuts.watch();
  // Before the lines are there, the walk would be over at once, for good.
  const isDue = () =>
    isLasting() && store.storeStatus !== StoreStatus.ONLINE && !!lineSelectoreStore.contracts?.length;
  const walk = Promise.resolve(walks.get(store)).then(() =>
    isDue() ? walkLines(request, isLasting) : undefined,
  );
  walks.set(store, walk);
  return walk;
}
