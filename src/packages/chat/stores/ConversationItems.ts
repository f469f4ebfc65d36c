import { action, computed, makeObservable, observable, observableRef } from 'mobx';

import { getDateToDisplay, getDisplayNewMessage, isEcho, MessageState, MessageType } from '../model';
import type { ChatItem, ChatMessage, NewMessageHandler } from '../model';

interface Surroundings {
  welcome(): ChatItem[];
  isOpen(): boolean;
}

/**
 * What a conversation shows, oldest first. A change replaces the list and the items that it concerns, and leaves
 * the others as they are, so that they are not rendered again.
 */
export class ConversationItems {
  conversationChatItems: ChatItem[] = [];
  /** The conversation had begun earlier, so it needs no welcome. */
  hasHistory = false;
  /** A marker was placed below earlier items. */
  hasNewMessage = false;
  readonly newMessageHandler: NewMessageHandler = { updateNewMessage: true };

  constructor(private readonly surroundings: Surroundings) {
    makeObservable(this, {
      conversationChatItems: observableRef,
      hasHistory: observable,
      hasNewMessage: observable,
      chatItems: computed,
      addOwn: action,
      updateMessageState: action,
      receive: action,
      addConversationChatItems: action,
    });
  }

  get chatItems(): ChatItem[] {
    const items = this.conversationChatItems;
    return this.hasHistory ? items : [...this.surroundings.welcome(), ...items];
  }

  /** What the customer wrote and nobody has got yet, oldest first. */
  get unsent(): ChatItem[] {
    return this.conversationChatItems.filter(
      ({ message }) => message.attachment.state === MessageState.SENDING,
    );
  }

  addOwn(message: ChatMessage, awaitedEcho?: string): void {
    const dateToDisplay = getDateToDisplay(this.chatItems.at(-1)?.message, message.participant.updatedAt);
    this.conversationChatItems = [...this.conversationChatItems, { dateToDisplay, message, awaitedEcho }];
  }

  /** An item that was echoed meanwhile has the service's id, and stays sent. */
  updateMessageState(messageId: string | undefined, state: MessageState): void {
    this.conversationChatItems = this.conversationChatItems.map((item) => {
      const { message } = item;
      if (message.id !== messageId) return item;
      return { ...item, message: { ...message, attachment: { ...message.attachment, state } } };
    });
  }

  /** Takes in a poll's messages, and returns those that are new. */
  receive(messages: ChatMessage[]): ChatMessage[] {
    // What came before stays on view, also when the service has forgotten it and another conversation goes on.
    const hasBegun = this.conversationChatItems.some(({ awaitedEcho }) => awaitedEcho === undefined);
    const knownIds = new Set(this.conversationChatItems.map(({ message }) => message.id));
    const fresh = messages.filter(({ id }) => !id || !knownIds.has(id));
    const others = fresh.filter((message) => !this.updateLastUserMessage(message));
    // A first text and its answer also come together, and are no history.
    const isOlder = others.some((message) => message === fresh[0] || isEcho(message));
    if (!hasBegun && fresh.length > 1 && isOlder) this.showHistory(fresh);
    else this.addConversationChatItems(others);
    return fresh;
  }

  addConversationChatItems(messages: ChatMessage[]): void {
    const handler = this.newMessageHandler;
    let items = this.conversationChatItems;
    let previous = this.chatItems.at(-1)?.message;
    for (const message of messages) {
      const dateToDisplay = getDateToDisplay(previous, message.participant.updatedAt);
      const marker = getDisplayNewMessage(this.surroundings.isOpen(), handler, items);
      items = [...marker.items, { dateToDisplay, message, displayNewMessage: marker.displayNewMessage }];
      if (marker.displayNewMessage) {
        handler.updateNewMessage = false;
        handler.newMessageIndex = items.length - 1;
        this.hasNewMessage ||= this.conversationChatItems.length > 0;
      }
      previous = message;
    }
    this.conversationChatItems = items;
  }

  /** What the customer wrote while the history was on its way goes below it, unless it is part of it. */
  private showHistory(messages: ChatMessage[]): void {
    const notEchoed = this.conversationChatItems.filter(({ awaitedEcho }) => awaitedEcho !== undefined);
    this.hasHistory = true;
    this.conversationChatItems = [];
    this.addConversationChatItems(messages);
    for (const { message, awaitedEcho } of notEchoed) this.addOwn(message, awaitedEcho);
  }

  /** Puts an echo in the place of the customer's own item. False for any other message. */
  private updateLastUserMessage(echo: ChatMessage): boolean {
    const index = this.findUerMessageIndex(echo);
    const item = this.conversationChatItems[index];
    if (!item) return false;
    // A button's item keeps its title.
    const { content } = item.message.attachment;
    const attachment = { ...echo.attachment, type: MessageType.TEXT, content, state: MessageState.SENT };
    const echoed = { dateToDisplay: item.dateToDisplay, message: { ...echo, attachment } };
    this.conversationChatItems = this.conversationChatItems.map((other) => (other === item ? echoed : other));
    return true;
  }

  /** The newest item that waits for this echo, or -1. */
  private findUerMessageIndex(echo: ChatMessage): number {
    const { content } = echo.attachment;
    if (!isEcho(echo) || typeof content !== 'string') return -1;
    return this.conversationChatItems.findLastIndex(({ awaitedEcho }) => awaitedEcho === content);
  }
}
