import type { PartialAppContext } from '@/core/appContext';
import { KaleonHandler } from '@/core/logger/KaleonHandler';
import { isRecord } from '@/core/persistence/readRecord';
import { silentClientKey } from '@/core/services/preferences';
import { device } from '@/platform/device';
import { notices } from '@/platform/notices';
import type { Notice } from '@/platform/notices/types';
import type { Message } from '@/platform/push/types';
import { sharedStorage } from '@/platform/sharedStorage';

import { chatClient, chatLink } from './chatPush';
import { isForCustomer } from './isForCustomer';
import { cloudAirshipNotif, druvianNotif, druvianPayload } from './payloads';
import { getPermissionNotif } from './permission';

interface Told {
  title?: string | undefined;
  body?: string | undefined;
  link?: string | undefined;
}

/** `handleNotifPress` finds the link where every sender puts it. */
const asNotice = ({ title, body = '', link }: Told): Notice => ({
  body,
  ...(title && { title }),
  ...(link && { data: { aps: JSON.stringify({ payload: { deepLink_url: link } }) } }),
});

function readPayload({ kaleon }: PartialAppContext, payload: string) {
  try {
    return druvianPayload.parse(JSON.parse(payload));
  } catch (error) {
    kaleon?.traceError(error, 'notif');
    return {};
  }
}

/** What a message tells the customer: null for one that need not be shown, nothing for an unknown one. */
async function read(context: PartialAppContext, message: Message): Promise<Told | null | undefined> {
  const campaign = cloudAirshipNotif.safeParse(message).data?.data;
  if (campaign?.tavex_deeplink) {
    // There, the vendor of the campaigns shows its own notices.
    if (device.os() === 'android') return null;
    return {
      title: campaign['com.urbanairship.title'],
      body: campaign['com.urbanairship.push.ALERT'],
      link: campaign.tavex_deeplink,
    };
  }
  const own = druvianNotif.safeParse(message).data?.data;
  if (!own) return undefined;
  const { idClient, deepLink_url } = readPayload(context, own.payload);
  const told = { title: own.title, body: own.message };
  if (idClient !== chatClient) return { ...told, link: deepLink_url };
  const isInFront = (await sharedStorage.getString(silentClientKey)) === chatClient;
  return isInFront ? null : { ...told, link: chatLink };
}

async function show(context: PartialAppContext, message: Message): Promise<void> {
  const told = await read(context, message);
  if (told === undefined) throw new Error('Not airship or druvian push');
  if (told && (await getPermissionNotif()) && (await isForCustomer())) await notices.display(asNotice(told));
}

/** What a message is made of, for the event log, which must not hear what it tells the person. */
const fieldsOf = (message: unknown): string[] =>
  isRecord(message)
    ? Object.entries(message).flatMap(([name, value]) => [
        name,
        ...fieldsOf(value).map((inner) => `${name}.${inner}`),
      ])
    : [];

/**
 * Shows what the operator pushes to the phone, if somebody is signed in who wants notices. It may run without any screen.
 * Resolves to whether the message was dealt with.
 */
export async function handleNotif(context: PartialAppContext, message: Message): Promise<boolean> {
  context.kaleon ??= new KaleonHandler();
  try {
    await show(context, message);
    return true;
  } catch (error) {
    context.kaleon.traceError(error, 'notif', { notif: fieldsOf(message) });
    return false;
  }
}
