import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';

import { initOAuth } from '../api/buttonGrant';
import { boxHandlerScreenList as screens } from '../boxHandlerScreenList';

/** Chooses the way into the box: its button where that is offered, else its password, else the creation of one. */
export function useAdminNav() {
  const stores = useStores();
  const navigation = useNavigation();
  const [isBusy, setBusy] = useState(false);

  async function goToAdministration() {
    const { boxLoginStore, dataStore, distantConfigStore } = stores;
    setBusy(true);
    const grant = distantConfigStore.isToggleActive('enable-oauth') ? await initOAuth(stores) : undefined;
    setBusy(false);
    if (grant?.temporaryCode) boxLoginStore.setTemporaryCode(grant.temporaryCode);
    // The pairing that the box waits for may be another phone's, whose code this one doesn't hold.
    const isOauth = !!grant?.success && !!boxLoginStore.temporaryCode;
    boxLoginStore.update({ isOauth });
    if (!navigation.isFocused()) return;
    if (isOauth) navigate(screens.OAUTH);
    else navigate(dataStore.hasAdminPassword ? screens.LOGIN : screens.GATE);
  }

  return { goToAdministration, isBusy };
}
