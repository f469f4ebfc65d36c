import isEqual from 'lodash/isEqual';
import { useState } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { Order } from '@/core/gateway/Order';
import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { sortByIds } from '@/screenHelpers/lineSelector/sortLines';

import { renameLineServices } from './renameLineServices';

const idsOf = (lines: KnownContract[]) => lines.map(({ id }) => id);

/** The lines in the saved order. Without one, those with family benefits come first. */
function useSavedArrangement(): KnownContract[] {
  const { homeStore, lineSelectoreStore } = useStores();
  const { lineSelectorListAll: lines, order } = lineSelectoreStore;
  if (order.chosen.value?.length) return lines;
  const solvantaLines = lines.filter(({ id }) => homeStore.discounts.isSolvanta(id));
  return sortByIds(lines, idsOf(solvantaLines));
}

/** The state and the actions of the list of all lines, for an observing screen. */
export function useRenameAllLines() {
  const { kaleon, lineSelectoreStore } = useStores();
  const client = useProvidedGraphClient();
  const [saving] = useState(() => new Order<boolean>(kaleon, 'manageLinesOrder'));
  const combinedDataToCompare = useSavedArrangement();
  /** The ids as the holder has arranged them; absent outside the ordering mode. */
  const [arrangement, setArrangement] = useState<string[]>();
  const combinedData = sortByIds(combinedDataToCompare, arrangement ?? []);
  const reset = () => setArrangement(undefined);

  function startOrdering(): void {
    saving.dismiss();
    setArrangement([]);
  }

  async function saveOrder(): Promise<void> {
    const ids = idsOf(combinedData);
    const { outcome } = await saving.send(
      async () => !!(await lineSelectoreStore.manageLinesOrder(client, ids)),
    );
    if (outcome !== 'ignored') reset();
  }

  return {
    ...renameLineServices().getContractName(combinedData.length < 2),
    combinedData,
    changeOrder: !!arrangement,
    isRearranged: !isEqual(idsOf(combinedData), idsOf(combinedDataToCompare)),
    loading: saving.isBusy,
    hasFailed: saving.hasFailed,
    setCombinedData: (lines: KnownContract[]) => setArrangement(idsOf(lines)),
    startOrdering,
    saveOrder,
    reset,
  };
}
