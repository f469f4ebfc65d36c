import { getApps } from '@react-native-firebase/app';
import {
  deleteToken,
  getMessaging,
  getToken,
  onMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';

import { isPushed } from '../notices/isPushed';
import type { Push } from './types';

/**
 * Messages come through this library because it leaves them to the application: expo-notifications shows those
 * with a title by itself. A build without the messaging project's file has no messaging at all.
 */
const messaging = getApps().length > 0 ? getMessaging() : undefined;

export const push: Push = {
  async token() {
    if (!messaging) throw new Error('This build belongs to no messaging project');
    return getToken(messaging);
  },
  async forgetToken() {
    if (messaging) await deleteToken(messaging);
  },
  onForegroundMessage(listener) {
    if (messaging) onMessage(messaging, listener);
  },
  onBackgroundMessage(handler) {
    if (messaging) setBackgroundMessageHandler(messaging, handler);
  },
  onCampaignResponse(listener) {
    function report(response: Notifications.NotificationResponse | null) {
      if (!response || !isPushed(response.notification)) return;
      Notifications.clearLastNotificationResponse();
      const { title, body, data } = response.notification.request.content;
      listener({
        isForeground: AppState.currentState === 'active',
        notification: { ...(title ? { title } : {}), ...(body ? { alert: body } : {}), extras: data },
      });
    }
    Notifications.addNotificationResponseReceivedListener(report);
    // The press that started the process came before any listener.
    report(Notifications.getLastNotificationResponse());
  },
  // A campaign's links reach a device as links of the system.
  onCampaignDeepLink() {},
  // This build comes without a vendor of campaigns.
  channelId: async () => null,
  setNotificationsEnabled() {},
  trackScreen() {},
  setNamedUser() {},
};
