import * as Notifications from 'expo-notifications';

import type { Notice, Notices } from './types';

const channelId = 'default';
const accent = '#25465F';

/** Notices of ours come from no message of the push service. */
function asOwnNotice({ notification }: Notifications.NotificationResponse): Notice | null {
  const { content, trigger } = notification.request;
  if (trigger && 'remoteMessage' in trigger) return null;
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
      const notice = asOwnNotice(response);
      if (notice) listener(notice);
    });
    return () => subscription.remove();
  },
  launchingNotice: async () => {
    const response = Notifications.getLastNotificationResponse();
    return response ? asOwnNotice(response) : null;
  },
  setBadge: async (count) => {
    await Notifications.setBadgeCountAsync(count);
  },
};
