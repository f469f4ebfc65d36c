import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import { onRecovery, onRenewal } from '@/core/session/recoveries';
import { useEffectEvent } from '@/core/utils/useEffectEvent';

/**
 * While `hasFailed`, calls `retry` when the network or the foreground returns, after a renewal of the session, and
 * when the customer comes back to the screen. A covered screen waits for that visit. For reads only, never for an
 * order. `LoadSwitch` and `ErrorNotification` call it themselves.
 */
export function useHealing(hasFailed: boolean, retry: () => unknown): void {
  const navigation = useContext(NavigationContext);
  const heal = useEffectEvent(() => void retry());

  useEffect(() => {
    if (!hasFailed) return undefined;
    const healInView = () => {
      if (navigation?.isFocused() ?? true) heal();
    };
    const ends = [navigation?.addListener('focus', heal), onRecovery(healInView), onRenewal(healInView)];
    return () => ends.forEach((end) => end?.());
  }, [hasFailed, navigation]);
}
