import { useEffect } from 'react';

import type { GraphClient } from '@/core/gateway/GraphClient';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { onRenewal } from '@/core/session/recoveries';
import { useStores } from '@/core/stores';
import { useEffectEvent as useStableCallback } from '@/core/utils/useEffectEvent';

type Fetch = (client: GraphClient, idPerson: string) => Promise<unknown>;

/** Binds a fetch to whoever is signed in at the time of the call. The function that it returns stays the same. */
export function useFetch(fetch: Fetch): () => Promise<unknown> {
  const { authStore } = useStores();
  const client = useProvidedGraphClient();
  return useStableCallback(() => fetch(client, authStore.idPerson));
}

/**
 * Fetches when the screen opens, or as soon as it is wanted, and again when the session was renewed: the application may
 * have been away for days. Returns the retry.
 */
export function useVisit(fetch: Fetch, isWanted = true): () => Promise<unknown> {
  const run = useFetch(fetch);
  useEffect(() => {
    if (!isWanted) return undefined;
    void run();
    return onRenewal(() => void run());
  }, [isWanted, run]);
  return run;
}
