import { Linking } from 'react-native';

import type { Applications } from './types';

/** Android tells only of schemes that app.config.ts names. */
export const applications: Applications = {
  canOpenApp: async (address) => address !== '' && (await Linking.canOpenURL(address)),
  openApp: async (address) => void (await Linking.openURL(address)),
};
