import { useEffect } from 'react';

import { useStores } from '@/core/stores';

import { sendAdjustEvent } from './sendAdjustEvent';

/** Sends an event of the attribution service once, when the screen first shows. */
export function useAdjustEvent(eventToken: string, enabled = true): void {
  const stores = useStores();
  useEffect(() => {
    if (enabled) sendAdjustEvent(eventToken, stores);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- what the inputs become later changes nothing
  }, []);
}
