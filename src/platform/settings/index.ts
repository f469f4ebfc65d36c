import { Linking } from 'react-native';

import type { Settings } from './types';

export const settings: Settings = {
  openApplicationPage: () => Linking.openSettings(),
  openNoticePage: () => Linking.openSettings(),
  openWifiPage: () => Linking.sendIntent('android.settings.WIFI_SETTINGS'),
};
