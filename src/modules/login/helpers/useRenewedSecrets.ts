import { useEffect } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { Service } from '@/core/enums';
import { useStores } from '@/core/stores';

/** Keeps what a sign-in by biometry yielded in place of what it used up. For observing screens. */
export function useRenewedSecrets(hasSignedIn: boolean): void {
  const { authStore, biometryStore } = useStores();
  const { isAuthent } = useAppFlow();
  const { isRmeStrong, isRtkStrong } = biometryStore;
  const isDue = isAuthent && hasSignedIn;

  useEffect(() => {
    if (isDue && isRmeStrong) void biometryStore.setValueBiometric(true, authStore.rme, Service.RMEID);
  }, [isDue, isRmeStrong, authStore, biometryStore]);

  useEffect(() => {
    if (isDue && isRtkStrong)
      void biometryStore.setValueBiometric(true, authStore.refreshToken, Service.REFRESH_TOKEN);
  }, [isDue, isRtkStrong, authStore, biometryStore]);
}
