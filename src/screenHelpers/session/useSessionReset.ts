import { useEffect } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { userState } from '@/core/session/userState';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { appState } from '@/platform/appState';

import { isRenewalOwed, renewSession } from './useSessionReload';

/** How long a session is good for, in milliseconds. */
const period = 900_000;
/** When a renewal that failed is tried again. */
const retryDelay = 60_000;

/**
 * Renews the session and the person's data every 15 minutes, as long as the screen is there. While the
 * application is away nothing is renewed; it is made up for when the customer comes back.
 */
export function useSessionReset(): void {
  const stores = useStores();
  const { appFlowStore, kaleon, webviewStore } = stores;
  const appFlow = useAppFlow();

  const renew = useEffectEvent(async () => {
    appFlow.reset();
    webviewStore.awaitWebviewReset = true;
    await renewSession(stores, appFlow).catch((error: unknown) =>
      kaleon.traceError(error, 'useSessionReset'),
    );
  });

  useEffect(() => {
    let nextRenewal = 0;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;

    const arm = (delay: number) => {
      if (isOver) return;
      clearTimeout(timer);
      nextRenewal = Date.now() + delay;
      timer = setTimeout(fire, delay);
    };
    const start = () => {
      arm(period);
      void renew().then(() => isRenewalOwed(stores) && arm(retryDelay));
    };
    const fire = () => {
      if (appFlowStore.userState === userState.connected && appState.current() === 'active') start();
    };
    const unfollow = appState.onChange((state) => {
      if (state !== 'active') return;
      const left = nextRenewal - Date.now();
      if (left < 0) start();
      else arm(left);
    });

    arm(period);
    return () => {
      isOver = true;
      clearTimeout(timer);
      unfollow();
    };
  }, [appFlowStore, stores]);
}
