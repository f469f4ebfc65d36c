import { useGraphClient } from '@/core/gateway/useGraphClient';
import type { GraphClientFactory } from '@/core/gateway/useGraphClient';
import { useStores } from '@/core/stores';
import type { GlobalData } from '@/core/types/globalData';

import { loadLines } from './loadLines';
import type { LinesSettings } from './loadLines';

interface Settings extends LinesSettings {
  idPerson: string;
  /** Takes the place of the application's own. */
  client?: GraphClientFactory;
}

/** For screens after which the lines are different: gives what loads them again. */
export function useLazyInit({ idPerson, client, ...settings }: Settings) {
  const stores = useStores();
  const createClient = useGraphClient();
  return (id = idPerson, globalData?: GlobalData): Promise<boolean> => {
    const clientOfPerson = (client ?? createClient)(stores.authStore.authToken);
    return loadLines({ stores, idPerson: id, globalData, client: clientOfPerson }, settings);
  };
}
