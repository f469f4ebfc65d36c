import * as WebBrowser from 'expo-web-browser';
import { AppState } from 'react-native';

import { reachable } from '@/platform/addresses';

import { awaitRedirect } from '../links/redirects';
import type { InAppBrowser } from './types';

const look: WebBrowser.AuthSessionOpenOptions = {
  enableBarCollapsing: true,
  enableDefaultShareMenuItem: false,
  showInRecents: true,
  showTitle: true,
};

/** The address arrives before the application does, and until then no other page can be opened. */
const inFront = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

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
      await inFront();
      return result.type === 'success' ? result.url : null;
    } finally {
      end();
    }
  },
  // On Android nobody can close it from outside. Whoever is back in the application has closed it.
  close() {},
};
