import once from 'lodash/once';
import { when } from 'mobx';
import { useLayoutEffect } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { NavigationContainerScreens } from '@/navigation/routeNames';
import { splash } from '@/platform/splash';
import { useTags } from '@/screenHelpers/tags/useTags';

import { startSession } from './startSession';

/** How long the first screen has to draw itself under the splash picture, in milliseconds. */
const drawingTime = 500;

/**
 * Decides how the application starts while the system's splash picture covers it, then lets the screens come.
 * It draws nothing itself.
 */
export function SplashScreen() {
  const stores = useStores();
  const appFlow = useAppFlow();
  const { sendTags } = useTags();

  // No drawing lies between one step and the next: each would cost the first screen a frame.
  useLayoutEffect(() => {
    const { appFlowStore, authStore, migrationStore } = stores;
    const showScreens = once(() => {
      appFlowStore.setSplashHidden();
      setTimeout(splash.hide, drawingTime);
    });
    const ends = [
      when(
        () => migrationStore.removeSplash,
        () => void startSession({ stores, appFlow, sendTags, showScreens }),
      ),
      when(() => authStore.isAuthent, showScreens),
    ];
    return () => ends.forEach((end) => end());
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the flow's functions stay what they are
  }, [stores]);

  return null;
}

SplashScreen.displayName = NavigationContainerScreens.SPLASH_SCREEN;
