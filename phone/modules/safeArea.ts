import type { Android } from '../android/Android';
import { screenSize } from '../android/Views';

const metrics = { insets: { top: 24, bottom: 48, left: 0, right: 0 }, frame: { x: 0, y: 0, ...screenSize } };

/** react-native-safe-area-context. */
export function safeArea(android: Android) {
  android.turboModule('RNCSafeAreaContext', () => ({
    getConstants: () => ({ initialWindowMetrics: android.hasActivity ? metrics : null }),
  }));
  android.view('RNCSafeAreaView');
  android.view('RNCSafeAreaProvider', {
    onCommit(view, before) {
      if (!before) android.clock.after(16, () => android.views.send(view, 'topInsetsChange', metrics));
    },
  });
}
