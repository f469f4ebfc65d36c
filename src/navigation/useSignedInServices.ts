import { runInAction } from 'mobx';
import { useEffect } from 'react';

import { userState } from '@/core/session/userState';
import { useStores } from '@/core/stores';
import { useConnectionState } from '@/screenHelpers/useConnectionState';
import { useSessionReset } from '@/screenHelpers/useSessionReset';

import { useOnboarding } from './useOnboarding';

/** What runs for as long as the signed-in screens are there. */
export function useSignedInServices(): void {
  const { appFlowStore, homeStore } = useStores();
  useSessionReset();
  useConnectionState();
  useOnboarding();
  useEffect(() => {
    // The next start signs in by itself.
    appFlowStore.setUserState(userState.connected);
    runInAction(() => (homeStore.authenticatedNavigatorLoaded = true));
  }, [appFlowStore, homeStore]);
}
