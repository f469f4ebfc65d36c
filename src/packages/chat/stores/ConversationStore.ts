import { action, makeObservable, observable, runInAction } from 'mobx';

import { ActionClic } from '@/core/tags/enums';
import { handOn } from '@/core/utils/handOn';

import { getMessageFromAttachment, isEcho, MessageState, MessageType } from '../model';
import type { Attachment, ChatItem, ChatMessage } from '../model';
import { ChannelId } from '../setup';
import {
  fetchNewMessages,
  fetchPreview,
  isUnknownConversation,
  postConversation,
  postMessage,
} from './chatService';
import { ConversationItems } from './ConversationItems';
import type { RootStore } from './RootStore';
import { Timer } from './Timer';
import { WelcomMessagesStore } from './WelcomMessagesStore';

export interface TextMessage {
  /** What the service gets. */
  valueMessage: string;
  /** What the conversation shows in its place: a button's title. */
  titleMessage?: string;
  isBot?: boolean;
}

const inputLockMs = 10_000;
const longestLoadingMs = 3000;
const longestRetrySeconds = 30;
const noMorePolls = -1;

/** The one conversation of a mounting: it starts it, sends the customer's texts, and polls for the answers. */
export class ConversationStore extends WelcomMessagesStore {
  chatId = '';
  lastMessageId = '';
  isLoading = true;
  isDisabledInput = false;
  /** The address of the picture that is shown enlarged. */
  showModalWithImage: string | undefined = undefined;
  hasCreationFailed = false;
  /** In a row. */
  failedPolls = 0;

  readonly items = new ConversationItems({
    welcome: () => this.welcomChatItems,
    isOpen: () => this.parentStore.isOpen,
  });
  private readonly timerEnableInput = new Timer(action(() => (this.isDisabledInput = false)));
  private readonly timerLoading = new Timer(action(() => (this.isLoading = false)));
  private isFirstMsgClient = true;
  /** The service had forgotten a conversation, and has not answered about the next one yet. */
  private isReplaced = false;
  private creation?: Promise<void>;
  /** Texts are posted one after the other, so that they arrive in their order. */
  private lastSend: Promise<unknown> = Promise.resolve();

  constructor(parentStore: RootStore) {
    super(parentStore);
    makeObservable(this, {
      chatId: observable,
      isLoading: observable,
      isDisabledInput: observable,
      showModalWithImage: observable,
      hasCreationFailed: observable,
      failedPolls: observable,
      createConversationSuccesful: action,
      sendText: action,
      sendMessage: action,
      showImage: action,
    });
  }

  get lastChatItem(): ChatItem | undefined {
    return this.items.chatItems.at(-1);
  }

  get isTalkingToBot(): boolean {
    return !this.lastChatItem || !!this.lastChatItem.message.isBotEncour;
  }

  showImage(address: string | undefined): void {
    this.showModalWithImage = address;
  }

  clearTimers(): void {
    this.timerEnableInput.clearTimer();
    this.timerLoading.clearTimer();
  }

  override async getChannelPreferences(): Promise<void> {
    await super.getChannelPreferences();
    this.saveConversationId();
  }

  /** Keeps the conversation that there is. Only one that was opened without a client token is ever resumed. */
  async startConversation(): Promise<void> {
    if (this.chatId) return;
    if (this.creation || this.hasCreationFailed) return this.createConversation();
    const { timedStorage, isProspect } = this.parentStore;
    const storedId = timedStorage.getData('conversationId');
    const mayResume = isProspect && timedStorage.getData('conversationOwner') === 'prospect';
    if (!storedId || !mayResume) return this.createConversation();
    this.createConversationSuccesful(storedId);
  }

  /** Joins a request that is under way. Never rejects. */
  createConversation(): Promise<void> {
    const fail = action(() => {
      this.hasCreationFailed = true;
      this.isLoading = false;
    });
    return (this.creation ??= postConversation(this.parentStore)
      .then((chatId) => this.createConversationSuccesful(chatId), fail)
      .finally(() => (this.creation = undefined)));
  }

  createConversationSuccesful(chatId: string): void {
    this.chatId = chatId;
    this.hasCreationFailed = false;
    this.saveConversationId();
    for (const { message, awaitedEcho } of this.items.unsent) {
      this.sendMessage({ content: awaitedEcho, type: MessageType.TEXT }, message.id);
    }
  }

  /** Shows a text at once, and sends it as soon as there is a conversation. */
  sendText({ valueMessage, titleMessage, isBot = false }: TextMessage): void {
    const { id } = this.addChatItemFromText(titleMessage || valueMessage, isBot, valueMessage);
    this.isLoading = false;
    this.parentStore.hasInProgress = true;
    if (this.chatId) this.sendMessage({ content: valueMessage, type: MessageType.TEXT }, id);
    else if (this.hasCreationFailed) void this.createConversation();
  }

