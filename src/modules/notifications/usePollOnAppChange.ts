import type { Stores } from '@/core/stores';
import { useAppState } from '@/screenHelpers/session/useAppState';

/** With a technician on the way, asks anew each time the person comes back to the application. */
export function usePollOnAppChange(store: Stores['notificationsStore']): void {
  useAppState((isForeground) => {
    if (isForeground && store.shouldFetchFreshNotifications()) void store.fetchFreshNotifications();
  });
}
