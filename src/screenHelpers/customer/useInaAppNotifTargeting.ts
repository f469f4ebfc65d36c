import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { push } from '@/platform/push';

import { useEnv } from '../config/useEnv';

/** Tells the campaigns that the home screen is on view, so that their messages can appear there. */
export function useInaAppNotifTargeting(): void {
  const { splashHidden } = useStores().appFlowStore;
  const { currentEnvType, currentURIsType } = useEnv();
  const isLocal = currentEnvType === 'LOCAL' && currentURIsType === 'LOCAL';
  useEffect(() => {
    if (splashHidden && !isLocal) push.trackScreen('HomeScreen');
    // eslint-disable-next-line react-hooks/exhaustive-deps -- another environment is no other visit
  }, [splashHidden]);
}
