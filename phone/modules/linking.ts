import appConfig from '../../app.config';
import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

const schemeOf = (url: string) => url.split(':')[0]!;

export const isOwnLink = (url: string) => [appConfig.scheme].flat().includes(schemeOf(url));

/** What every phone has an application for. */
const commonSchemes = ['http', 'https', 'mailto', 'market', 'sms', 'tel'];

/** `Linking` and `Share`: intents to other applications, and to this one. */
export function linking(android: Android) {
  const opened: string[] = [];
  const canOpen = (url: string) => isOwnLink(url) || commonSchemes.includes(schemeOf(url));

  function open(url: string) {
    if (!canOpen(url)) throw codedError('EUNSPECIFIED', `Could not open URL '${url}': No Activity found`);
    opened.push(url);
    if (!isOwnLink(url)) return void android.leaveForAnotherActivity();
    // An activity is paused while it takes a new intent.
    android.clock.after(30, () => {
      android.setInFront(false);
      android.openActivity(url);
    });
  }

  android.turboModule('IntentAndroid', () => ({
    getInitialURL: () => android.respond(() => android.launchLink),
    canOpenURL: (url: string) => android.respond(() => canOpen(url)),
    openURL: (url: string) => android.respond(() => open(url)),
    sendIntent: () => android.respond(() => void android.leaveForAnotherActivity()),
    openSettings: () => android.respond(() => void android.leaveForAnotherActivity()),
  }));
  android.turboModule('ShareModule', () => ({
    share: () =>
      android.respond(() => {
        void android.leaveForAnotherActivity();
        return { action: 'sharedAction' };
      }),
  }));

  return { opened };
}
