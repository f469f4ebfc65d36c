import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { getRouteName, navigate, navigationRef } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';

import { useFlag } from '../config/useFlag';

/**
 * Leads a customer whose landline is passing to another holder to the screen that is about it, and back there
 * whenever a link or a push leads elsewhere. Needs an observing screen.
 */
export function useQuillonConnectionRedirect(): void {
  const { authStore, homeStore } = useStores();
  const { isQuillonEnabled } = useFlag('ENABLE_QUILLON');
  const { idPerson } = authStore;
  const { dataPerson } = homeStore;

  useEffect(() => {
    if (!isQuillonEnabled || !idPerson || !dataPerson?.changementProprietaireFixeEncours) return undefined;
    const hold = () => {
      const isHeld = [RootScreens.QUILLON_CONNECION_SCREEN, RootScreens.CRITICAL_ERROR].some(
        (name) => name === getRouteName(),
      );
      if (!isHeld && homeStore.getChangeOwnerLandline()) navigate(RootScreens.QUILLON_CONNECION_SCREEN);
    };
    hold();
    return navigationRef.addListener('state', hold);
  }, [dataPerson, homeStore, idPerson, isQuillonEnabled]);
}
