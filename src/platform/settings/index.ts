import { Linking } from 'react-native';

import type { Settings } from './types';

export const settings: Settings = {
  openApplicationPage: () => Linking.openSettings(),
  openNoticePage: () => Linking.openSettings(),
  openNetworkPage: () => Linking.sendIntent('android.settings.WIRELESS_SETTINGS'),
  openWifiPage: () => Linking.sendIntent('android.settings.WIFI_SETTINGS'),
};
