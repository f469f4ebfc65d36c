import { useEffect, useRef } from 'react';

import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { reloadLines } from '@/modules/myLines';

import { useEsim } from '../useEsim';

/**
 * Returns the function that runs an installation for a step. The step hears of the outcome only while it is still
 * shown.
 */
export function useInstallation() {
  const stores = useStores();
  const client = useProvidedGraphClient();
  const { goToEsimWebview, handleEsim, loading } = useEsim();
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  async function install(onOutcome: (success: boolean) => void): Promise<void> {
    const isLasting = stores.signOuts.watch();
    const { success } = await handleEsim();
    // What else changes with the line's SIM card.
    if (success && isLasting()) void reloadLines(stores, client);
    if (isShown.current) onOutcome(success);
  }

  return { goToEsimWebview, install, loading };
}
