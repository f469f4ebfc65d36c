import { useIsFocused } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useCallback, useEffect, useSyncExternalStore } from 'react';
import type { DependencyList } from 'react';

import { useStores } from '@/core/stores';

type CleanUp = () => void;

/** Is followed by every screen, also by those that observe nothing. */
function useIsWebviewClosed(): boolean {
  const { webviewStore } = useStores();
  const isClosed = useCallback(() => webviewStore.isClosed, [webviewStore]);
  const subscribe = useCallback((onChange: () => void) => reaction(isClosed, onChange), [isClosed]);
  return useSyncExternalStore(subscribe, isClosed);
}

/** Whether the screen has the focus, and no web page covers it. */
export function useIsOnView(): boolean {
  const isClosed = useIsWebviewClosed();
  return useIsFocused() && isClosed;
}

/**
 * Calls `effect` with whether the screen has the focus: at first, at each change of it, and when a dependency
 * changes. The web view covers every screen: while it is open nothing is called, and when it closes, `effect`
 * is called again. What `effect` returns runs before the next call, and when the web view opens.
 */
export function useFocusEffect(
  effect: (isFocused: boolean) => CleanUp | void,
  dependencies: DependencyList,
): void {
  const isFocused = useIsFocused();
  const isClosed = useIsWebviewClosed();
  useEffect(
    () => (isClosed ? effect(isFocused) : undefined),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what the effect depends on
    [isFocused, isClosed, ...dependencies],
  );
}
