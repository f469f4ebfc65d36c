import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { isMobile } from '@/core/utils/lineTypes';
import { waitAtMost } from '@/core/utils/waitAtMost';

import { isReadyToInstall } from './rules';

/** A link that leads to the installation waits no longer for the SIM cards, in milliseconds. */
const longestWait = 3000;

/** The line whose eSIM waits to be installed: the one on view, if its own does. */
export async function findLineWithEsim(stores: RootStore): Promise<string | undefined> {
  const { lineSelectoreStore, myLinesStore } = stores;
  const { contracts = [], currentContract } = lineSelectoreStore;
  const lines = contracts.filter(isMobile);
  const request = { stores, client: graphClientFor(stores) };
  const loads = lines.map((line) => myLinesStore.loadDetails(request, ['simList'], line));
  await waitAtMost(longestWait, Promise.all(loads));
  const ready = lines.filter(({ id }) =>
    isReadyToInstall(myLinesStore.simList.find((sim) => sim.contractId === id)),
  );
  return (ready.find(({ id }) => id === currentContract?.id) ?? ready[0])?.id;
}
