/*
 * Turns the needs of the chat into HTTP calls, and their bodies into checked values. Each request
 * goes through the root store's axiosClient, which refuses to send or to answer after a sign-out.
 * Calls about a conversation first await renewedCredentials, so that channel and token are read
 * after any renewal; the preferences and the preview do without. Both kinds of poll end in
 * fetchMessages, which evens out what the service sent.
 */
import type { HttpAnswer } from '@/core/http/httpClient';

import type { Attachment, ChatMessage } from '../model';
import type { RootStore } from './RootStore';

/** The requests of the chat service. Each rejects when it fails, or when its response lacks the payload. */

export interface ChannelPreferences {
  results: {
    /** The JSON of a list of attachments, or a plain text. */
    welcomeMessage?: string;
    characterLimit?: number;
    /** In minutes. */
    conversationTimeToLive?: number | string;
  };
}

interface Poll {
  messages: ChatMessage[];
  /** Seconds until the next poll. Anything but a number from zero up means that there is none. */
  waitTime: unknown;
}

type Response<Results> = { results?: Results } | null;

/**
 * A null body and one without results both throw here, so callers can destructure the value at
 * once. An empty object passes, which is why callers check the fields they need.
 */
function resultsOf<Results>({ data }: HttpAnswer<Response<Results>>): Results {
  if (!data?.results) throw new Error('The chat service sent no results');
  return data.results;
}

export async function fetchPreferences(root: RootStore): Promise<ChannelPreferences> {
  const response = await root
    .axiosClient({ params: { labelButton: root.univers } })
    .get<ChannelPreferences>(`/preferences/channel/NEWFORMAT/${root.credentials.channelId}`);
  return { ...response.data, results: resultsOf(response) };
}

export async function postConversation(root: RootStore): Promise<string> {
  const { channelId, tokenClient } = await root.renewedCredentials();
  const { chatId } = resultsOf(
    await root
      .axiosClient()
      .post<Response<{ chatId?: string }>>(`/conversationsv2/channel/${channelId}`, { tokenClient }),
  );
  // An empty id is refused like a missing one, since later paths are built from it.
  if (!chatId) throw new Error('The chat service sent no conversation id');
  return chatId;
}

export async function postMessage(root: RootStore, chatId: string, attachment: Attachment): Promise<void> {
  const { channelId, tokenClient } = await root.renewedCredentials();
  const memory = {
    token: tokenClient,
    botActuel: root.univers,
    chat_openingType: '',
    chat_openingCanale: channelId,
  };
  // The body of the answer is not read: the message counts as sent once the request resolves.
  await root.axiosClient().post(`/messagesrecive/channel/${channelId}`, {
    chatId,
    message: { attachment },
    memoryOptions: { memory, merge: false },
  });
}

async function fetchMessages(root: RootStore, path: string, params: Record<string, string>): Promise<Poll> {
  const { messages, waitTime } = resultsOf(
    await root
      .axiosClient({ params })
      .get<Response<{ messages?: (Partial<ChatMessage> | null)[]; waitTime?: unknown }>>(path),
  );
  if (!Array.isArray(messages)) throw new Error('The chat service sent no list of messages');
  // Null entries go first, because withRequiredFields reads properties of each message. waitTime
  // is handed on unchecked, so its reader must test it.
  return { messages: messages.filter((message) => !!message).map(withRequiredFields), waitTime };
}

/** An incomplete message draws nothing, and leaves the others alone. */
const withRequiredFields = (message: Partial<ChatMessage>): ChatMessage => ({
  ...message,
  participant: message.participant ?? {},
  attachment: message.attachment ?? { type: '', content: null },
  receivedAt: Date.now(),
});

export async function fetchNewMessages(
  root: RootStore,
  chatId: string,
  lastMessageId: string,
): Promise<Poll> {
  const { channelId, tokenClient } = await root.renewedCredentials();
  // The id fills one segment of the path, so it is encoded: a/b becomes a%2Fb.
  const path = `/messages/channel/${channelId}/conversations/${encodeURIComponent(chatId)}/NEWFORMAT/poll`;
  return fetchMessages(root, path, {
    last_message_id: lastMessageId,
    tokenClient,
    labelButton: root.univers,
  });
}

export const fetchPreview = (root: RootStore, query: Record<string, string>): Promise<Poll> =>
  fetchMessages(root, '/messages/channel/web/roojoom/preview', query);

/**
 * Accepts any rejected value: an error without a response, such as one thrown by resultsOf, gives
 * undefined and hence false.
 */
export const isUnknownConversation = (error: unknown): boolean =>
  (error as { response?: { status?: number } } | undefined)?.response?.status === 404;
