import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import { useStores } from '@/core/stores';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { isReadyToInstall } from './rules';
import { useEsimNavigation } from './useEsimNavigation';

/** Whether the customer is invited to install the current line's eSIM, and where the invitation leads. */
export function useEsimEligibity() {
  const { currentContract, currentSimListItem } = useStores().myLinesStore;
  const { isEsimV2Enabled } = useFlag('ENABLE_ESIM_V2');
  const isEligibleToEsimCard = (typeLine: LineKind): boolean =>
    isEsimV2Enabled && typeLine === TypeLine.MOBILE && isReadyToInstall(currentSimListItem);
  return {
    currentContract,
    isEligibleToEsimCard,
    shouldDisplayCard: isEligibleToEsimCard(currentContract.typeLine),
    // A phone tells its system's version at once: there is no moment at which that is awaited.
    isEsimEligibilityLoading: false,
    handleEsimNavigation: useEsimNavigation(),
  };
}
