import appConfig from '../../app.config';
import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

const impacts = ['light', 'medium', 'heavy', 'rigid', 'soft'];

/** Expo's small modules: what the phone and the build are, and services of a single call. */
export function device(android: Android) {
  android.expoModule('ExponentConstants', () => ({
    manifest: JSON.stringify(appConfig),
    executionEnvironment: 'bare',
    // Whatever its name says, it gives the agent of the system's HTTP client.
    getWebViewUserAgentAsync: android.resolving('Dalvik/2.1.0 (Linux; U; Android 15; Phone (2) Build/A1)'),
  }));
  android.expoModule('ExpoApplication', () => ({
    applicationId: appConfig.android?.package,
    nativeApplicationVersion: appConfig.version,
  }));
  // Only iOS has a model id.
  android.expoModule('ExpoDevice', () => ({ manufacturer: 'Maker', modelName: 'Phone', modelId: undefined }));
  android.expoModule('ExpoAsset', () => ({}));
  android.expoModule('ExpoHaptics', () => ({
    impactAsync: (style: string) =>
      android.respond(() => {
        if (!impacts.includes(style))
          throw codedError('ERR_HAPTICS_INVALID_ARGUMENT', `No such style: ${style}`);
      }),
  }));
  android.expoModule('ExpoClipboard', () => ({
    setStringAsync: (content: unknown) =>
      android.respond(() => {
        if (typeof content !== 'string') throw codedError('ERR_ARGUMENT_CAST', 'The content is no text');
        return true;
      }),
  }));
  android.expoModule('ExpoStoreReview', () => ({
    isAvailableAsync: android.resolving(true),
    requestReview: android.resolving(),
  }));
}
