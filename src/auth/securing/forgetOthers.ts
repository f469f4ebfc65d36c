import { Service } from '@/core/enums';
import type { RootStore } from '@/core/stores';

import type { Identity } from './readIdentity';

async function isHeldForOther({ authStore, biometryStore }: RootStore, { idPerson, login }: Identity) {
  if (authStore.idPerson) return authStore.idPerson !== idPerson;
  // A sign-out leaves a protected sign-in in the keychain, with its owner's login beside it.
  const isStored = (service: Service) => biometryStore.biometricValuesInfos[service]?.stored;
  if (!isStored(Service.LOGIN) && !isStored(Service.REFRESH_TOKEN)) return false;
  const kept = await biometryStore.getValueFromBiometry(Service.LOGIN);
  // One whose owner is unknown is nobody's to take over.
  return !kept || kept.secret !== login;
}

/**
 * Not everybody signs out before somebody else signs in: a start that failed, or a finger that was not
 * recognised, leads to the browser too. Nothing of the one may be shown to the other. Tells whether there was one.
 */
export async function forgetOthers(stores: RootStore, identity: Identity): Promise<boolean> {
  if (!(await isHeldForOther(stores, identity))) return false;
  await stores.resetUserInfo({ isForGood: true });
  return true;
}
