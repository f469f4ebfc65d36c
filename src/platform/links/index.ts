import { Linking } from 'react-native';

import { isAwaited } from './redirects';
import type { Links } from './types';

export const links: Links = {
  open: async (url) => void (await Linking.openURL(url)),
  canOpen: (url) => Linking.canOpenURL(url),
  launchLink: () => Linking.getInitialURL(),
  onIncoming(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!isAwaited(url)) listener(url);
    });
    return () => subscription.remove();
  },
};
