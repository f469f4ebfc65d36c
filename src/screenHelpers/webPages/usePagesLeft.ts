import { useEffect } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { onPagesLeft } from '@/core/webview/changingPages';

/**
 * Reads again what a screen holds by itself, after pages of the operator on which that may have been changed. It does so
 * some times more, as the operator may book a change later: nobody waits for these.
 */
export function usePagesLeft(read: (isLater: boolean) => unknown): void {
  const readAgain = useEffectEvent((_: string, isLater: boolean) => void read(isLater));
  useEffect(() => onPagesLeft('anything', readAgain), []);
}
