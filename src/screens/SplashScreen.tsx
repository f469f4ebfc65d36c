import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { NavigationContainerScreens } from '@/navigation/routeNames';
import { splash } from '@/platform/splash';
import { useTags } from '@/screenHelpers/useTags';

import { startSession } from './startSession';

/** How long the first screen has to draw itself under the splash picture, in milliseconds. */
const drawingTime = 500;

/**
 * Decides how the application starts while the system's splash picture covers it, then lets the screens come.
 * It draws nothing itself.
 */
export const SplashScreen = observer(function SplashScreen() {
  const stores = useStores();
  const appFlow = useAppFlow();
  const { sendTags } = useTags();
  const [isDecided, setDecided] = useState(false);
  const { removeSplash } = stores.migrationStore;
  const isOver = appFlow.isAuthent || isDecided;

  useEffect(() => {
    if (removeSplash) void startSession({ stores, appFlow, sendTags, showScreens: () => setDecided(true) });
    // Once: the stores are released once, and the flow's functions stay what they are.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [removeSplash]);

  useEffect(() => {
    if (!isOver) return;
    stores.appFlowStore.setSplashHidden();
    setTimeout(splash.hide, drawingTime);
  }, [isOver, stores]);

  return null;
});

SplashScreen.displayName = NavigationContainerScreens.SPLASH_SCREEN;
