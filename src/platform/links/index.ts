import { Linking } from 'react-native';

import { isTaken } from './redirects';
import type { Links } from './types';

export const links: Links = {
  open: async (url) => void (await Linking.openURL(url)),
  canOpen: (url) => Linking.canOpenURL(url),
  async launchLink() {
    const url = await Linking.getInitialURL();
    return url && isTaken(url) ? null : url;
  },
  onIncoming(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!isTaken(url)) listener(url);
    });
    return () => subscription.remove();
  },
};
