import { codedError } from '../android/Android';
import type { Android } from '../android/Android';

interface Content {
  title?: string | null;
  body?: string | null;
  data?: object;
}

interface Request {
  identifier: string;
  content: Content & { dataString?: string };
  trigger: { type: string; channelId?: string };
}

const emitter = 'ExpoNotificationsEmitter';
const handler = 'ExpoNotificationsHandlerModule';
const handlerTimeout = 3000;

/** Linked with the library, and never called by us. */
const unused = [
  ...['ExpoBadgeModule', 'ExpoNotificationCategoriesModule', 'ExpoNotificationChannelGroupManager'],
  ...['ExpoPushTokenManager', 'ExpoTopicSubscriptionModule', 'ExpoBackgroundNotificationTasksModule'],
];

/** expo-notifications, and the notice bar. */
export function notifications(android: Android) {
  const bar: Request[] = [];
  const undecided = new Map<string, Request>();
  const permission = { granted: true, status: 'granted', canAskAgain: true };
  let lastResponse: object | null = null;

  /** In front, the application has three seconds to say whether a notice is shown. */
  function schedule(identifier: string, { data, ...content }: Content, trigger: Request['trigger']) {
    const request = { identifier, content: { ...content, dataString: JSON.stringify(data) }, trigger };
    if (!android.isInFront) return void bar.push(request);
    undecided.set(identifier, request);
    android.clock.after(handlerTimeout, () => undecided.delete(identifier));
    android.emitFromExpo(emitter, 'onDidReceiveNotification', { request });
    android.emitFromExpo(handler, 'onHandleNotification', { id: identifier, notification: { request } });
  }

  function decide(identifier: string, behaviour: { shouldShowBanner: boolean; shouldShowList: boolean }) {
    const request = undecided.get(identifier);
    if (!request)
      throw codedError('ERR_NOTIFICATION_WAS_ALREADY_HANDLED', `${identifier} was already handled`);
    undecided.delete(identifier);
    if (behaviour.shouldShowBanner || behaviour.shouldShowList) bar.push(request);
  }

  for (const name of unused) android.expoModule(name, () => ({}));
  android.expoModule('NotificationsServerRegistrationModule', () => ({
    getRegistrationInfoAsync: android.resolving(),
  }));
  android.expoModule('ExpoNotificationChannelManager', () => ({
    setNotificationChannelAsync: android.resolving(),
  }));
  android.expoModule('ExpoNotificationPermissionsModule', () => ({
    getPermissionsAsync: android.resolving(permission),
  }));
  android.expoModule('ExpoNotificationScheduler', () => ({
    scheduleNotificationAsync: (...values: Parameters<typeof schedule>) =>
      android.respond(() => {
        schedule(...values);
        return values[0];
      }),
  }));
  android.expoModule('ExpoNotificationPresenter', () => ({
    dismissAllNotificationsAsync: () => android.respond(() => void bar.splice(0)),
  }));
  android.expoModule(handler, () => ({
    handleNotificationAsync: (...values: Parameters<typeof decide>) =>
      android.respond(() => decide(...values)),
  }));
  android.expoModule(emitter, () => {
    lastResponse = android.intent?.response ?? lastResponse;
    return {
      getLastNotificationResponse: () => android.copyIn(lastResponse),
      clearLastNotificationResponse: () => (lastResponse = null),
    };
  });

  return {
    permission,
    titles: () => bar.map(({ content }) => content.title),
    /** A notice that the push service shows by itself. Its press brings the message's data alone. */
    showForPushService(title: string, data: object) {
      bar.push({ identifier: title, content: { title, data }, trigger: { type: 'push' } });
    },
    /** A press that starts the process comes before any listener, and is only found as the last response. */
    press(title: string) {
      const index = bar.findIndex(({ content }) => content.title === title);
      if (index < 0) throw new Error(`No notice is titled "${title}"`);
      const [request] = bar.splice(index, 1);
      lastResponse = {
        actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
        notification: { request },
      };
      android.emitFromExpo(emitter, 'onDidReceiveNotificationResponse', lastResponse);
      android.openActivity(request?.trigger.type === 'push' ? { response: lastResponse } : {});
    },
  };
}
