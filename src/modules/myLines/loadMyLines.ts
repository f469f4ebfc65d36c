import { runInAction } from 'mobx';

import { getXBenchValue } from '@/core/config/environments';
import { flag } from '@/core/flags/flags';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
import { watchFailures } from '@/core/gateway/watchFailures';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';
import type { KnownContract } from '@/core/utils/contracts';
import { isMobile } from '@/core/utils/lineTypes';
import { isNotNullNorUndefined } from '@/core/utils/values';

import { contractsOf } from './contractList';
import * as documents from './documents/lines';
import type { MyLinesAnswer } from './documents/lines';
import { isDataUsable } from './helpers/isDataUsable';
import { askRecharges } from './questions/boosts';
import { unknownEligibility } from './questions/rights';
import type { SimRecord } from './types';

/** The lines of the person, or those that they use when they signed no contract. */
async function askLines(request: LoadRequest): Promise<Maybe<MyLinesAnswer>> {
  const { client, idPerson: id, stores } = request;
  const { data, errors } = await takeOrAsk(request, documents.MY_LINES, { id });
  if (errors) stores.kaleon.traceError(errors, 'loadMyLines');
  const person = data?.consulterPersonne;
  if (errors || !person || person.contratsSignes || person.contratsUtilises) return data;
  const variables = { id, isFetchUsedContracts: true };
  const { data: used } = await client.query({ query: documents.MY_LINES, variables });
  const contratsUtilises = used?.consulterPersonne?.contratsUtilises;
  return { ...data, consulterPersonne: { ...person, contratsUtilises } };
}

async function askSim(
  client: GraphClient,
  kaleon: KaleonHandler,
  contract: KnownContract,
): Promise<SimRecord | undefined> {
  const iccid = contract.equipementsMobiles?.cartesSim?.[0]?.iccid;
  if (!iccid) return undefined;
  const trace = (error: unknown) => kaleon.traceError(error, '--> fetchEsimInfos: useLazyInit Query Error');
  try {
    const { data, errors } = await client.query({ query: documents.CONSULTER_SIM, variables: { iccid } });
    if (errors) trace(errors);
    if (!data) return undefined;
    const { profilESim, support } = data.consulterSim ?? {};
    return { ...profilESim, contractId: contract.id, iccid, support };
  } catch (error) {
    trace(error);
    return undefined;
  }
}

/** Asks about contracts one subject at a time, and remembers those whose request failed. */
class ContractRequests {
  readonly failedIds = new Set<string>();

  constructor(private readonly request: LoadRequest) {}

  /** What the gateway answers about each, by the contract's id. Where a request fails, what was `known` stays. */
  async askAbout<Answer>(
    contracts: KnownContract[],
    ask: (client: GraphClient, contract: KnownContract) => Promise<Answer | undefined>,
    known: (id: string) => Answer | undefined,
  ): Promise<Map<string, Answer | undefined>> {
    const rows = contracts.map(async (contract) => {
      let hasFailed = false;
      const client = watchFailures(this.request.client, () => (hasFailed = true));
      const answer = await ask(client, contract).catch((error: unknown) => {
        this.request.stores.kaleon.traceError(error, 'loadMyLines');
        return undefined;
      });
      if (hasFailed) this.failedIds.add(contract.id);
      return [contract.id, hasFailed ? (answer ?? known(contract.id)) : answer] as const;
    });
    return new Map(await Promise.all(rows));
  }
}

async function askEligibility(client: GraphClient, { id: idContrat }: KnownContract) {
  const query = documents.CONSULTER_ELIGIBILITE_MAINTENANCE_OFFRES;
  return (await client.query({ query, variables: { idContrat } })).data;
}

async function askReconstructedOffer(client: GraphClient, { id: idContrat }: KnownContract) {
  const { data } = await client.query({
    query: documents.CALCULATE_RECONSTRUCTED_DATA,
    variables: { idContrat },
  });
  return data?.calculerDonneesReconstituees?.offrePrincipale;
}

async function askAboutContracts(request: LoadRequest, contracts: KnownContract[]) {
  const { benchStore, distantConfigStore, kaleon, myLinesStore: store } = request.stores;
  const requests = new ContractRequests(request);
  const mobiles = contracts.filter(isMobile);

  const eligibilities = await requests.askAbout(
    contracts,
    askEligibility,
    (id) => store.packageChangeEligibility.get(id) ?? undefined,
  );
  const reconstructed = await requests.askAbout(
    mobiles,
    askReconstructedOffer,
    (id) => store.calculateReconstructedData[id],
  );
  const xBench = getXBenchValue(benchStore);
  const keepBoostData = distantConfigStore.isToggleActive(flag.ENABLE_ROBUSTNESS_BOOSTDATA);
  const recharges = await requests.askAbout(
    mobiles,
    (client, { id }) => askRecharges(client, { contractId: id, xBench, keepBoostData }),
    (id) => store.rechargesDataAchetables.find(({ contractId }) => contractId === id),
  );
  const sims = await requests.askAbout(
    contracts,
    (client, contract) => askSim(client, kaleon, contract),
    (id) => store.simList.find(({ contractId }) => contractId === id),
  );

  return {
    packageChangeEligibility: eligibilities.size ? eligibilities : new Map([['default', unknownEligibility]]),
    calculateReconstructedData: Object.fromEntries(reconstructed),
    rechargesDataAchetables: [...recharges.values()].filter(isNotNullNorUndefined),
    simList: [...sims.values()].filter(isNotNullNorUndefined),
    incompleteContractIds: requests.failedIds,
  };
}

/**
 * Loads the person's lines with what may be changed on each, what can be bought for it and its SIM card. All of
 * it reaches the store at once. A request about one contract that fails costs that answer alone.
 */
export async function loadMyLines(request: LoadRequest): Promise<boolean> {
  const { myLinesStore, signOuts } = request.stores;
  const isLasting = request.isLasting ?? signOuts.watch();
  const lines = await askLines(request).catch((error: unknown) => {
    if (isLasting()) myLinesStore.endLoad(StoreStatus.ERROR);
    throw error;
  });
  if (!isDataUsable(lines)) {
    myLinesStore.endLoad(StoreStatus.ERROR);
    return false;
  }
  // Screens go on waiting as long as there is nothing to show.
  if (myLinesStore.data) myLinesStore.setStoreStatus(StoreStatus.STALE);
  const details = await askAboutContracts(request, contractsOf(lines?.consulterPersonne));
  if (!isLasting()) return false;
  runInAction(() => {
    Object.assign(myLinesStore, details);
    myLinesStore.setFiberEligibility(lines?.consulterEligibiliteFibre);
    myLinesStore.setLinesData(lines?.consulterPersonne);
    myLinesStore.endLoad(StoreStatus.STALE);
  });
  return true;
}
