import { reaction, when } from 'mobx';
import { useEffect } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { renewSession } from '@/screenHelpers/session/useSessionReload';

/**
 * A customer may lose their last line while the application is open. Only the sign-in tells whether they are a former
 * customer now, or none at all.
 */
export function useRenewalWithoutLines(): void {
  const stores = useStores();
  const appFlow = useAppFlow();

  const renew = useEffectEvent(async () => {
    const { appFlowStore, globalDataStore, kaleon, signOuts } = stores;
    const isLasting = signOuts.watch();
    await when(() => !globalDataStore.isLoading && !appFlowStore.isSecuringAuthStart);
    if (!isLasting()) return;
    await renewSession(stores, appFlow).catch((error: unknown) =>
      kaleon.traceError(error, 'useRenewalWithoutLines'),
    );
  });

  useEffect(
    () =>
      reaction(
        () => stores.lineSelectoreStore.contracts?.length,
        (count, before) => void (count === 0 && before && renew()),
      ),
    [stores],
  );
}
