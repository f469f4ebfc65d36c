import { Service } from '@/core/enums';
import type { RootStore } from '@/core/stores';

/**
 * Puts a new refresh token in the place of the keychain's copy, if there is one: the next start signs in by
 * it. That goes for somebody who has just signed out too, but not once another customer has come in.
 */
export async function keepRefreshToken(
  { authStore, biometryStore }: RootStore,
  refreshToken: string,
): Promise<void> {
  const isOfOther = authStore.refreshToken && authStore.refreshToken !== refreshToken;
  const isKept = biometryStore.biometricValuesInfos[Service.REFRESH_TOKEN]?.needToBeUpdated;
  if (isKept && !isOfOther) await biometryStore.updateService(Service.REFRESH_TOKEN, refreshToken);
}
