import * as SplashScreen from 'expo-splash-screen';

import type { Splash } from './types';

// The system would remove the picture with the first thing that is drawn.
void SplashScreen.preventAutoHideAsync();
SplashScreen.setOptions({ fade: true, duration: 400 });

export const splash: Splash = {
  hide: () => SplashScreen.hide(),
};
