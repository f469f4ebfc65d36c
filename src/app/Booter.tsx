import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { nuvixPrivacyConsentmentKey } from '@/core/services/sdk/consentIds';
import { useStores } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { sleep } from '@/core/utils/sleep';
import { whenIdle } from '@/core/utils/whenIdle';
import { View } from '@/design/components/View';

import type { LevelProps } from './App';
import type * as StartUp from './startUp/startUp';

/** The system may close the screens and open them again; what works beside them goes on. */
const started = new WeakSet<RootStore>();

/** Without this code no choice of the customer's counts: it is asked for until it comes. */
async function loadStartUp(root: RootStore): Promise<typeof StartUp> {
  await whenIdle();
  try {
    return await import('./startUp/startUp');
  } catch (error) {
    root.kaleon.traceError(error, 'Booter');
    await sleep(20_000);
    return loadStartUp(root);
  }
}

/** Sets the outside SDKs up as soon as the customer's choices are known, and again when they change. */
export function useConsentement(): void {
  const root = useStores();
  const { kaleon, tagCoPrivacyStore } = root;
  const isLoaded = tagCoPrivacyStore.isLoaded();
  const isNetworkMeasured = tagCoPrivacyStore.getConsentmentForID(nuvixPrivacyConsentmentKey);

  useEffect(() => {
    if (!isLoaded) return;
    loadStartUp(root)
      .then(({ setUpByConsent }) => setUpByConsent(root))
      .catch((error: unknown) => kaleon.traceError(error, 'useConsentement'));
  }, [isLoaded, isNetworkMeasured, kaleon, root]);
}

/** Starts what works beside the screens once the first one is drawn. None of it holds them up. */
export const Booter = observer(function Booter({ children }: Pick<LevelProps, 'children'>) {
  const root = useStores();
  useConsentement();

  useEffect(() => {
    if (started.has(root)) return;
    started.add(root);
    loadStartUp(root)
      .then(({ startUp }) => startUp(root))
      .catch((error: unknown) => root.kaleon.traceError(error, 'Booter'));
  }, [root]);

  return <View flexable>{children}</View>;
});
