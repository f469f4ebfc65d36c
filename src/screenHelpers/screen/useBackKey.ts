import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { backButton } from '@/platform/backButton';

/** While the screen is on view, Android's back key does this instead of leaving it. Null lets it leave. */
export function useBackKey(onPress: (() => unknown) | null): void {
  const navigation = useNavigation();
  const handle = useEffectEvent(() => {
    if (!onPress || !navigation.isFocused()) return false;
    onPress();
    return true;
  });
  useEffect(() => backButton.onPress(() => handle()), []);
}

/** While the screen is on view, Android's back key does nothing. */
export const useIgnoredBackKey = (): void => useBackKey(() => undefined);
