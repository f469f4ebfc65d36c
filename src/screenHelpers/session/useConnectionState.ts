import { useEffect } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { isMobileOnly } from '@/core/utils/lineTypes';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { appState } from '@/platform/appState';
import { network } from '@/platform/network';
import type { NetworkState } from '@/platform/network/types';

/**
 * Follows the network for as long as somebody is signed in, and loads their data when it is back. `lookForBox` is
 * told of every network, unless the customer has only mobile lines.
 */
export function useConnectionState(lookForBox?: (network: NetworkState) => void): void {
  const stores = useStores();
  const { configStore, globalDataStore } = stores;
  const tellBox = useEffectEvent((state: NetworkState) => {
    if (lookForBox && !isMobileOnly(stores.lineSelectoreStore.contracts)) lookForBox(state);
  });
  const { getUserSecuringAuthAndData } = useAppFlow();
  const signIn = useEffectEvent(() => getUserSecuringAuthAndData({ codes: [], tryRtk: true }));

  useEffect(() => {
    let isSigningIn = false;
    let isOver = false;
    const follow = (state: NetworkState) => {
      if (isOver) return;
      configStore.setConnexionState(state);
      tellBox(state);
      const isStale = globalDataStore.storeStatus === StoreStatus.STALE;
      if (!state.isInternetReachable || !isStale || isSigningIn) return;
      isSigningIn = true;
      // The app flow tells of a failure itself.
      const end = () => void (isSigningIn = false);
      signIn().then(end, end);
    };
    const ends = [
      network.onChange(follow),
      // The system tells nothing of what changed while the application was away.
      appState.onChange((state) => void (state === 'active' && network.state().then(follow))),
    ];
    return () => {
      isOver = true;
      for (const end of ends) end();
    };
  }, [configStore, globalDataStore]);
}
