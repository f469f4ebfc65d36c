import { isAvailableAsync, requestReview } from 'expo-store-review';
import { Linking } from 'react-native';

import type { StoreIds, StoreReview } from './types';

async function openPage({ androidPackage }: StoreIds): Promise<void> {
  await Linking.openURL(`market://details?id=${androidPackage}`);
}

export const storeReview: StoreReview = {
  openPage,
  async ask(ids) {
    if (await isAvailableAsync()) await requestReview();
    else await openPage(ids);
  },
};
