import * as z from 'zod/mini';

/** What senders push to the phone. Messages carry more than is listed; the rest is passed over. */

const text = z.optional(z.string());

export const airshipExtraData = z.object({
  tavex_deeplink: text,
  'com.urbanairship.metadata': text,
  'com.urbanairship.push.ALERT': text,
  'com.urbanairship.push.CANONICAL_PUSH_ID': text,
  'com.urbanairship.push.PUSH_ID': text,
  'com.urbanairship.title': text,
});

export const airshipImExtraData = z.object({
  tavex_deeplink: text,
  payload: z.optional(
    z.object({ api_version: text, deepLink_url: text, idClient: text, notificationId: text, roomId: text }),
  ),
});

const cloudMessage = {
  from: text,
  messageId: text,
  sentTime: z.optional(z.number()),
  ttl: z.optional(z.number()),
};

/** A cloud message with a campaign's data. */
export const cloudAirshipNotif = z.object({ ...cloudMessage, data: airshipExtraData });

/** A cloud message from the operator's own back end; its payload is the text of a JSON object. */
export const druvianNotif = z.object({
  ...cloudMessage,
  data: z.object({ message: z.string(), payload: z.string(), sound: text, title: text }),
});

/** What that text holds. */
export const druvianPayload = z.object({ idClient: text, deepLink_url: text });

const notice = { alert: text, notificationId: text, title: text };
const isForeground = z.optional(z.boolean());

/** A campaign's notice was pressed; senders use two forms. */
export const airshipResponseNotif = z.object({
  isForeground,
  notification: z.object({ ...notice, extras: airshipExtraData }),
});
export const airshipAlternativeResponseNotif = z.object({
  isForeground,
  pushPayload: z.object({ ...notice, extras: airshipExtraData }),
});

/** The notice of a chat message was pressed. */
export const airshipIMResponseNotif = z.object({
  isForeground,
  pushPayload: z.object({ ...notice, extras: airshipImExtraData }),
});

export const airshipDeeplink = z.object({ deepLink: z.string() });
