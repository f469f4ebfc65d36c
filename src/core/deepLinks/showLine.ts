import type { Stores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';

type Lines = Pick<
  Stores['lineSelectoreStore'],
  'contracts' | 'currentContractId' | 'deeplinkContractId' | 'hasFailed' | 'storeStatus'
>;

/**
 * Has every screen show the line that a link asks for. A link can name anybody's: one that isn't among the
 * customer's own waits for the lines, unless all of them are there.
 */
export function showLine(lines: Lines, id: Maybe<string>): void {
  if (!id) return;
  if (lines.contracts?.some((contract) => contract.id === id)) lines.currentContractId = id;
  else if (lines.hasFailed || lines.storeStatus !== StoreStatus.ONLINE) lines.deeplinkContractId = id;
}
