import { useEffect } from 'react';

import { onRecovery } from '@/core/session/recoveries';
import { useStores } from '@/core/stores';
import { isMobileOnly } from '@/core/utils/lineTypes';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { appState } from '@/platform/appState';
import { network } from '@/platform/network';
import type { NetworkState } from '@/platform/network/types';

import { isRenewalOwed, useSessionReload } from './useSessionReload';

/**
 * Follows the network for as long as somebody is signed in. When it is back, or the application is, it makes up for
 * a renewal or a load that failed. `lookForBox` is told of every network, unless the customer has only mobile lines.
 */
export function useConnectionState(lookForBox?: (network: NetworkState) => void): void {
  const stores = useStores();
  const reload = useEffectEvent(useSessionReload());
  const tellBox = useEffectEvent((state: NetworkState) => {
    if (lookForBox && !isMobileOnly(stores.lineSelectoreStore.contracts)) lookForBox(state);
  });

  useEffect(() => {
    let isOver = false;
    const follow = (state: NetworkState) => {
      if (isOver) return;
      stores.configStore.setConnexionState(state);
      tellBox(state);
      if (state.isInternetReachable && isRenewalOwed(stores)) void reload();
    };
    const ends = [
      network.onChange(follow),
      onRecovery(() => void ((stores.globalDataStore.hasFailures || isRenewalOwed(stores)) && reload())),
      // The system tells nothing of what changed while the application was away.
      appState.onChange((state) => void (state === 'active' && network.state().then(follow))),
    ];
    return () => {
      isOver = true;
      for (const end of ends) end();
    };
  }, [stores]);
}
