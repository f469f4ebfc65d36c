import { useEffect } from 'react';

import { isIOS } from '@/core/utils/device';
import { permissions } from '@/platform/permissions';

import { usePushSubscribe } from '@/navigation/usePushSubscribe';

/** What the signed-in application begins with. */
export function useOnboarding(): void {
  const subscribeToPush = usePushSubscribe();
  useEffect(() => {
    void subscribeToPush();
    if (isIOS) void permissions.request('location');
  }, [subscribeToPush]);
}
