import type { Stores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';

type Lines = Pick<Stores['lineSelectoreStore'], 'contracts' | 'currentContractId' | 'deeplinkContractId'>;

/**
 * Has every screen show the line that a link asks for. A link can name anybody's: one that isn't among the
 * customer's own waits until these are read again, in case it is new.
 */
export function showLine(lines: Lines, id: Maybe<string>): void {
  if (!id) return;
  if (lines.contracts?.some((contract) => contract.id === id)) lines.currentContractId = id;
  else lines.deeplinkContractId = id;
}
