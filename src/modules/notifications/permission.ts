import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

/** Whether the customer wants notices on their phone, as far as the system lets the application know. */
const key = 'permissionNotif';

export async function getPermissionNotif(): Promise<boolean> {
  const stored = await storage.getItem(key);
  return stored !== null && (JSON.parse(stored) as boolean);
}

export async function handlePermissionNotif(disabled: boolean): Promise<void> {
  push.setNotificationsEnabled(!disabled);
  await storage.setItem(key, JSON.stringify(!disabled));
}

export const setPermissionNotif = (enabled: boolean): Promise<void> => handlePermissionNotif(!enabled);
