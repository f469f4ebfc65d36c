import * as WebBrowser from 'expo-web-browser';

import { reachable } from '@/platform/addresses';

import { awaitRedirect } from '../links/redirects';
import type { InAppBrowser } from './types';

const look: WebBrowser.AuthSessionOpenOptions = {
  enableBarCollapsing: true,
  enableDefaultShareMenuItem: false,
  showInRecents: true,
  showTitle: true,
};

export const inAppBrowser: InAppBrowser = {
  async isAvailable() {
    const { browserPackages } = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },
  // A session, unlike a plain page, settles when the person comes back.
  open: async (url) => void (await WebBrowser.openAuthSessionAsync(reachable(url), '', look)),
  async openSession(url, redirectUrl, { isPrivate = false } = {}) {
    const end = awaitRedirect(redirectUrl);
    try {
      const options = { ...look, preferEphemeralSession: isPrivate };
      const result = await WebBrowser.openAuthSessionAsync(reachable(url), redirectUrl, options);
      return result.type === 'success' ? result.url : null;
    } finally {
      end();
    }
  },
  close: () => WebBrowser.dismissAuthSession(),
};
