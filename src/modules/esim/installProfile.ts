import { when } from 'mobx';

import { graphClientFor } from '@/core/gateway/useGraphClient';
import { wentThrough } from '@/core/gateway/wentThrough';
import type { RootStore } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { withTimeLimit } from '@/core/utils/withTimeLimit';
import { esim } from '@/platform/esim';
import type { EsimRequest } from '@/platform/esim/types';

import { isOnPhone } from './rules';

/** How long the system may take, which asks the customer first, in milliseconds. */
const longestDownload = 300_000;
/** How long the customer waits for what the operator knows, in milliseconds. */
const longestCheck = 20_000;

const failures: Record<string, string> = {
  0: "Feature pas disponible sur l'OS",
  1: "L'appareil ne prend pas en charge un plan cellulaire",
  2: "Erreur lors de l'ajout du plan cellulaire",
};

/** Only the error's code is kept: the system's own message may quote the activation code. */
export function describeFailure(error: unknown): Error {
  const code = String((error as { code?: string | number } | null)?.code);
  return new Error(`${failures[code] ?? 'Erreur inconnue'} => Error Code : ${code}`);
}

/**
 * Resolves to whether a line's profile is on this phone. Whoever comes back joins the download that is under way. The
 * system fails in ways that say little, so the operator is asked after each.
 */
export async function installProfile(
  stores: RootStore,
  line: KnownContract,
  request: EsimRequest,
): Promise<boolean> {
  const { details, loadDetails, profileOrders } = stores.myLinesStore;
  const sim = details.simList.at(line.id);
  const sending = profileOrders.at(line.id);
  const isInstalled = () => isOnPhone(sim.value);
  const download = () =>
    withTimeLimit(longestDownload, () => esim.setUp(request)).catch((error: unknown) => {
      throw describeFailure(error);
    });
  // Nothing is paid twice, so a new attempt needn't wait until the SIM card could be read.
  if (sending.hasFailed) sending.reset();
  void sending.send(download, {
    changes: [sim],
    read: () => loadDetails({ stores, client: graphClientFor(stores) }, ['simList'], line),
    isBooked: isInstalled,
  });
  await when(() => !sending.isBusy);
  const { outcome = 'refused' } = sending.end ?? {};
  return withTimeLimit(longestCheck, () => wentThrough(sending, { outcome }, isInstalled)).catch(() => false);
}
