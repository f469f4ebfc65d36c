import { action, makeObservable, observable } from 'mobx';

import { createHttpClient } from '@/core/http/httpClient';
import type { HttpOptions } from '@/core/http/httpClient';
import type { TagCoType } from '@/core/tags/enums';

import { DefaultTokenClient } from '../setup';
import type { ChannelId, ClickTag, CompletedSetup } from '../setup';
import { ConversationStore } from './ConversationStore';
import { createTimedStorage } from './timedStorage';
import type { TimedStorage } from './timedStorage';

const privacyKey = 'chatPrivacy';

/** The state of one mounting of the chat. */
export class RootStore {
  isOpen = false;
  /** The cookie notice is up. */
  hasConsentAlert = false;
  /** The customer has sent something. */
  hasInProgress = false;

  readonly isMobile: boolean;
  readonly tokenClient: string;
  readonly univers: string;
  readonly credentials: { channelId: ChannelId; tokenClient: string };
  readonly timedStorage: TimedStorage;
  readonly conversationStore: ConversationStore;
  // A client of its own, which nothing logs or traces: the access token travels in a poll's query.
  private readonly http = createHttpClient();

  constructor(readonly setup: CompletedSetup) {
    const { channelId, tokenClient } = setup;
    this.isMobile = setup.pathname === 'mobile';
    this.tokenClient = tokenClient;
    this.univers = setup.univers;
    this.credentials = { channelId, tokenClient };
    this.timedStorage = createTimedStorage(setup.storage);
    this.conversationStore = new ConversationStore(this);
    makeObservable(this, {
      isOpen: observable,
      hasConsentAlert: observable,
      setOpen: action,
      initConsentAlert: action,
      acknowledgeConsentAlert: action,
    });
  }

  get isProspect(): boolean {
    return ['', DefaultTokenClient.PROSPECT].includes(this.tokenClient);
  }

  setOpen(isOpen: boolean): void {
    this.isOpen = isOpen;
    if (isOpen) this.conversationStore.items.newMessageHandler.updateNewMessage = true;
  }

  /** Sends to paths below the chat service's address. */
  axiosClient({ params }: Pick<HttpOptions, 'params'> = {}) {
    const base = this.setup.CHAT_API_URL;
    return {
      get: <Data>(path: string) => this.http.get<Data>(base + path, { params }),
      post: <Data>(path: string, body: object) => this.http.post<Data>(base + path, body, { params }),
    };
  }

  sendTags(kind: TagCoType, fields: ClickTag): void {
    this.setup.sendTags?.(kind, fields);
  }

  openUrl(address: string): void {
    this.setup.urlOpener?.(address);
  }

  initConsentAlert(): void {
    this.hasConsentAlert = !this.setup.storage?.getItem(privacyKey);
  }

  acknowledgeConsentAlert(): void {
    this.hasConsentAlert = false;
    this.storeChatPrivacy();
  }

  storeChatPrivacy(): void {
    this.setup.storage?.setItem(privacyKey, 'true');
  }
}
