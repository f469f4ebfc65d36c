import { when } from 'mobx';
import { useEffect } from 'react';

import { userState } from '@/core/session/userState';
import { useStores } from '@/core/stores';

/** Fetches the code that a returning customer needs while their kept sign-in is being renewed, not after it. */
export function useSignedInCode(): void {
  const { appFlowStore, kaleon } = useStores();
  useEffect(
    () =>
      when(
        () => appFlowStore.userState === userState.connected,
        () =>
          // After a failure, whoever needs the code asks for it again.
          void Promise.all([import('@/core/gateway/extractQueryData'), import('../signedInRoutes')]).catch(
            (error: unknown) => kaleon.traceError(error, 'useSignedInCode'),
          ),
      ),
    [appFlowStore, kaleon],
  );
}
