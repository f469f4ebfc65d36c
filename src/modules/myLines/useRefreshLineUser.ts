import { useState } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';

/** Reads again who uses the current line, after a page where that can be changed. Never rejects. */
export function useRefreshLineUser() {
  const { kaleon, myLinesStore } = useStores();
  const client = useProvidedGraphClient();
  const [hasFailed, setFailed] = useState(false);

  async function refreshLineUser(): Promise<void> {
    try {
      const idPA = myLinesStore.lineIdPA;
      if (!idPA) return;
      const { askLineUser } = await import('./requests/requests');
      myLinesStore.setLineUser(idPA, await askLineUser(client, idPA));
      setFailed(false);
    } catch (error) {
      kaleon.traceError(error, 'refreshLineUser');
      setFailed(true);
    }
  }

  return { refreshLineUser, hasFailed };
}
