import { links } from '@/platform/links';

import { note, offer } from '../standIn/outsideWorld';
import { BrowserWindow } from './BrowserWindow';
import type { InAppBrowser } from './types';

/** Ends what the open browser was opened for. */
let end: ((last: string | null) => void) | undefined;

/**
 * A frame above the application's page, since browsers block a second pop-up after one press. Without a page,
 * as in tests, the browser waits for `window.device.leaveBrowser`.
 */
async function show(url: string, isLast: (url: string) => boolean): Promise<string | null> {
  if (end) throw new Error('The browser is already open');
  let browser: BrowserWindow | undefined;
  const ended = new Promise<string | null>((resolve) => (end = resolve));
  if (globalThis.document) {
    const onForeign = (address: string) => void links.open(address);
    browser = new BrowserWindow({ isLast, onForeign, onEnd: (last) => end?.(last) });
    browser.open(url);
  }
  const last = await ended;
  end = undefined;
  browser?.remove();
  note('inAppBrowser', last === null ? 'closed' : 'redirected');
  return last;
}

/** The address without its parameters, which may hold a code or a token. */
const plain = (url: string) => url.replace(/[?#].*/, '');

export const inAppBrowser: InAppBrowser = {
  isAvailable: async () => true,
  async open(url) {
    note('inAppBrowser', 'open', plain(url));
    await show(url, () => false);
  },
  openSession(url, redirectUrl, { isPrivate = false } = {}) {
    note('inAppBrowser', 'openSession', plain(url), { redirectUrl, isPrivate });
    return show(url, (address) => address.startsWith(redirectUrl));
  },
  close: () => end?.(null),
};

/** The page in the browser leads to this address; without one, the person closes the browser. */
offer('leaveBrowser', (address?: string) => end?.(address ?? null));
