import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { isMobile } from '@/core/utils/lineTypes';

import { isReadyToInstall } from './rules';

const mobileLines = ({ lineSelectoreStore }: RootStore) =>
  (lineSelectoreStore.contracts ?? []).filter(isMobile);

/** Loads what `findLineWithEsim` looks at. */
export async function loadSimCards(stores: RootStore): Promise<void> {
  const request = { stores, client: graphClientFor(stores) };
  await Promise.all(
    mobileLines(stores).map((line) => stores.myLinesStore.loadDetails(request, ['simList'], line)),
  );
}

/**
 * The line whose eSIM waits to be installed: the one on view, if its own does. Whoever names a line means it alone. Where a
 * SIM card couldn't be read, or not yet, its eSIM may wait.
 */
export function findLineWithEsim(stores: RootStore, named?: string): string | undefined {
  const { lineSelectoreStore, myLinesStore } = stores;
  const lines = mobileLines(stores);
  const ready = lines.filter(({ id }) =>
    isReadyToInstall(myLinesStore.simList.find((sim) => sim.contractId === id)),
  );
  const unread = lines.filter(({ id }) => {
    const { hasFailed, value } = myLinesStore.details.simList.at(id);
    return hasFailed || !value;
  });
  if (named) return [...ready, ...unread].find(({ id }) => id === named)?.id;
  const possible = ready.length > 0 ? ready : unread;
  return (possible.find(({ id }) => id === lineSelectoreStore.currentContract?.id) ?? possible[0])?.id;
}
