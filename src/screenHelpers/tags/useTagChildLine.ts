import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { isMobile } from '@/core/utils/lineTypes';

import { useProfileRights } from '../customer/useProfileRights';

/** Whether a child uses a line, and whether the line's tag says so. Without an id, the current line is meant. */
export function useTagChildLine(contractId?: Maybe<string>) {
  const { lineSelectoreStore, myLinesStore } = useStores();
  const { isHolder } = useProfileRights();
  const asked = contractId ? myLinesStore.getContractFromContractId(contractId) : undefined;
  const contract = asked ?? lineSelectoreStore.currentContract;
  const isChildLine = lineSelectoreStore.hasChildLine(contract);
  return { isChildLine, showChildTag: isHolder && isChildLine && isMobile(contract) };
}
