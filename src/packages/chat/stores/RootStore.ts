import { action, makeObservable, observable } from 'mobx';

import { createHttpClient } from '@/core/http/httpClient';
import type { HttpOptions } from '@/core/http/httpClient';
import { packageSession } from '@/core/session/packageSession';
import type { TagCoType } from '@/core/tags/enums';

import { DefaultTokenClient } from '../setup';
import type { ChannelId, ClickTag, CompletedSetup } from '../setup';
import { createConversationStore } from './ConversationStore';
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
  /** What is being written. */
  draft = '';

  readonly isMobile: boolean;
  readonly univers: string;
  readonly timedStorage: TimedStorage;
  readonly conversationStore: ReturnType<typeof createConversationStore>;
  // A client of its own, which nothing logs or traces: the access token travels in a poll's query.
  private readonly http = createHttpClient();
  /** False once the person has signed out who opened the chat. */
  readonly isLasting = packageSession.watch();

  constructor(readonly setup: CompletedSetup) {
    this.isMobile = setup.pathname === 'mobile';
    this.univers = setup.univers;
    this.timedStorage = createTimedStorage(setup.storage);
    this.conversationStore = createConversationStore(this);
    makeObservable(this, {
      isOpen: observable,
      hasConsentAlert: observable,
      draft: observable,
      setOpen: action,
      setDraft: action,
      initConsentAlert: action,
      acknowledgeConsentAlert: action,
    });
  }

  get tokenClient(): string {
    const { tokenClient } = this.setup;
    return typeof tokenClient === 'string' ? tokenClient : tokenClient();
  }

  get credentials(): { channelId: ChannelId; tokenClient: string } {
    return { channelId: this.setup.channelId, tokenClient: this.tokenClient };
  }

  /** The credentials for a request, with a token that the service still knows. */
  async renewedCredentials(): Promise<RootStore['credentials']> {
    await this.setup.untilRenewed?.();
    return this.credentials;
  }

  get isProspect(): boolean {
    return ['', DefaultTokenClient.PROSPECT].includes(this.tokenClient);
  }

  setOpen(isOpen: boolean): void {
    this.isOpen = isOpen;
    if (isOpen) this.conversationStore.newMessageHandler.updateNewMessage = true;
  }

  setDraft(text: string): void {
    this.draft = text;
  }

  /** Sends to paths below the chat service's address, until the next sign-out. */
  axiosClient({ params }: Pick<HttpOptions, 'params'> = {}) {
    const base = this.setup.CHAT_API_URL;
    const { http } = this;
    return {
      get: <Data>(path: string) => this.whileLasting(() => http.get<Data>(base + path, { params })),
      post: <Data>(path: string, body: object) =>
        this.whileLasting(() => http.post<Data>(base + path, body, { params })),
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

  /** What one person wrote is neither sent in the next one's name, nor answered to them. */
  private async whileLasting<Response>(send: () => Promise<Response>): Promise<Response> {
    if (!this.isLasting()) throw new Error('The message came after the sign-out');
    const response = await send();
    if (!this.isLasting()) throw new Error('The response came after the sign-out');
    return response;
  }
}
