import { useEffect, useState } from 'react';

import { network } from '@/platform/network';
import type { NetworkState } from '@/platform/network/types';
import { useAppState } from '@/screenHelpers/session/useAppState';

/** Undefined until the system has told it. */
export function useNetworkState(): NetworkState | undefined {
  const [state, setState] = useState<NetworkState>();
  useEffect(() => network.onChange(setState), []);
  // The system tells nothing of what the customer changed in its settings meanwhile.
  useAppState((isForeground) => isForeground && void network.state().then(setState));
  return state;
}
