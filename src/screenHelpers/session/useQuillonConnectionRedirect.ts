import { useEffect } from 'react';

import { flag } from '@/core/flags/flags';
import { useStores } from '@/core/stores';
import type { Stores } from '@/core/stores';
import { getRouteName, navigate, navigationRef } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';

/** Whether the customer waits for their landline to pass to another holder: they are shown nothing else meanwhile. */
export const isHolderChangePending = ({ authStore, distantConfigStore, homeStore }: Stores): boolean =>
  distantConfigStore.isToggleActive(flag.ENABLE_QUILLON) &&
  authStore.idPerson !== '' &&
  !!homeStore.getChangeOwnerLandline();

/**
 * Leads a customer whose landline is passing to another holder to the screen that is about it, and back there
 * whenever a link or a push leads elsewhere. Needs an observing screen.
 */
export function useQuillonConnectionRedirect(): void {
  const stores = useStores();
  const isPending = isHolderChangePending(stores);

  useEffect(() => {
    if (!isPending) return undefined;
    const hold = () => {
      const isHeld = [RootScreens.QUILLON_CONNECION_SCREEN, RootScreens.CRITICAL_ERROR].some(
        (name) => name === getRouteName(),
      );
      if (!isHeld && isHolderChangePending(stores)) navigate(RootScreens.QUILLON_CONNECION_SCREEN);
    };
    hold();
    return navigationRef.addListener('state', hold);
  }, [isPending, stores]);
}
