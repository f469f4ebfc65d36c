import { isAvailableAsync, requestReview } from 'expo-store-review';
import { Linking } from 'react-native';

import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  async ask({ androidPackage }) {
    if (await isAvailableAsync()) await requestReview();
    else await Linking.openURL(`market://details?id=${androidPackage}`);
  },
};
