import { runInAction } from 'mobx';

import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { navigate, navigateUnchecked } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';

import { customizeLinesScreen } from './routeNames';

/** Leaves the form or its confirmation, for the list of all lines unless the opener named a route. */
export const handleNavigationFromParentScreen = (parentScreen?: string): void =>
  navigateUnchecked(parentScreen || customizeLinesScreen.RENAME_ALL_LINES);

export function useRedirectToRenameMyLine() {
  const { lineSelectoreStore, renameLinesStore } = useStores();

  function handleRedirectToRenameMyLine(lineId: string, parentScreen?: Maybe<string>): void {
    renameLinesStore.reset();
    const item = { ...lineSelectoreStore.contracts?.find(({ id }) => id === lineId) };
    navigate(customizeLinesScreen.RENAME_MY_LINE, { item, parentScreen: parentScreen ?? undefined });
  }

  return { handleRedirectToRenameMyLine };
}

/** Leads to the cockpit's section for a child's line. */
export function useRedirectToLines() {
  const { lineSelectoreStore } = useStores();

  /** With a contract, the modal that explains the child mode is skipped for it. */
  function handleRedirectToLines(contractId?: string, shouldNavigate = false): void {
    runInAction(() => {
      if (contractId) {
        lineSelectoreStore.setListConfiguredContractChildMode(contractId);
        lineSelectoreStore.openChildModeModal = false;
      }
      lineSelectoreStore.scrollToChildModeSection = true;
    });
    if (shouldNavigate) navigate(BottomTapScreens.MY_NEW_LINES_NAVIGATOR);
  }

  function cleanParamAfterScroll(): void {
    runInAction(() => (lineSelectoreStore.scrollToChildModeSection = false));
  }

  return { handleRedirectToLines, cleanParamAfterScroll };
}
