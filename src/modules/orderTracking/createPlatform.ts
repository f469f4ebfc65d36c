import { runInAction } from 'mobx';

import { getEnvConfig } from '@/core/config/environments';
import type { Tracer } from '@/core/gateway/settle';
import { isCorrectDate } from '@/core/utils/dates';
import type { WebviewStore } from '@/core/webview/WebviewStore';
import type { CalendarEntry, OrderPlatform, PageOptions } from '@/packages/orderTracking';
import { calendar } from '@/platform/calendar';
import { links } from '@/platform/links';

/** The watcher ends with its page: left behind, it would also act on the payment of an invoice. */
function openPage(
  webviewStore: WebviewStore,
  uri: string,
  { onChangeUrl, onClose, onFormSent, ...params }: PageOptions = {},
) {
  const watcher = onChangeUrl && ((url: string) => onChangeUrl(url, () => webviewStore.close()));
  runInAction(() => {
    if (watcher) webviewStore.onChangeUrl = watcher;
    webviewStore.onFormSent = onFormSent ?? null;
    webviewStore.onClose = () => {
      if (watcher) webviewStore.onChangeUrl = null;
      webviewStore.onFormSent = null;
      onClose?.();
    };
    webviewStore.open({ ...params, uri });
  });
}

async function addToCalendar({ title, dateStart, dateEnd }: CalendarEntry, kaleon: Tracer) {
  const report = (error: unknown) => kaleon.traceError(error, 'OrderTrackingScreen');
  try {
    if (![dateStart, dateEnd].every(isCorrectDate))
      throw new Error('orderTrackingScreen: calendar, date invalid');
    const outcome = await calendar.addEvent({
      title,
      notes: title,
      start: new Date(dateStart),
      end: new Date(dateEnd),
    });
    if (outcome === 'blocked')
      report(new Error('orderTrackingScreen: calendar, permission denied or restricted'));
    return outcome;
  } catch (error) {
    report(error);
    return 'failed';
  }
}

/** What the application does for the package. */
export const createPlatform = (webviewStore: WebviewStore, kaleon: Tracer): OrderPlatform => ({
  uri: {
    openUrl: (uri, options) => openPage(webviewStore, uri, options),
    downloadFromUrl: (path) => links.open(getEnvConfig('api_base') + path),
    openCalendar: (entry) => addToCalendar(entry, kaleon),
  },
});
