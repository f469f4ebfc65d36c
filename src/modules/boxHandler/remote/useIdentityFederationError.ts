import { reaction } from 'mobx';
import { useEffect } from 'react';

import { flag } from '@/core/config/tables/flag';
import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { NavigationScreens } from '@/navigation/routeNames';

/** Replaces a federation page that has turned the customer away by a screen that offers to try again. */
export function useIdentityFederationError(): void {
  const { boxLoginStore, distantConfigStore, webviewStore } = useStores();
  useEffect(
    () =>
      reaction(
        () =>
          boxLoginStore.identityFederationAuthorizeError &&
          distantConfigStore.isToggleActive(flag.ENABLE_DISTANT_BOX_HANDLER),
        (isRefused) => {
          if (!isRefused) return;
          webviewStore.close();
          navigate(NavigationScreens.IdentityFederationError);
        },
      ),
    [boxLoginStore, distantConfigStore, webviewStore],
  );
}
