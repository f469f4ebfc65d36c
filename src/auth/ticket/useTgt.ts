import { runInAction } from 'mobx';
import { useCallback } from 'react';

import { useStores } from '@/core/stores';

/**
 * Renews the ticket that signs the customer in on pages outside the application. Nothing calls it: our pages get cookies
 * (`webviewCookies.ts`). Returns the ticket that holds from then on, the old one if there is no new one; null while
 * another call is asking already.
 */
export function useTgt(): () => Promise<string | null> {
  const stores = useStores();
  return useCallback(async () => {
    const { authStore, kaleon, signOuts } = stores;
    if (authStore.tgtIdOnTheFly) return null;
    const setAsking = (isAsking: boolean) => runInAction(() => (authStore.tgtIdOnTheFly = isAsking));
    setAsking(true);
    const isLasting = signOuts.watch();
    try {
      const { requestTicket } = await import('./requestTicket');
      const ticket = await requestTicket(stores);
      if (isLasting()) authStore.setTgtId(ticket);
    } catch (error) {
      kaleon.traceError(error, 'newTgtId');
    } finally {
      setAsking(false);
    }
    return authStore.tgtId;
  }, [stores]);
}
