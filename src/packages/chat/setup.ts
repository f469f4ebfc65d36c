import pickBy from 'lodash/pickBy';

import type { Storage } from '@/core/logger/Storage';
import type { TagCoType } from '@/core/tags/enums';

export enum ChannelId {
  APP = 'app',
  WEB = 'web',
}

export enum DefaultTokenClient {
  PROSPECT = 'prospect',
}

export type ChatStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;
export type ClickTag = Record<'actionclic' | 'categorieclic' | 'nomclic', string>;

export interface CompletedSetup {
  CHAT_API_URL: string;
  CHAT_WS_URL: string;
  /** Names the entry by which the customer came. */
  univers: string;
  /**
   * The customer's access token; an empty one, or the default, for somebody who is not signed in. A function is asked
   * for each request, for a session that is renewed while the chat is open.
   */
  tokenClient: string | (() => string);
  /** Settles when a renewal of that token is over. Each request waits for it. */
  untilRenewed?: () => Promise<void>;
  title: string;
  channelId: ChannelId;
  hasFabButton: boolean;
  /** The set-up is read once for each key: any other change is ignored while the chat is mounted. */
  key?: string;
  /** "mobile" in the application. Anything else is the operator's web site. */
  pathname?: string;
  /** Must be loaded already: it is read without waiting. */
  storage?: ChatStorage;
  sendTags?: (kind: TagCoType, fields: ClickTag) => unknown;
  goBack?: () => void;
  urlOpener?: (address: string) => void;
}

/** Everything that the chat gets from its host. */
export type ChatSetup = Partial<CompletedSetup>;

const defaults: CompletedSetup = {
  CHAT_API_URL: 'https://chat-preprod.valmorin.example/botconnector',
  CHAT_WS_URL: 'wss://chat-dev.valmorin.example/botconnector/chatistypingEvent/conversations/',
  univers: '',
  tokenClient: DefaultTokenClient.PROSPECT,
  title: '',
  channelId: ChannelId.WEB,
  hasFabButton: true,
};

/** An empty text is a value, and overrides its default. */
export const completeSetup = (setup: ChatSetup): CompletedSetup => ({
  ...defaults,
  ...pickBy(setup, (value) => value != null),
});