  /** Posts an attachment, and marks the item of `messageId` with the outcome. */
  sendMessage(attachment: Attachment, messageId?: string): void {
    if (this.isTalkingToBot) {
      this.isDisabledInput = true;
      this.timerEnableInput.startTimer(inputLockMs);
    }
    if (this.isFirstMsgClient) this.sendClickTag(ActionClic.SELECTION, 'Premiere_action_utilisateur');
    this.isFirstMsgClient = false;
    const { chatId } = this;
    if (!chatId) return;

    const fail = action(() => {
      this.items.updateMessageState(messageId, MessageState.FAILED);
      // No answer is to come.
      if (this.timerEnableInput.isPending) this.lockInput(false);
    });
    this.items.updateMessageState(messageId, MessageState.SENDING);
    this.lastSend = this.lastSend
      .then(() => postMessage(this.parentStore, chatId, attachment))
      .then(() => this.items.updateMessageState(messageId, MessageState.SENT), fail);
  }

  /** Returns the seconds until the next poll: the service's, or a growing pause after a failure. Never rejects. */
  async pollMessaging(): Promise<unknown> {
    const { chatId } = this;
    if (this.isLoading && !this.timerLoading.isPending) this.timerLoading.startTimer(longestLoadingMs);
    try {
      if (this.isRoojoomPreview()) return await this.showPreview();
      const { messages, waitTime } = await fetchNewMessages(this.parentStore, chatId, this.lastMessageId);
      if (chatId !== this.chatId) return noMorePolls;
      runInAction(() => this.receive(messages));
      return waitTime;
    } catch (error) {
      return chatId === this.chatId ? runInAction(() => this.failPoll(error)) : noMorePolls;
    }
  }

  private addChatItemFromText(content: string, isBot: boolean, sentText: string): ChatMessage {
    const attachment = { type: MessageType.TEXT, content, state: MessageState.SENDING };
    const message = getMessageFromAttachment(
      attachment,
      isBot,
      this.chatId,
      !!this.lastChatItem?.message.isBotEncour,
    );
    this.items.addOwn(message, sentText);
    return message;
  }

  private receive(messages: ChatMessage[]): void {
    const fresh = this.items.receive(messages);
    this.lastMessageId = messages.findLast(({ id }) => id)?.id ?? this.lastMessageId;
    // An echo alone leaves the timer running: the input opens again even if nobody answers.
    const lastAnswer = fresh.findLast((message) => !isEcho(message));
    if (lastAnswer) this.lockInput(!!lastAnswer.isDisabledInput);
    this.saveTagId();
    this.endLoading();
  }

  private async showPreview(): Promise<number> {
    const { messages } = await fetchPreview(this.parentStore, this.previewQuery);
    runInAction(() => {
      this.items.addConversationChatItems(messages);
      this.lockInput(true);
      this.endLoading();
    });
    return noMorePolls;
  }

  private failPoll(error: unknown): number {
    // It was stored, or left open for hours. Asking for it again would fail for ever.
    if (isUnknownConversation(error) && !this.isReplaced) {
      this.isReplaced = true;
      this.chatId = '';
      this.lastMessageId = '';
      // What it had locked the input for is not to come.
      this.lockInput(false);
      void this.createConversation();
      return noMorePolls;
    }
    this.isLoading = false;
    this.failedPolls += 1;
    return Math.min(2 ** this.failedPolls, longestRetrySeconds);
  }

  private endLoading(): void {
    this.timerLoading.clearTimer();
    this.isLoading = false;
    this.isReplaced = false;
    this.failedPolls = 0;
  }

  private lockInput(isLocked: boolean): void {
    this.timerEnableInput.clearTimer();
    this.isDisabledInput = isLocked;
  }

  /** Needs the id and the preferences, which arrive in either order. */
  private saveConversationId(): void {
    const { timedStorage, isProspect, isLasting } = this.parentStore;
    const timeToLive = this.welcomData?.results.conversationTimeToLive;
    if (!this.chatId || !timeToLive || !isLasting()) return;
    timedStorage.saveData('conversationOwner', isProspect ? 'prospect' : 'customer', timeToLive);
    timedStorage.saveData('conversationId', this.chatId, timeToLive);
  }

  /** The web site's tags name the conversation. */
  private saveTagId(): void {
    const { credentials, timedStorage } = this.parentStore;
    const tagId = this.lastChatItem?.message.tc_chatid;
    if (credentials.channelId === ChannelId.WEB && tagId) timedStorage.saveData('tc_chatid', tagId, '120');
  }
}

export function createConversationStore(parentStore: RootStore) {
  const store = new ConversationStore(parentStore);
  return handOn(store, store.items, ['chatItems', 'hasHistory', 'newMessageHandler', 'unsent']);
}
