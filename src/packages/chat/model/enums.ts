import { members } from '@/design/members';

export const MessageType = {
  BUTTONS: 'buttons',
  CARD: 'card',
  CAROUSEL: 'carousel',
  /** Only as a segment of rich text. */
  LINK: 'link',
  LIST: 'list',
  QUICK_REPLIES: 'quickReplies',
  PICTURE: 'picture',
  TEXT: 'text',
  LOADER: 'loader',
  TIMER: 'timer',
} as const;

/** How far one of the customer's own messages has come. */
export const MessageState = members('SENT', 'SENDING', 'FAILED');
export type MessageState = keyof typeof MessageState;

export enum ScreenName {
  CONVERSATION = 'conversation',
  MENU = 'menu',
  RGPD = 'rgpd',
}
