import { useCallback } from 'react';

import { useStores } from '@/core/stores';

import { getBiometryWording } from './getBiometryWording';
import type { BiometryWordingCallbacks } from './getBiometryWording';

/** `await askWording({ onSuccess, onFailed })`: how to name the biometry that this phone offers. */
export function useBiometryWording() {
  const { biometryStore } = useStores();
  return useCallback(
    async (callbacks: BiometryWordingCallbacks): Promise<void> => {
      const { biometryType, biometryStatePerm } = await biometryStore.biometryAvailableType();
      getBiometryWording(biometryType, biometryStatePerm, callbacks);
    },
    [biometryStore],
  );
}
