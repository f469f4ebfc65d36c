/*
 * Loads what goes with the lines in the store: their offers, boxes, suggested options, new phones
 * and the partners' services. The questions about single contracts go through askEach, which sends
 * them together and writes what came back to the store. fetchDetails runs all the fetches one
 * after another, adds the one about a change of user, and collects the failures by detail. The
 * store's edition, noted before waiting and compared afterwards, keeps answers about replaced
 * lines from being taken for answers about the new ones.
 */
import { hasLostItems } from '@/core/gateway/failedItems';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { StoreStatus } from '@/core/StoreStatus';
import { isMobile } from '@/core/utils/lineTypes';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';

import { contractList } from '../contractList';
import * as catalogue from '../documents/catalogue';
import * as byContract from '../helpers/byContract';
import type { Detail, MyLinesStore } from '../store/MyLinesStore';
import { ask, askEach } from './ask';
import { fetchEligibilityChangeUser } from './rights';

/**
 * The questions are built from the lines, so there must be some; once the store is ONLINE, the
 * fetches that check this return without asking.
 */
const isDue = ({ data, storeStatus }: MyLinesStore) => data != null && storeStatus !== StoreStatus.ONLINE;

/** What the offers beside the plans bring. */
export async function fetchOffer(store: MyLinesStore, client: GraphClient): Promise<void> {
  if (!isDue(store)) return;
  // One entry for each pair of contract and offer: a contract with two offers leads to two
  // questions, and an offer held on two contracts is asked about for both.
  const offers = store.contracts.flatMap(({ id, offresAdditionnelles }) =>
    returnNotNullNorUndefinedArray(offresAdditionnelles?.offresAdditionnelles).flatMap(({ idOffre }) =>
      idOffre ? { contractId: id, idOffre } : [],
    ),
  );
  await askEach(
    store,
    offers,
    async ({ contractId, idOffre }) => {
      const { consulterOffre } = await ask(client, catalogue.CONSULTER_OFFRE, { idOffre });
      return { contractId, characteristics: consulterOffre?.caracteristiquesCommerciales };
    },
    {
      arrange: byContract.joinCharacteristics,
      known: store.offers,
      write: (next) => (store.offers = next),
    },
  );
}

/** The boxes. */
export async function fetchProducts(store: MyLinesStore, client: GraphClient): Promise<void> {
  if (!isDue(store)) return;
  await askEach(
    store,
    byContract.extractGencodsFromData(contractList(store.data)),
    async ({ contractId, gencod }) => {
      const { consulterProduit } = await ask(client, catalogue.CONSULTER_PRODUIT, { gencod });
      return { contractId, gencod, product: consulterProduit };
    },
    { arrange: byContract.exposeProductsByContract, known: store._rawProducts, write: store.setEquipments },
  );
}

/** The catalogue of partners' services. */
export async function fetchSubscribedProducts(store: MyLinesStore, client: GraphClient): Promise<void> {
  // Lines need not be there, unlike for the other fetches, because this query takes no variables.
  if (store.storeStatus === StoreStatus.ONLINE) return;
  const { edition } = store;
  const { catalogue_consulterProduit } = await ask(client, catalogue.CATALOGUE_CONSULTER_PRODUIT);
  // askEach isn't used here, so the edition has to be compared by hand.
  if (catalogue_consulterProduit && edition === store.edition) {
    store.setPartnerServices(catalogue_consulterProduit);
  }
}

