import { runInAction } from 'mobx';
import { useCallback } from 'react';

import { useStores } from '@/core/stores';

/**
 * Renews the ticket that signs the customer in on pages outside the application. Gives the ticket that holds
 * from then on, the old one if there is no new one; null while another call is asking already.
 */
export function useTgt(): () => Promise<string | null> {
  const stores = useStores();
  return useCallback(async () => {
    const { authStore, kaleon } = stores;
    if (authStore.tgtIdOnTheFly) return null;
    const setAsking = (isAsking: boolean) => runInAction(() => (authStore.tgtIdOnTheFly = isAsking));
    setAsking(true);
    const former = authStore.tgtId;
    try {
      const { requestTicket } = await import('./requestTicket');
      const ticket = await requestTicket(stores);
      authStore.setTgtId(ticket);
      return ticket;
    } catch (error) {
      kaleon.traceError(error, 'newTgtId');
      return former;
    } finally {
      setAsking(false);
    }
  }, [stores]);
}
