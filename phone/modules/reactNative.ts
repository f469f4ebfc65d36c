import { readFileSync } from 'node:fs';

import type { Android } from '../android/Android';
import { measuring, screenSize } from '../android/Views';

interface Exception {
  message: string;
  isFatal: boolean;
  stack: { methodName: string; lineNumber: number }[];
}

const scale = 2.75;
const dimensions = (fontScale = 1) => {
  const { width, height } = screenSize;
  const pixels = { width: width * scale, height: Math.round(height * scale), scale, fontScale };
  return { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
};

/** What libraries look for and do without: modules of iOS, of builds for development, of older versions. */
const absent = `AccessibilityManager KeyboardObserver LinkingManager ModalManager SettingsManager
  DevSettings DevLoadingView LogBox RedBox EXDevLauncher ExpoGo ExpoUpdates FrameRateLogger
  NativeUnimoduleProxy NativeModulesProxy PlatformLocalStorage RNC_AsyncSQLiteDBStorage`.split(/\s+/);

/** A flag for which the native side has no value keeps the default that JavaScript has for it. */
function flagsWithoutValues() {
  const spec = 'react-native/src/private/featureflags/specs/NativeReactNativeFeatureFlags';
  const names = readFileSync(require.resolve(spec), 'utf8').match(/\w+(?=\?: \(\) =>)/g) ?? [];
  return Object.fromEntries(names.map((name) => [name, () => undefined]));
}

/** What React Native itself needs to run. */
export function reactNative(android: Android) {
  const { clock } = android;
  const constants = (name: string, values: object) =>
    android.turboModule(name, () => ({ getConstants: () => values }));

  for (const name of absent) {
    android.turboModule(name, null);
    android.expoModule(name, null);
  }
  constants('PlatformConstants', {
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    Version: 35,
    Release: '15',
    Model: 'Phone',
    Manufacturer: 'Maker',
    Brand: 'Maker',
    uiMode: 'normal',
    isTesting: false,
  });
  constants('DeviceInfo', {
    Dimensions: dimensions(),
    isEdgeToEdge: true,
  });
  constants('SourceCode', { scriptURL: 'assets://index.android.bundle' });
  constants('I18nManager', { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'fr_FR' });

  android.turboModule('NativeReactNativeFeatureFlagsCxx', flagsWithoutValues);
  // JavaScript then measures with `nativePerformanceNow`.
  android.turboModule('NativePerformanceCxx', null);
  android.turboModule('NativeMicrotasksCxx', () => ({ queueMicrotask }));
  android.turboModule('NativeIdleCallbacksCxx', () => ({
    requestIdleCallback: (run: (deadline: object) => void) =>
      clock.after(20, () => run({ didTimeout: false, timeRemaining: () => 50 })),
    cancelIdleCallback: (id: number) => clock.cancel(id),
  }));
  android.turboModule('NativeDOMCxx', () => ({
    ...measuring,
    setNativeProps: android.views.uiManager.setNativeProps,
    linkRootNode: () => ({}),
    isConnected: () => true,
    getParentNode: () => null,
    getChildNodes: () => [],
  }));
  android.turboModule('ExceptionsManager', () => ({
    reportException({ isFatal, message, stack }: Exception) {
      const calls = stack.slice(0, 6).map((call) => `${call.methodName}:${call.lineNumber}`);
      android.fault(`${isFatal ? 'Crash' : 'Error'}: ${message.slice(0, 800)}\n  at ${calls.join(' < ')}`);
    },
  }));

  return {
    /** The person makes all texts larger, or smaller. Texts that stay on view are laid out anew. */
    setFontScale(fontScale: number) {
      android.changeSetting('fontScale');
      android.emit('didUpdateDimensions', dimensions(fontScale));
    },
  };
}
