import Constants from 'expo-constants';

import { localKey } from './localKey';
import type { DeviceKey } from './types';

/** `DEVICE_KEY` of the build's environment, which app.config.ts puts beside the application's code. */
export const deviceKey: DeviceKey = {
  async getKey() {
    const { deviceKey: key } = (Constants.expoConfig?.extra ?? {}) as { deviceKey?: string };
    return key || localKey;
  },
};
