import { autorun } from 'mobx';
import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { isIOS } from '@/core/utils/device';
import { isOnboardingDue, setUpOnboarding } from '@/modules/onBoarding/routes';
import { usePushSubscribe } from '@/navigation/usePushSubscribe';
import { permissions } from '@/platform/permissions';

/** What the signed-in application begins with: the steps of the first launch, or else what they would ask for. */
export function useOnboarding(): void {
  const stores = useStores();
  const subscribeToPush = usePushSubscribe();
  useEffect(() => {
    // The contracts may arrive after the steps have opened.
    if (isOnboardingDue(stores)) return autorun(() => setUpOnboarding(stores));
    void subscribeToPush();
    if (isIOS) void permissions.request('location');
    return undefined;
  }, [stores, subscribeToPush]);
}
