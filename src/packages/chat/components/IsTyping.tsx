/*
 * Shows a typing picture below the conversation for at most four seconds after the customer's text
 * has been sent to the assistant. Whether it shows is worked out at each render from the store's
 * last item; the timer's one task is to record that this item has had its time. A newer last item
 * hides the picture at once unless it qualifies too.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { Columns, Image, Spacer, SpacerSize } from '@/design/editions/chat';

import { matches, MessageState, textUser } from '../model';
import type { ChatItem } from '../model';
import { useStores } from '../providers';
import { getIsTyping } from './pictures';

const shownMs = 4000;

/**
 * The state must be SENT, so a text that is still on its way or has failed shows no picture.
 * Attachments without a state do not match textUser.
 */
const awaitsAssistant = ({ message: { isBotEncour, attachment } }: ChatItem) =>
  !!isBotEncour && matches(attachment, textUser) && attachment.state === MessageState.SENT;

/** For a moment after a text has reached the assistant. */
export const IsTyping = observer(function IsTyping() {
  const { lastChatItem } = useStores().rootStore.conversationStore;
  // Keeps the item itself and not a flag: a new last item differs from it by identity, so nothing
  // has to be reset.
  const [expiredFor, setExpiredFor] = useState<ChatItem>();
  const isShown = !!lastChatItem && lastChatItem !== expiredFor && awaitsAssistant(lastChatItem);

  // When the last item changes, the cleanup drops the old timer before the next one starts, so
  // four full seconds are counted for the new item.
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setExpiredFor(lastChatItem), shownMs);
    return () => clearTimeout(timer);
  }, [isShown, lastChatItem]);

  if (!isShown) return null;
  return (
    <Columns>
      <Spacer horizontal size={SpacerSize.SMALL} />
      <Image src={getIsTyping()} alt="Réponse en cours" width={24} height={24} />
    </Columns>
  );
});
