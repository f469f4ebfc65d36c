import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

/** expo-intent-launcher. It waits for the other activity's result, and starts only one at a time. */
export function intentLauncher(android: Android) {
  const started: { action: string; data?: string }[] = [];

  android.expoModule('ExpoIntentLauncher', () => {
    let isWaiting = false;
    return {
      startActivity: (action: string, parameters: { data?: string }) =>
        android.respond(async () => {
          if (isWaiting) throw codedError('ERR_ACTIVITY_ALREADY_STARTED', 'An activity is already started');
          started.push({ action, ...parameters });
          isWaiting = true;
          await android.leaveForAnotherActivity();
          isWaiting = false;
          return { resultCode: 0 };
        }),
    };
  });

  return { started };
}
