import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';

import { useFlag } from '../config/useFlag';

/**
 * Leads a customer whose landline is passing to another holder to the screen that is about it, and again each
 * time that what is known of them was renewed. Needs an observing screen.
 */
export function useQuillonConnectionRedirect(): void {
  const { authStore, homeStore } = useStores();
  const { isQuillonEnabled } = useFlag('ENABLE_QUILLON');
  const { idPerson } = authStore;
  const { dataPerson } = homeStore;

  useEffect(() => {
    if (isQuillonEnabled && idPerson && dataPerson?.changementProprietaireFixeEncours)
      navigate(RootScreens.QUILLON_CONNECION_SCREEN);
  }, [dataPerson, idPerson, isQuillonEnabled]);
}
