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

/** The line whose eSIM waits to be installed: the one on view, if its own does. Whoever names a line means it alone. */
export function findLineWithEsim(stores: RootStore, named?: string): string | undefined {
  const { lineSelectoreStore, myLinesStore } = stores;
  const ready = mobileLines(stores).filter(({ id }) =>
    isReadyToInstall(myLinesStore.simList.find((sim) => sim.contractId === id)),
  );
  const own = ready.find(({ id }) => id === (named ?? lineSelectoreStore.currentContract?.id));
  return (own ?? (named ? undefined : ready[0]))?.id;
}
