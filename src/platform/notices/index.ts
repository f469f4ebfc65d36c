import * as Notifications from 'expo-notifications';

import { isPushed } from './isPushed';
import type { Notice, Notices } from './types';

const channelId = 'default';
const accent = '#25465F';

// While the application is in front, the system asks before it shows anything.
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

/** A press is told once: it may reach the running application, and also be found as the one that started it. */
function take({ notification }: Notifications.NotificationResponse): Notice | null {
  if (isPushed(notification)) return null;
  Notifications.clearLastNotificationResponse();
  const { content } = notification.request;
  return {
    ...(content.title ? { title: content.title } : {}),
    body: content.body ?? '',
    data: content.data as Record<string, string>,
  };
}

export const notices: Notices = {
  createChannel: async (name) => {
    const importance = Notifications.AndroidImportance.HIGH;
    await Notifications.setNotificationChannelAsync(channelId, { name, importance });
  },
  display: async ({ title, body, data }) => {
    await Notifications.scheduleNotificationAsync({
      content: { title: title ?? null, body, data: data ?? {}, color: accent },
      trigger: { channelId },
    });
  },
  onPress(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
      const notice = take(response);
      if (notice) listener(notice);
    });
    return () => subscription.remove();
  },
  launchingNotice: async () => {
    const response = Notifications.getLastNotificationResponse();
    return response ? take(response) : null;
  },
  setBadge: async (count) => {
    // Android counts the notices itself, and for 0 the library would take them all away, the unread ones too.
    if (count > 0) await Notifications.setBadgeCountAsync(count);
  },
  removeAll: () => Notifications.dismissAllNotificationsAsync(),
};
