import type { RootStore } from '@/core/stores';

/** The tools are open to somebody who is signed in too, whose data must not mix with another person's. */
export async function makeRoomFor({ authStore, resetUserInfo }: RootStore, idPerson = ''): Promise<void> {
  if (authStore.idPerson && authStore.idPerson !== idPerson) await resetUserInfo();
}
