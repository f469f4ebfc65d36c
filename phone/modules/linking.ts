import appConfig from '../../app.config';
import { codedError, pluginSettings } from '../android/Android';
import type { Android } from '../android/Android';

const schemeOf = (url: string) => url.split(':')[0]!;

export const isOwnLink = (url: string) => [appConfig.scheme].flat().includes(schemeOf(url));

type BuildProperties = { android: { manifestQueries: { intent: { data: { scheme: string } }[] } } };

/** Android tells only of the applications that the manifest asks about. The generated one names https by itself. */
const { manifestQueries } = (pluginSettings('expo-build-properties') as BuildProperties).android;
const visibleSchemes = ['https', ...manifestQueries.intent.map(({ data }) => data.scheme)];

const refusal = (message: string) => codedError('EUNSPECIFIED', message);

/** `Linking` and `Share`: intents to other applications, and to this one. */
export function linking(android: Android) {
  const opened: string[] = [];
  /** The schemes that another application takes. These every phone has. */
  const taken = new Set(['http', 'https', 'mailto', 'market', 'sms', 'tel']);

  /** Unlike `open`, it leaves the scheme's letter case as it is. */
  function canOpen(url: string) {
    if (!url) throw refusal(`Invalid URL: ${url}`);
    return isOwnLink(url) || (taken.has(schemeOf(url)) && visibleSchemes.includes(schemeOf(url)));
  }

  function open(address: string) {
    const url = address.replace(/^[^:]+:/, (scheme) => scheme.toLowerCase());
    if (!isOwnLink(url) && !taken.has(schemeOf(url)))
      throw refusal(`Could not open URL '${address}': No Activity found`);
    opened.push(url);
    if (!isOwnLink(url)) return leave(true);
    // An activity is paused while it takes a new intent.
    android.clock.after(30, () => {
      android.setInFront(false);
      android.openActivity({ link: url });
    });
    return true;
  }

  /** No call waits for the other activity. */
  function leave<Result>(result: Result): Result {
    void android.leaveForAnotherActivity();
    return result;
  }

  android.turboModule('IntentAndroid', () => ({
    // In a process that a push has started, it waits for the activity.
    getInitialURL: () =>
      android.respond(async () => {
        if (!android.hasActivity) await android.nextResume();
        return android.intent?.link ?? null;
      }),
    canOpenURL: (url: string) => android.respond(() => canOpen(url)),
    openURL: (url: string) => android.respond(() => open(url)),
    sendIntent: (action: string) =>
      android.respond(() => {
        // Of the applications that take a bare action, only the system's settings are visible.
        if (!action.startsWith('android.settings.'))
          throw refusal(`Could not launch Intent with action ${action}.`);
        return leave(null);
      }),
    openSettings: () => android.respond(() => leave(true)),
  }));
  android.turboModule('ShareModule', () => ({
    share: () => android.respond(() => leave({ action: 'sharedAction' })),
  }));

  return { opened, taken };
}
