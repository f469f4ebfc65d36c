import { buildSettings } from '@/core/config/buildSettings';
import { Service } from '@/core/enums';
import type { RootStore } from '@/core/stores';

/** The tools are open to somebody who is signed in too, whose data must not mix with another person's. */
export async function makeRoomFor(stores: RootStore, idPerson = ''): Promise<void> {
  const { authStore, biometryStore, resetUserInfo } = stores;
  if (!authStore.idPerson || authStore.idPerson === idPerson) return;
  const wasLetIn = biometryStore.isUserAllowRtkLogin;
  await resetUserInfo();
  // The first sign-in was the developer's own: the next person comes in without an offer to keep theirs.
  if (wasLetIn)
    await biometryStore.setValueBiometric(false, buildSettings.STUB_REFRESH_TOKEN, Service.REFRESH_TOKEN);
}
