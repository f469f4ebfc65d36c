import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';

import type { Device } from './types';

export const device: Device = {
  // eslint-disable-next-line ardex/no-platform-os -- the one place that answers the question
  os: () => (Platform.OS === 'ios' ? 'ios' : 'android'),
  osVersion: () => String(Platform.Version),
  maker: () => ExpoDevice.manufacturer ?? '',
  model: () => (ExpoDevice.modelId as string | null) ?? ExpoDevice.modelName ?? '',
  appVersion: () => Application.nativeApplicationVersion ?? '',
  // Android tells it only for a permission on the phone's calls, which this build doesn't ask for.
  phoneNumber: async () => '',
};
