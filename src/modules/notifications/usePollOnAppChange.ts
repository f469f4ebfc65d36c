import { useEffect } from 'react';

import { untilRenewed } from '@/auth/renewal';
import { onRecovery } from '@/core/session/recoveries';
import { useStores } from '@/core/stores';
import type { RootStore, Stores } from '@/core/stores';

/** A technician's visit changes by the minute, so it is asked about however recent the notices are. */
async function poll(store: Stores['notificationsStore'], stores: RootStore): Promise<void> {
  await untilRenewed(stores);
  if (store.shouldFetchFreshNotifications()) await store.refetchNotifications();
  else await store.fetchFreshNotifications();
}

/** Asks anew when the person comes back to the application, or the network to the phone. */
export function usePollOnAppChange(store: Stores['notificationsStore']): void {
  const stores = useStores();
  useEffect(() => onRecovery(() => void poll(store, stores)), [store, stores]);
}
