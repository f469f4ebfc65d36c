import type { Fetched } from '@/core/gateway/Fetched';
import { StoreStatus } from '@/core/StoreStatus';

import { useFocusEffect } from './useFocusEffect';
import { useHealing } from './useHealing';

const due = [StoreStatus.OFFLINE, StoreStatus.STALE];

/**
 * For observing screens: calls `load` when the customer comes, when an entry is due while they look, and when what
 * failed may succeed. `subject` names what the entries are about, such as a contract's id.
 */
export function useLoadInView(
  entries: Pick<Fetched<unknown>, 'hasFailed' | 'status'>[],
  subject: string,
  load: () => unknown,
): void {
  const isDue = entries.some(({ status }) => due.includes(status));
  useFocusEffect((isFocused) => (isFocused ? void load() : undefined), [subject, isDue]);
  useHealing(
    entries.some(({ hasFailed }) => hasFailed),
    load,
  );
}
