/*
 * Picks the renderer for one message by testing its attachment against the model's descriptions in
 * turn; the first match wins. A match also narrows the attachment's type for the component that
 * gets it. Renderers that draw a bubble receive the item's surroundings as well, while pictures,
 * cards, lists, events and waiting signs go without.
 */
import * as model from '../model';
import { matches } from '../model';
import type { ChatMessage } from '../model';
import { ButtonListMessage } from './ButtonList';
import { CardMessage, Carousel } from './CardMessage';
import { List } from './List';
import { Picture } from './Picture';
import { QuickReplies } from './QuickReplies';
import { RichTexts } from './RichText';
import { isEvent } from './richTextRules';
import { EventText, SimpleText } from './Text';
import type { ChatWindowsProps } from './types';
import { Loader, Timer } from './waiting';

interface MessagesProps {
  message: ChatMessage;
  isLastMessage: boolean;
  chatWindowsProps: ChatWindowsProps;
}

/** Draws an attachment by its kind. One that lacks the structure of its kind draws nothing. */
export function Messages({ message, isLastMessage, chatWindowsProps }: MessagesProps) {
  // Typed as unknown, so that a renderer gets the attachment only after a match has established
  // its structure.
  const attachment: unknown = message.attachment;
  const bubble = { chatWindowsProps };

  if (matches(attachment, model.text)) return <SimpleText attachment={attachment} {...bubble} />;
  if (matches(attachment, model.richText)) {
    // The first segment alone decides: with the event prefix there, the message becomes a labelled
    // line without a bubble, whatever segments follow.
    if (isEvent(attachment.content)) return <EventText attachment={attachment} />;
    return (
      <RichTexts attachment={attachment} isLastMessage={isLastMessage} caseId={message.caseId} {...bubble} />
    );
  }
  if (matches(attachment, model.quickReplies)) return <QuickReplies attachment={attachment} {...bubble} />;
  if (matches(attachment, model.button)) return <ButtonListMessage attachment={attachment} {...bubble} />;
  if (matches(attachment, model.picture)) return <Picture attachment={attachment} />;
  if (matches(attachment, model.card)) return <CardMessage attachment={attachment} />;
  if (matches(attachment, model.carousel)) return <Carousel attachment={attachment} />;
  if (matches(attachment, model.list)) return <List attachment={attachment} />;
  if (matches(attachment, model.loader)) return <Loader />;
  if (matches(attachment, model.timer)) {
    // The arrival time lets the countdown deduct the seconds that passed before it was drawn.
    return <Timer attachment={attachment} receivedAt={message.receivedAt} />;
  }
  return null;
}
