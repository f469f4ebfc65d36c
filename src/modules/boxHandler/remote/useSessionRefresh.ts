import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { refreshSession } from '../api/remoteSession';
import { keepSessionAlive } from './pageSession';
import { useIHM } from './useIHM';

/** Renews the remote session shortly before it expires. */
export function useRefreshHalvaneSession(): void {
  const stores = useStores();
  useEffect(() => keepSessionAlive(stores), [stores]);
}

/**
 * Renews a session that was refused; where that fails, the customer signs in to the box again, once they look at it.
 * For an observer.
 */
export function useRefreshOnDemand(): void {
  const stores = useStores();
  const { boxLoginStore: login } = stores;
  const { isDistantBoxHandlerEnabled } = useFlag('ENABLE_DISTANT_BOX_HANDLER');
  const goToFederalIdentityWebview = useIHM(login.currentPfsId);
  const needsRefresh = login.shouldRefreshSession && !!login.identityFederationToken;
  // A failed renewal is tried again by the timer, for as long as the session itself is accepted.
  const needsFederation =
    login.shouldRefreshIdentityFederation || (needsRefresh && login.hasErrorInRefreshSession);

  const isFocused = useIsFocused();
  const signInAgain = useEffectEvent(() => {
    login.resetDistantConnexion();
    void goToFederalIdentityWebview();
  });

  useEffect(() => {
    if (!isDistantBoxHandlerEnabled) return;
    if (needsFederation && isFocused) signInAgain();
    else if (needsRefresh && !needsFederation) void refreshSession(stores);
  }, [isDistantBoxHandlerEnabled, isFocused, needsFederation, needsRefresh, stores]);
}
