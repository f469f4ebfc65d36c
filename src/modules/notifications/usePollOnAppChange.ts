import { useAppState } from '@/screenHelpers/session/useAppState';

import type { NotificationsStore } from './NotificationsStore';

/** With a technician on the way, asks anew each time the person comes back to the application. */
export function usePollOnAppChange(store: NotificationsStore): void {
  useAppState((isForeground) => {
    if (isForeground && store.shouldFetchFreshNotifications()) void store.fetchFreshNotifications();
  });
}
