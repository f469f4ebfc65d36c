import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { backButton } from '@/platform/backButton';

/**
 * While the screen is on view, Android's back key does this instead of leaving it. Null lets it leave. A component's
 * own way goes before that of the `Screen` in it.
 */
export function useBackKey(onPress: (() => unknown) | null): void {
  const navigation = use(NavigationContext);
  const handle = useEffectEvent(() => {
    if (!onPress || navigation?.isFocused() === false) return false;
    onPress();
    return true;
  });
  useEffect(() => backButton.onPress(() => handle()), []);
}

/** While the screen is on view, Android's back key does nothing. */
export const useIgnoredBackKey = (): void => useBackKey(() => undefined);
