import { runInAction } from 'mobx';

import { getXBenchValue } from '@/core/config/environments';
import { flag } from '@/core/flags/flags';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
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
  if (errors) {
    stores.myLinesStore.setStoreStatus(StoreStatus.ERROR);
    stores.kaleon.traceError(errors, 'loadMyLines');
  }
  const person = data?.consulterPersonne;
  if (errors || !person || person.contratsSignes || person.contratsUtilises) return data;
  const variables = { id, isFetchUsedContracts: true };
  const { data: used } = await client.query({ query: documents.MY_LINES, variables });
  const contratsUtilises = used?.consulterPersonne?.contratsUtilises;
  return { ...data, consulterPersonne: { ...person, contratsUtilises } };
}

/** What the gateway answers about each contract, by the contract's id. */
const askAbout = async <Answer>(contracts: KnownContract[], ask: (idContrat: string) => Promise<Answer>) =>
  new Map(await Promise.all(contracts.map(async ({ id }) => [id, await ask(id)] as const)));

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

async function askAboutContracts({ client, stores }: LoadRequest, contracts: KnownContract[]) {
  const { benchStore, distantConfigStore, kaleon, myLinesStore } = stores;
  const mobiles = contracts.filter(isMobile);

  const eligibilities = await askAbout(contracts, async (idContrat) => {
    const query = documents.CONSULTER_ELIGIBILITE_MAINTENANCE_OFFRES;
    return (await client.query({ query, variables: { idContrat } })).data;
  });
  const reconstructed = await askAbout(mobiles, async (idContrat) => {
    const query = documents.CALCULATE_RECONSTRUCTED_DATA;
    const { data } = await client.query({ query, variables: { idContrat } });
    return data?.calculerDonneesReconstituees?.offrePrincipale;
  });
  const xBench = getXBenchValue(benchStore);
  const keepBoostData = distantConfigStore.isToggleActive(flag.ENABLE_ROBUSTNESS_BOOSTDATA);
  const recharges = await askAbout(mobiles, (contractId) =>
    askRecharges(client, { contractId, xBench, keepBoostData }),
  );
  runInAction(() => (myLinesStore.isRechargesDataAchetables = true));
  const sims = await Promise.all(contracts.map((contract) => askSim(client, kaleon, contract)));

  return {
    packageChangeEligibility: eligibilities.size ? eligibilities : new Map([['default', unknownEligibility]]),
    calculateReconstructedData: Object.fromEntries(reconstructed),
    rechargesDataAchetables: [...recharges.values()].filter(isNotNullNorUndefined),
    simList: sims.filter(isNotNullNorUndefined),
  };
}

/**
 * Loads the person's lines with what may be changed on each, what can be bought for it and its SIM card. All of
 * it reaches the store at once: a question that fails leaves what was there before.
 */
export async function loadMyLines(request: LoadRequest): Promise<boolean> {
  const { myLinesStore, signOuts } = request.stores;
  const isLasting = signOuts.watch();
  const lines = await askLines(request);
  if (!isDataUsable(lines)) {
    myLinesStore.setStoreStatus(StoreStatus.ERROR);
    return false;
  }
  // Screens go on waiting as long as there is nothing to show.
  if (myLinesStore.data) myLinesStore.setStoreStatus(StoreStatus.STALE);
  try {
    const details = await askAboutContracts(request, contractsOf(lines?.consulterPersonne));
    if (!isLasting()) return false;
    runInAction(() => {
      Object.assign(myLinesStore, details, { isSimListLoading: false, isEligibilityLoaded: true });
      myLinesStore.setFiberEligibility(lines?.consulterEligibiliteFibre);
      myLinesStore.setLinesData(lines?.consulterPersonne);
      myLinesStore.setStoreStatus(StoreStatus.STALE);
    });
    return true;
  } catch (error) {
    if (isLasting() && !myLinesStore.data) myLinesStore.setStoreStatus(StoreStatus.ERROR);
    throw error;
  }
}
