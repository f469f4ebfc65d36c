import { when } from 'mobx';
import { useEffect } from 'react';

import { userState } from '@/core/session/userState';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { sleep } from '@/core/utils/sleep';

async function prepare({ appFlowStore, authStore }: RootStore): Promise<void> {
  await when(() => appFlowStore.userState === userState.connected);
  const [{ runSignedInCode }] = await Promise.all([
    import('../signedInCode'),
    import('@/core/gateway/extractQueryData'),
  ]);
  // Once the tokens are there, the gateway is asked at once: the code runs while that answers, and not before.
  await when(() => authStore.idToken !== '');
  await sleep(0);
  runSignedInCode();
}

/** Fetches the code that a returning customer needs while their kept sign-in is being renewed, not after it. */
export function useSignedInCode(): void {
  const stores = useStores();
  useEffect(() => {
    // After a failure, whoever needs the code asks for it again.
    prepare(stores).catch((error: unknown) => stores.kaleon.traceError(error, 'useSignedInCode'));
  }, [stores]);
}
