import * as WebBrowser from 'expo-web-browser';

import { reachable } from '@/platform/addresses';

import { inFront } from '../appState/inFront';
import { awaitRedirect } from '../links/redirects';
import type { InAppBrowser } from './types';

const look: WebBrowser.AuthSessionOpenOptions = {
  // In a task of its own, a page that was left would come back in place of the next one.
  createTask: false,
  enableBarCollapsing: true,
  enableDefaultShareMenuItem: false,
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
    let link: string | null = null;
    try {
      const options = { ...look, preferEphemeralSession: isPrivate };
      const result = await WebBrowser.openAuthSessionAsync(reachable(url), redirectUrl, options);
      if (result.type === 'success') link = result.url;
      // The address arrives before the application does.
      await inFront();
      return link;
    } finally {
      end(link);
    }
  },
  // On Android nobody can close it from outside. Whoever is back in the application has closed it.
  close() {},
};
