import Constants from 'expo-constants';

import type { UserAgent } from './types';

export const userAgent: UserAgent = {
  ofWebViews: async () => (await Constants.getWebViewUserAgentAsync()) ?? '',
};
