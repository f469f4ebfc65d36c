import { storage } from '@/platform/storage';

const key = 'airshipNotifMessage';

interface AirshipNotifMessage {
  title: string;
  value: string;
}

/** Keeps a campaign's message for the developer tools, which do without it when there is no room. */
export async function setAirshipNotifMessage(value: string, title: string): Promise<void> {
  await storage.setItem(key, JSON.stringify({ title, value })).catch(() => {});
}

export async function getAirshipNotifMessage(): Promise<AirshipNotifMessage | false> {
  const stored = await storage.getItem(key);
  return stored !== null && (JSON.parse(stored) as AirshipNotifMessage);
}
