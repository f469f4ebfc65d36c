import { useEffect } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { onPagesLeft } from '@/core/webview/changingPages';

/** Reads again what a screen holds by itself, after pages of the operator on which that may have been changed. */
export function usePagesLeft(read: () => unknown): void {
  const readAgain = useEffectEvent(() => void read());
  useEffect(() => onPagesLeft('anything', readAgain), []);
}
