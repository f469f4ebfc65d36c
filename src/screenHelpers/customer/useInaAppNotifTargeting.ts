import { useEffect } from 'react';

import { isLocal } from '@/core/config/environments';
import { useStores } from '@/core/stores';
import { push } from '@/platform/push';

/** Tells the campaigns that the home screen is on view, so that their messages can appear there. */
export function useInaAppNotifTargeting(): void {
  const { splashHidden } = useStores().appFlowStore;
  useEffect(() => {
    if (splashHidden && !isLocal()) push.trackScreen('HomeScreen');
  }, [splashHidden]);
}
