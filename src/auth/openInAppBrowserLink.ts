import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { AppFlowStore } from '@/core/session/AppFlowStore';
import { device } from '@/platform/device';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { statusBar } from '@/platform/statusBar';

export enum InAppBrowserType {
  /** Shows a page until the person closes it. */
  DEFAULT = 'DEFAULT',
  /** Shows pages until one leads to `deeplink`. */
  AUTH = 'AUTH',
}

interface BrowserRequest {
  url: string;
  type?: InAppBrowserType;
  /** How the address begins that ends the session. */
  deeplink?: string;
  /** Receives that address whole, or false when the person closed the browser. */
  callback?: (url: string | false) => void;
  kaleon: KaleonHandler;
  appFlowStore: AppFlowStore;
  /** Whether the browser forgets the session with its last page. */
  ephemeralWebSession?: boolean;
}

/** The browser's pages have a dark edge at the top. On iOS they take a moment to slide in. */
function lightenStatusBar(): () => void {
  let restore: (() => void) | undefined;
  const timer = setTimeout(() => (restore = statusBar.lighten()), device.os() === 'ios' ? 400 : 0);
  return () => {
    clearTimeout(timer);
    restore?.();
  };
}

async function show({ url, type, deeplink, callback, ephemeralWebSession = false }: BrowserRequest) {
  if (type !== InAppBrowserType.AUTH || !deeplink) return inAppBrowser.open(url);
  const end = await inAppBrowser.openSession(url, deeplink, { isPrivate: ephemeralWebSession });
  callback?.(end ?? false);
}

/**
 * Shows a page in the system's browser above the application, and settles when the browser is gone. Never
 * rejects. Without a browser, or after a failure, `callback` is not called.
 */
export async function openInAppBrowserLink(request: BrowserRequest): Promise<void> {
  const { appFlowStore, kaleon } = request;
  let restoreStatusBar: (() => void) | undefined;
  try {
    if (!(await inAppBrowser.isAvailable())) {
      // Whoever signed in before knows their browser; a new customer is told what is missing.
      if (appFlowStore.isFirstLaunch) appFlowStore.isInappbrowserError = true;
      return;
    }
    restoreStatusBar = lightenStatusBar();
    await show(request);
  } catch (error) {
    kaleon.traceError(error, 'InAppBrowser is not Available');
  } finally {
    restoreStatusBar?.();
  }
}
