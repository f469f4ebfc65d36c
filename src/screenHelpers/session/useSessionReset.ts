import { useEffect } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { userState } from '@/core/session/userState';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { appState } from '@/platform/appState';

import { renewSession } from './useSessionReload';

/** How long a session is good for, in milliseconds. */
const period = 900_000;

/**
 * Renews the session and the person's data every 15 minutes, as long as the screen is there. While the
 * application is away nothing is renewed; it is made up for when the customer comes back.
 */
export function useSessionReset(): void {
  const stores = useStores();
  const { appFlowStore, kaleon, webviewStore } = stores;
  const appFlow = useAppFlow();

  const renew = useEffectEvent(() => {
    appFlow.reset();
    renewSession(stores, appFlow).catch((error: unknown) => kaleon.traceError(error, 'useSessionReset'));
    webviewStore.awaitWebviewReset = true;
  });

  useEffect(() => {
    let lastRenewal = Date.now();
    let timer: ReturnType<typeof setTimeout>;

    const arm = (delay: number) => {
      clearTimeout(timer);
      timer = setTimeout(fire, delay);
    };
    const start = () => {
      renew();
      lastRenewal = Date.now();
      arm(period);
    };
    const fire = () => {
      if (appFlowStore.userState === userState.connected && appState.current() === 'active') start();
    };
    const unfollow = appState.onChange((state) => {
      if (state !== 'active') return;
      const elapsed = Date.now() - lastRenewal;
      if (elapsed > period) start();
      else arm(period - elapsed);
    });

    arm(period);
    return () => {
      clearTimeout(timer);
      unfollow();
    };
  }, [appFlowStore]);
}
