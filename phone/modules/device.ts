import appConfig from '../../app.config';
import type { Android } from '../android/Android';

/** Expo's small modules: what the phone and the build are, and services of a single call. */
export function device(android: Android) {
  android.expoModule('ExponentConstants', () => ({
    manifest: JSON.stringify(appConfig),
    executionEnvironment: 'bare',
    getWebViewUserAgentAsync: android.resolving('Mozilla/5.0 (Linux; Android 15; Phone; wv)'),
  }));
  android.expoModule('ExpoApplication', () => ({
    applicationId: appConfig.android?.package,
    nativeApplicationVersion: appConfig.version,
  }));
  // Only iOS has a model id.
  android.expoModule('ExpoDevice', () => ({ manufacturer: 'Maker', modelName: 'Phone', modelId: undefined }));
  android.expoModule('ExpoAsset', () => ({}));
  android.expoModule('ExpoHaptics', () => ({ impactAsync: android.resolving() }));
  android.expoModule('ExpoClipboard', () => ({ setStringAsync: android.resolving(true) }));
  android.expoModule('ExpoStoreReview', () => ({
    isAvailableAsync: android.resolving(true),
    requestReview: android.resolving(),
  }));
}
