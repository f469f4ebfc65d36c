import { useEffect, useState } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { goBack } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useConnectionErrorMapper } from '@/screenHelpers/connectionErrors/useConnectionErrorMapper';

import { useLockTimer } from './useLockTimer';

/**
 * What an error screen says of a failed sign-in, and the seconds until the sign-in is open again. A retry
 * that fails too replaces what it says. For observing screens.
 */
export function useErrorAndTimerHandling() {
  const { loginStore } = useStores();
  const { isError, subcode } = useAppFlow().requestInfo;
  const describe = useConnectionErrorMapper();
  const { errorCode = '' } = useRouteParams<'Error' | 'CriticalError'>() ?? {};
  const [screenInfo, setScreenInfo] = useState(() => describe(errorCode));
  const timer = useLockTimer();

  const followFailure = useEffectEvent(() => {
    const info = subcode ? describe(subcode) : screenInfo;
    if (info.lockDate) loginStore.setLockDate(Date.now());
    if (info.isErrorScreen) setScreenInfo(info);
    else goBack();
  });
  useEffect(() => {
    if (isError) followFailure();
  }, [isError, subcode]);

  return { screenInfo, timer };
}
