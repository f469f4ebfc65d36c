import * as Notifications from 'expo-notifications';
import * as TaskManager from 'expo-task-manager';
import { AppState } from 'react-native';

import type { Push } from './types';

const backgroundTask = 'ardex.push';

const remoteMessage = ({ request }: Notifications.Notification) =>
  request.trigger && 'remoteMessage' in request.trigger ? request.trigger.remoteMessage : undefined;

export const push: Push = {
  token: async () => String((await Notifications.getDevicePushTokenAsync()).data),
  onForegroundMessage(listener) {
    Notifications.addNotificationReceivedListener((notification) => {
      const message = remoteMessage(notification);
      if (message) listener(message);
    });
  },
  onBackgroundMessage(handler) {
    TaskManager.defineTask<Notifications.NotificationTaskPayload>(backgroundTask, async ({ data }) => {
      // The task also runs for messages in the foreground and for presses; both have listeners of their own.
      if (AppState.currentState === 'active' || 'actionIdentifier' in data) return;
      await handler(data);
      // The library has shown the message too, as it came, under its tag where it has one.
      const message = data as { messageId?: string; data?: { tag?: string } };
      const shown = message.data?.tag ?? message.messageId;
      if (shown) await Notifications.dismissNotificationAsync(shown);
    });
    void Notifications.registerTaskAsync(backgroundTask);
  },
  onCampaignResponse(listener) {
    Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      const message = remoteMessage(notification);
      if (!message) return;
      const { title, body } = notification.request.content;
      listener({
        isForeground: AppState.currentState === 'active',
        notification: {
          ...(title ? { title } : {}),
          ...(body ? { alert: body } : {}),
          extras: message.data,
        },
      });
    });
  },
  // A campaign's links reach a device as links of the system.
  onCampaignDeepLink() {},
  // This build comes without a vendor of campaigns.
  setNotificationsEnabled() {},
  trackScreen() {},
  setNamedUser() {},
};
