import { useCallback } from 'react';

import { Role, subscribe } from '@/auth/subscribe';
import { setupAirship } from '@/core/services/sdk/setupAirship';
import { useStores } from '@/core/stores';

/** Has the operator push the signed-in person's messages to this phone, unless it does so already. */
export function usePushSubscribe(): () => Promise<void> {
  const stores = useStores();
  return useCallback(async () => {
    const { authStore, deepLinkStore, kaleon } = stores;
    const token = await setupAirship(deepLinkStore, kaleon);
    if (!token || token === deepLinkStore.oldToken || !authStore.idPerson) return;
    void subscribe({ role: Role.SUBSCRIBE, token, rootStore: stores });
  }, [stores]);
}
