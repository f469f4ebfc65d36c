import { useStores } from '@/core/stores';
import type { GlobalData } from '@/core/types/globalData';

import type { Loader } from './Loader';
import { useGraphClient } from './useGraphClient';
import type { GraphClientFactory } from './useGraphClient';

export interface LoaderOptions {
  idPerson: string;
  /** Takes the place of the application's own. */
  client?: GraphClientFactory;
}

/** A feature's loader as screens call it: it asks as whoever is signed in at that moment. */
export function useLoader(load: Loader, { idPerson, client }: LoaderOptions) {
  const stores = useStores();
  const createClient = useGraphClient();
  return (id = idPerson, globalData?: GlobalData): Promise<boolean> =>
    load({ stores, idPerson: id, globalData, client: (client ?? createClient)(stores.authStore.authToken) });
}
