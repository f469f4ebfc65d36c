import type { GraphClient } from '@/core/gateway/GraphClient';

import { CREER_COMMANDE } from '../documents/creerCommande';
import { MCCMNC, RECHARGES_DATA_ACHETABLES } from '../documents/recharges';
import type { MyLinesStore } from '../store/MyLinesStore';
import type { ContractRecharges } from '../types';

interface RechargeQuestion {
  contractId: string;
  xBench: string;
  /** Whether what holds for the whole line is of interest. */
  keepBoostData: boolean;
}

/** What can be bought for a mobile line; nothing when the gateway doesn't say. */
export async function askRecharges(
  client: GraphClient,
  { contractId, xBench, keepBoostData }: RechargeQuestion,
): Promise<ContractRecharges | undefined> {
  const variables = { MCCMNC, idContrat: contractId, xBench };
  const { data } = await client.query({ query: RECHARGES_DATA_ACHETABLES, variables });
  const answer = data?.consulterRechargesDataAchetables;
  if (!answer?.rechargesAchetables) return undefined;
  return {
    contractId,
    rechargeData: answer.rechargesAchetables,
    ...(keepBoostData && { boostData: answer.boostData }),
  };
}

export async function fetchBoostData(
  store: MyLinesStore,
  client: GraphClient,
  question: RechargeQuestion,
): Promise<void> {
  const recharges = await askRecharges(client, question);
  if (recharges) store.setRecharges(recharges);
}

/** Orders a line's own boost, if it has one. Resolves to whether the gateway took the order, without any error. */
export async function sendOrder(
  store: MyLinesStore,
  client: GraphClient,
  contractId: string,
  xBench: string,
): Promise<boolean> {
  const gencode = store.gencodeOf(contractId);
  if (!gencode) return false;
  const variables = { contractId, gencode, xBench };
  const { data, errors } = await client.query({ query: CREER_COMMANDE, variables });
  return !errors && data?.creerCommande_PostCreateOneClick != null;
}
