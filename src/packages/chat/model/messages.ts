import uniqueId from 'lodash/uniqueId';

import { SenderEnum } from '@/design/editions/chat';

import { today } from './dates';
import type { MessageState } from './enums';

/** As it came: it is matched against the structure of its kind when it is drawn. */
export interface Attachment {
  type: string;
  content: unknown;
  state?: MessageState;
}

export interface ChatMessage {
  id?: string;
  /** `isBot` is true for the assistant and for advisers alike; `type` is "user" for the customer. */
  participant: { type?: string; isBot?: boolean; updatedAt?: string };
  attachment: Attachment;
  /** By this phone's clock, which may differ from the service's. */
  receivedAt?: number;
  conversationId?: string;
  /** The input is locked while this is the service's latest message. */
  isDisabledInput?: boolean;
  /** The assistant is in charge, not an adviser. */
  isBotEncour?: boolean;
  tc_chatid?: string;
  caseId?: string;
}

export interface ChatItem {
  /** Empty for no date line. */
  dateToDisplay: string;
  message: ChatMessage;
  displayNewMessage?: boolean;
  /** The text that was posted for this item, until the service echoes it. A button shows another one. */
  awaitedEcho?: string;
}

export const isEcho = ({ participant }: ChatMessage): boolean => participant.type === 'user';

export function getSender({ message }: ChatItem): SenderEnum {
  if (!message.participant.isBot) return SenderEnum.USER;
  return message.isBotEncour ? SenderEnum.BOT : SenderEnum.CUSTOMER_ADVISOR;
}

/** A message made here, which is drawn like a received one. */
export const getMessageFromAttachment = (
  attachment: Attachment,
  isBot: boolean,
  conversationId: string,
  isBotEncour: boolean,
): ChatMessage => ({
  id: uniqueId('local-'),
  participant: { type: isBot ? 'bot' : 'user', isBot, updatedAt: today() },
  attachment,
  conversationId,
  isBotEncour,
});

export interface NewMessageHandler {
  /** No marker was placed since the chat was last open. */
  updateNewMessage: boolean;
  newMessageIndex?: number;
}

/** The first item that arrives while the chat is closed takes the marker over from any earlier one. */
export function getDisplayNewMessage(isOpen: boolean, handler: NewMessageHandler, items: ChatItem[]) {
  const displayNewMessage = !isOpen && handler.updateNewMessage;
  const unmark = (item: ChatItem) => (item.displayNewMessage ? { ...item, displayNewMessage: false } : item);
  return { displayNewMessage, items: displayNewMessage ? items.map(unmark) : items };
}
