import { runInAction } from 'mobx';
import { useEffect } from 'react';

import { userState } from '@/core/session/userState';
import { useStores } from '@/core/stores';
import { followNetwork } from '@/modules/boxHandler/loaders';
import { useIdentityFederationError } from '@/modules/boxHandler/routes';
import { useConnectionState } from '@/screenHelpers/session/useConnectionState';
import { useQuillonConnectionRedirect } from '@/screenHelpers/session/useQuillonConnectionRedirect';
import { useSessionReset } from '@/screenHelpers/session/useSessionReset';

import { useOnboarding } from './useOnboarding';
import { useRenewalWithoutLines } from './useRenewalWithoutLines';

/** Counts the starts until the customer was asked for a rating; from then on only the date of the next one matters. */
function useRatingCount(): void {
  const { appFlowStore, homeStore } = useStores();
  const { splashHidden } = appFlowStore;
  const { openModalDate } = homeStore;
  useEffect(() => {
    if (!splashHidden) return;
    if (openModalDate) homeStore.isDateReachedRatingModal();
    else homeStore.incrementConnectionCount();
  }, [homeStore, openModalDate, splashHidden]);
}

/** What runs for as long as the signed-in screens are there. */
export function useSignedInServices(): void {
  const stores = useStores();
  const { appFlowStore, homeStore } = stores;
  useQuillonConnectionRedirect();
  useIdentityFederationError();
  useSessionReset();
  useRenewalWithoutLines();
  useConnectionState(({ type }) => {
    followNetwork(stores, type).catch((error: unknown) => stores.kaleon.traceError(error, 'followNetwork'));
  });
  useOnboarding();
  useRatingCount();
  useEffect(() => {
    // The next start signs in by itself.
    appFlowStore.setUserState(userState.connected);
    runInAction(() => (homeStore.authenticatedNavigatorLoaded = true));
  }, [appFlowStore, homeStore]);
}
