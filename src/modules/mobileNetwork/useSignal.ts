import { useEffect, useState } from 'react';

import { isAndroid } from '@/core/utils/device';
import { networkQuality } from '@/platform/networkQuality';

import { rateSignal } from './rules';
import type { SignalQuality } from './rules';
import { useNetworkState } from './useNetworkState';

/**
 * The strength of the signal in dBm, which only Android tells. It is read each time that `enabled` turns true: until the
 * first answer it is undefined, and 0 after a failure, unless an earlier figure is known.
 */
export function useServedSignal(enabled: boolean): number | undefined {
  const [signal, setSignal] = useState<number>();
  useEffect(() => {
    if (!enabled || !isAndroid) return;
    networkQuality.getSignalServed().then(setSignal, () => setSignal((known) => known ?? 0));
  }, [enabled]);
  return signal;
}

/** How good a signal is on the network that the phone is on. Undefined when it can't be rated. */
export const useSignalQuality = (dbm: number): SignalQuality | undefined =>
  rateSignal(dbm, useNetworkState()?.cellularGeneration);
