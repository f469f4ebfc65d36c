import { markFailed, withFailuresOf } from '@/core/gateway/failedItems';
import type { DataCounter } from '@/core/types/consumption';
import type { Contract } from '@/core/types/contract';
import { isDatePassed } from '@/core/utils/dates';

const isOver = (use: Contract['suiviConsoFixe'] | Contract['suiviConsoMobile']): boolean =>
  !!use?.dateReinitialisation && isDatePassed(use.dateReinitialisation);

const isValid = ({ dateExpiration }: DataCounter): boolean =>
  !dateExpiration || !isDatePassed(dateExpiration);

/**
 * What still holds of figures that an earlier load brought. Counters start anew with each period, so those of a past one
 * are as unknown as if they had failed. A refill that has expired is gone.
 */
export function withoutPast(line: Contract): Contract {
  const past = (['suiviConsoFixe', 'suiviConsoMobile'] as const).filter((name) => isOver(line[name]));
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