export async function fetchRecommendedOptions(store: MyLinesStore, client: GraphClient): Promise<void> {
  if (!isDue(store)) return;
  // Shared by the questions that run together, and read only once they have all settled.
  let isPartial = false;
  await askEach(
    store,
    Object.entries(byContract.getAdditionnalOffersByContract(contractList(store.data))),
    async ([contractId, ids]) => {
      // A contract with nothing to ask about still gets its entry, with an empty list and without
      // a request.
      if (ids.length === 0) return { contractId, optionList: [] };
      const variables = { listGencod: ids.join(',') };
      const { catalogue_consulterProduit } = await ask(client, catalogue.CONSULTER_OPTIONS, variables);
      isPartial ||= hasLostItems(catalogue_consulterProduit);
      return { contractId, optionList: catalogue_consulterProduit?.produits };
    },
    {
      arrange: byContract.exposeRecommandedOptionsByContractId,
      known: store._rawRecommandedOptions,
      write: store.setRecommandedOptions,
    },
  );
  // Thrown after askEach has written, so the suggestions that did arrive are kept while
  // fetchDetails still learns that some are missing. If a question failed outright, askEach has
  // thrown already and this isn't reached.
  if (isPartial) throw new Error('Some of the suggested options are missing');
}

/** New phones for the lines whose own can be renewed. */
export async function fetchRecommendedTerminals(
  store: MyLinesStore,
  client: GraphClient,
  xBench: string,
  idPerson: string,
): Promise<void> {
  if (!isDue(store)) return;
  const renewable = store.contracts.filter(
    (contract) => isMobile(contract) && contract.eligibilitesRenouvellement?.eligible,
  );
  await askEach(
    store,
    renewable,
    async ({ id, abonnement }) => {
      // The two questions depend on each other: the first names the phones by their gencodes, and
      // the second fetches those products for this contract, plan and person.
      const { recommanderTerminaux } = await ask(client, catalogue.RECOMMANDER_TERMINAUX, { idContrat: id });
      const gencodes = recommanderTerminaux?.gencodes ?? [];
      // With no phone recommended, the second question is skipped, but the contract is still
      // reported.
      if (gencodes.length === 0) return { contractId: id, gencodes };
      const { CATALOGUE_consulterCatalogueContextualiseAvecPanier: offered } = await ask(
        client,
        catalogue.CONSULTER_CATALOGUE_PRODUIT_CONTEXTUALISE,
        {
          contractId: id,
          gencodes: gencodes.join(','),
          idOffre: abonnement?.idOffre ?? '',
          idPerson,
          xBench,
        },
      );
      return { contractId: id, gencodes, products: offered?.produits };
    },
    {
      // Each answer carries both the gencodes and the products, so the same list fills both
      // parameters.
      arrange: (answers) => byContract.exposeRecommendedTerminalsByContractId(answers, answers),
      known: store._rawRecommendedTerminals,
      write: store.setRecommendedTerminals,
    },
  );
}

/** Asks for everything that belongs to the lines. Throws the first failure once every question was asked. */
export async function fetchDetails(
  store: MyLinesStore,
  client: GraphClient,
  kaleon: KaleonHandler,
  xBench: string,
  idPerson: string,
): Promise<void> {
  const { edition } = store;
  // Wrapped in functions, so that nothing is sent before the loop reaches a step. The current
  // contract's id is also read only then.
  const steps: [Detail, () => Promise<unknown>][] = [
    ['offers', () => fetchOffer(store, client)],
    ['products', () => fetchProducts(store, client)],
    ['suggestions', () => fetchRecommendedOptions(store, client)],
    ['terminals', () => fetchRecommendedTerminals(store, client, xBench, idPerson)],
    ['partnerServices', () => fetchSubscribedProducts(store, client)],
    ['userChange', () => fetchEligibilityChangeUser(store, client, store.currentContractId ?? '', kaleon)],
  ];
  const failures = new Map<Detail, unknown>();
  for (const [detail, step] of steps) {
    // A rejection is noted instead of thrown, so the later steps still run. If 'offers' and
    // 'terminals' both fail, both names are recorded and the error of 'offers' is thrown, since a
    // Map keeps the order of insertion.
    await step().catch((error: unknown) => failures.set(detail, error));
    // Whoever replaced the lines has them asked about anew.
    if (edition !== store.edition) return;
  }
  // Has to come before the throw, or the store would not learn which details failed.
  store.setFailedDetails([...failures.keys()]);
  if (failures.size > 0) throw [...failures.values()][0];
  // Reached only if no step rejected and the lines are still those of the start.
  store.completeDetails(edition);
}
