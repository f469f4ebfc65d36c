import type { Android } from '../android/Android';

/** The application's window, and what the system tells it. */
export function activity(android: Android) {
  const appState = () => (android.isInFront ? 'active' : 'background');
  const screenReader = { isOn: false };
  const isOff = (done: (isOn: boolean) => void) => android.callBack(done, false);

  android.turboModule('AppState', () => ({
    getConstants: () => ({ initialAppState: appState() }),
    getCurrentAppState: (done: () => void) => android.callBack(done, { app_state: appState() }),
  }));
  android.turboModule('DeviceEventManager', () => ({
    invokeDefaultBackPressHandler: () => android.clock.after(1, () => android.leaveByBackKey()),
  }));
  android.turboModule('HeadlessJsTaskSupport', () => ({
    notifyTaskFinished: (id: number) => android.endTask(id),
  }));
  android.turboModule('Appearance', () => ({ getColorScheme: () => 'light' }));
  android.turboModule('SoundManager', () => ({ playTouchSound() {} }));
  android.turboModule('AccessibilityInfo', () => ({
    isReduceMotionEnabled: isOff,
    isTouchExplorationEnabled: (done: (isOn: boolean) => void) => android.callBack(done, screenReader.isOn),
    announceForAccessibility: (words: string) => void android.heard.push(words),
  }));
  android.turboModule('StatusBarManager', () => ({
    getConstants: () => ({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: '#000000' }),
    setStyle() {},
    setColor() {},
    setTranslucent() {},
    setHidden() {},
  }));
  android.expoModule('ExpoSplashScreen', () => ({
    preventAutoHideAsync: android.resolving(true),
    setOptions() {},
    hide() {},
  }));

  return { screenReader };
}
