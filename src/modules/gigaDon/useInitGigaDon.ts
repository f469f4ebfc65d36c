import { useCallback, useEffect } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useHealing } from '@/screenHelpers/screen/useHealing';

/** For observing components: returns what loads the gifts, unless they are current or turned off. */
export function useLoadGigaDon(): () => Promise<void> {
  const { authStore, gigaDonStore } = useStores();
  const { isDonGigaEnabled } = useFlag('ENABLE_DON_GIGA');
  const client = useProvidedGraphClient();
  const { idPerson } = authStore;
  return useCallback(async () => {
    if (isDonGigaEnabled) await gigaDonStore.fetchAllGigaDonData(client, idPerson);
  }, [client, gigaDonStore, idPerson, isDonGigaEnabled]);
}

/** Loads them when the screen opens, and again after a failure, even where no notice shows it. */
export function useInitGigaDon(): () => Promise<void> {
  const load = useLoadGigaDon();
  useEffect(() => void load(), [load]);
  useHealing(useStores().gigaDonStore.hasFailed, load);
  return load;
}
