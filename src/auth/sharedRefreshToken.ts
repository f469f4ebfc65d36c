import { device } from '@/platform/device';
import { sharedStorage } from '@/platform/sharedStorage';

const key = 'SHARED_RTK_ID_KEY';

/** On iOS, the application's extensions sign in by the same refresh token, so it is kept where they find it. */
export const sharedRefreshToken = {
  /** Empty where nothing is shared, or nothing can be read. */
  read: (): Promise<string> => sharedStorage.getString(key).catch(() => ''),
  async write(token: string): Promise<void> {
    if (device.os() === 'ios') await sharedStorage.setString(key, token);
  },
  remove: (): Promise<void> => sharedStorage.setString(key, ''),
};
