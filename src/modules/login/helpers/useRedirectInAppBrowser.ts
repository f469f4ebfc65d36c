import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { LoginScreens } from '@/navigation/routeNames';

/** Says what is missing when the phone has no browser to sign in with. For observing screens. */
export function useRedirectInAppBrowser(): void {
  const { isInappbrowserError } = useStores().appFlowStore;
  useEffect(() => {
    if (isInappbrowserError) navigate(LoginScreens.IN_APP_BROWSER_ERROR_SCREEN);
  }, [isInappbrowserError]);
}
