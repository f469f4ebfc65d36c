import type { PartialAppContext } from '@/core/appContext';
import { KaleonHandler } from '@/core/logger/KaleonHandler';
import { isRecord } from '@/core/persistence/readRecord';
import type { StoredRecord } from '@/core/persistence/readRecord';
import { isRecordStringString } from '@/core/utils/values';
import type { Notice } from '@/platform/notices/types';

import { chatClient, chatLink } from './chatPush';
import { sendDeeplinkFromNotif } from './sendDeeplinkFromNotif';

function readAps(context: PartialAppContext, aps = '{}'): StoredRecord {
  try {
    const parsed: unknown = JSON.parse(aps);
    return isRecord(parsed) ? parsed : {};
  } catch (error) {
    context.kaleon ??= new KaleonHandler();
    context.kaleon.traceError(error, 'notif');
    return {};
  }
}

const isLink = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Each sender puts the link somewhere else. */
function findLink(data: StoredRecord, aps: StoredRecord): string | undefined {
  const payload = aps.payload ?? data.payload;
  const fields = isRecordStringString(payload) ? payload : {};
  if (fields.idClient === chatClient) return chatLink;
  return [fields.deepLink_url, data.tavex_deeplink, aps.deepLink_url].find(isLink);
}

/** Leads the customer to where a notice points, as soon as the application can. */
export function handleNotifPress(context: PartialAppContext, notice: Notice | null | undefined): void {
  if (!notice) return;
  const { data = {} } = notice;
  const link = findLink(data, readAps(context, data.aps));
  if (link) sendDeeplinkFromNotif(context, link);
}

/** Returns the listener to presses on the application's own notices. */
export const handleNotifAction =
  (context: PartialAppContext) =>
  (notice: Notice): void =>
    handleNotifPress(context, notice);
