import { useEffect, useRef, useState } from 'react';

import { appState } from '@/platform/appState';
import type { ApplicationState } from '@/platform/appState/types';

import { useFocusEffect } from '../screen/useFocusEffect';

const isForeground = (state: ApplicationState) => state === 'active';

/**
 * `const [isForeground, state] = useAppState()`. `onChange` is called at each change, always the one of the
 * first call; with `onlyWhileFocused`, only while the screen has the focus.
 */
export function useAppState(
  onChange?: (isForeground: boolean) => void,
  onlyWhileFocused = false,
): [isForeground: boolean, appState: ApplicationState] {
  const [state, setState] = useState(appState.current);
  const [tell] = useState(() => onChange);
  const unfollow = useRef<() => void>(undefined);

  const follow = (isFollowing: boolean) => {
    unfollow.current?.();
    unfollow.current = isFollowing
      ? appState.onChange((next) => {
          tell?.(isForeground(next));
          setState(next);
        })
      : undefined;
  };

  useFocusEffect((isFocused) => {
    if (onlyWhileFocused) follow(isFocused);
  }, []);

  useEffect(() => {
    if (!onlyWhileFocused) follow(true);
    return () => follow(false);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- for as long as the screen is there
  }, []);

  return [isForeground(state), state];
}
