import isEqual from 'lodash/isEqual';
import { useEffect, useState } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { wentThrough } from '@/core/gateway/wentThrough';
import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { screenReader } from '@/platform/screenReader';
import { sortByIds } from '@/screenHelpers/lineSelector/sortLines';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import { renameLineServices } from './renameLineServices';
import { t } from './wording.fr';

const texts = 'modules.customizeMyLines.renameAllLines.orderLines';

const idsOf = (lines: KnownContract[]) => lines.map(({ id }) => id);

/** The lines in the saved order. Without one, those with family benefits come first. */
function useSavedArrangement(): KnownContract[] {
  const { homeStore, lineSelectoreStore } = useStores();
  const { linesOrder, shownLines: lines } = lineSelectoreStore;
  if (linesOrder.length > 0) return lines;
  const solvantaLines = lines.filter(({ id }) => homeStore.isSolvanta(id));
  return sortByIds(lines, idsOf(solvantaLines));
}

/** The state and the actions of the list of all lines, for an observing screen. */
export function useRenameAllLines() {
  const { lineSelectoreStore } = useStores();
  const client = useProvidedGraphClient();
  const isThere = useIsThere();
  const { order } = lineSelectoreStore;
  const { saving } = order;
  const combinedDataToCompare = useSavedArrangement();
  /** The ids as the holder has arranged them; absent outside the ordering mode. */
  const [arrangement, setArrangement] = useState<string[]>();
  const combinedData = sortByIds(combinedDataToCompare, arrangement ?? []);
  const reset = () => setArrangement(undefined);
  useEffect(() => saving.dismiss(), [saving]);

  function startOrdering(): void {
    saving.dismiss();
    setArrangement([]);
  }

  async function saveOrder(): Promise<void> {
    const ids = idsOf(combinedData);
    const request = async () => !!(await lineSelectoreStore.manageLinesOrder(client, ids, isThere));
    const result = await saving.send(request, {
      about: ids,
      changes: [order.chosen],
      read: () => lineSelectoreStore.initLinesOrder(client),
      isThere,
      news: ({ outcome }) => ({ title: t(`${texts}.news.${outcome}`) }),
    });
    if (!saving.isBusy) reset();
    const isSaved = await wentThrough(saving, result, () => isEqual(lineSelectoreStore.linesOrder, ids));
    if (isSaved && isThere()) screenReader.say(t(`${texts}.news.accepted`));
  }

  return {
    ...renameLineServices().getContractName(combinedData.length < 2),
    combinedData,
    changeOrder: !!arrangement,
    isRearranged: !isEqual(idsOf(combinedData), idsOf(combinedDataToCompare)),
    saving,
    /** Without a response, the order that is read again tells. */
    ending: {
      hasFailed: saving.hasFailed && !isEqual(lineSelectoreStore.linesOrder, saving.about),
      isUnanswered: saving.isUnclear,
    },
    setCombinedData: (lines: KnownContract[]) => setArrangement(idsOf(lines)),
    startOrdering,
    saveOrder,
    reset,
  };
}
