import { markFailed, withFailuresOf } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import type { DataCounter } from '@/core/types/consumption';
import type { Contract } from '@/core/types/contract';
import { compareDates, isDatePassed } from '@/core/utils/dates';

/** What the operator still gave after its end holds as long as nothing newer comes. */
const hasPassedSince = (readAt: number, date: Maybe<string>): boolean =>
  !!date && isDatePassed(date) && compareDates(readAt, date);

/**
 * What still holds of figures that an earlier load brought, at this time. Counters start anew with each period, so those
 * of a past one are as unknown as if they had failed. A refill that has expired is gone.
 */
export function withoutPast(line: Contract, readAt: number): Contract {
  const past = (['suiviConsoFixe', 'suiviConsoMobile'] as const).filter((name) =>
    hasPassedSince(readAt, line[name]?.dateReinitialisation),
  );
  const isValid = ({ dateExpiration }: DataCounter) => !hasPassedSince(readAt, dateExpiration);
  const { suiviConsoMobile: mobile } = line;
  const counters = mobile?.compteursConsoDATA;
  if (past.length === 0 && (!counters || counters.every(isValid))) return line;
  const current = withFailuresOf(line, { ...line });
  if (mobile && counters)
    current.suiviConsoMobile = withFailuresOf(mobile, {
      ...mobile,
      compteursConsoDATA: counters.filter(isValid),
    });
  for (const name of past) {
    current[name] = null;
    markFailed(current, name);
  }
  return current;
}
