import { when } from 'mobx';
import { useEffect } from 'react';

import { userState } from '@/core/session/userState';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { sleep } from '@/core/utils/sleep';
import { whenIdle } from '@/core/utils/whenIdle';

const isReturning = ({ appFlowStore }: RootStore) =>
  when(() => appFlowStore.userState === userState.connected);

/** Whoever asks for one of the features' stores has all of them built. There is time while the sign-on answers. */
async function buildStores(stores: RootStore): Promise<void> {
  await isReturning(stores);
  await whenIdle();
  void stores.homeStore;
}

async function fetchCode(stores: RootStore): Promise<void> {
  await isReturning(stores);
  const [{ runSignedInCode }] = await Promise.all([
    import('../signedInCode'),
    import('@/core/gateway/extractQueryData'),
  ]);
  // Once the tokens are there, the gateway is asked at once: the code runs while that answers, and not before.
  await when(() => stores.authStore.idToken !== '');
  await sleep(0);
  runSignedInCode();
}

/** Prepares what a returning customer needs while their kept sign-in is being renewed, not after it. */
export function useSignedInCode(): void {
  const stores = useStores();
  useEffect(() => {
    // After a failure, whoever needs the code or the stores asks for them again.
    Promise.all([fetchCode(stores), buildStores(stores)]).catch((error: unknown) =>
      stores.kaleon.traceError(error, 'useSignedInCode'),
    );
  }, [stores]);
}
