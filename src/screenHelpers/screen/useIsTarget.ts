import { useEffect } from 'react';

import { isLocal } from '@/core/config/environments';
import { flag } from '@/core/config/tables/flag';
import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { UserRight } from '@/core/UserRight';
import { navigate } from '@/navigation/navigate';
import { ForgottenPwdScreens } from '@/navigation/routeNames';

/** How long the person sees the screen that they came to, in milliseconds. */
const delay = 500;

/** Whether the operator's last answer asks the person for a login of their own. */
export function isLoginAsked({ distantConfigStore, globalDataStore }: Stores): boolean {
  const { globalData } = globalDataStore;
  return distantConfigStore.isToggleActive(flag.ENABLE_QUILLON_CCC)
    ? !!globalData?.consulterEligibiliteChangementCoordonneesMailContact?.personnalisation
    : globalData?.consulterEligibiliteChangementCoordonneesContact?.identite?.cible === false;
}

/** Whether the operator asks the person to choose a login of their own, and they have not been led to the form yet. */
export function isLoginChoiceDue(stores: Stores): boolean {
  const { authStore, distantConfigStore, globalDataStore, lineSelectoreStore, uniqueIdStore } = stores;
  const { globalData, storeStatus } = globalDataStore;
  const { askedBy } = uniqueIdStore;
  if (!authStore.authToken || !authStore.idPerson || isLocal()) return false;
  if (!globalData || storeStatus !== StoreStatus.ONLINE || globalData === askedBy) return false;
  const isNewer = distantConfigStore.isToggleActive(flag.ENABLE_QUILLON_CCC);
  // Once is enough for somebody who would rather go on.
  if (!isNewer && (askedBy || lineSelectoreStore.clientCategory !== UserRight.HOLDER)) return false;
  return isLoginAsked(stores);
}

/**
 * Leads whoever is asked to choose a login of their own to the screen for it, as long as the calling screen is
 * there. Answers whether they are on the way. Needs an observing screen.
 */
export function useIsTarget(): boolean {
  const stores = useStores();
  const isDue = isLoginChoiceDue(stores);

  useEffect(() => {
    if (!isDue) return undefined;
    const timer = setTimeout(() => {
      navigate(ForgottenPwdScreens.UNIQUE_ID, {});
      stores.uniqueIdStore.setAskedBy(stores.globalDataStore.globalData);
    }, delay);
    return () => clearTimeout(timer);
  }, [isDue, stores]);

  return isDue;
}
