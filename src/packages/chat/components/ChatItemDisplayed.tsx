import { memo } from 'react';

import { SenderEnum, Spacer, SpacerSize } from '@/design/editions/chat';

import { getSender } from '../model';
import type { ChatItem } from '../model';
import { IsLastMessageProvider } from '../providers';
import { Messages } from '../renderers';
import { NotSent } from './NotSent';
import { assistantName, Avatar, DateMessage, DividerInfo, NewMessage } from './surroundings';

interface ItemProps {
  chatItem: ChatItem;
  index: number;
  isLastMessage: boolean;
}

/** Of a run of items from one sender, only the last shows the avatar and the name. */
export function ChatItemDisplayed({ chatItems, ...props }: ItemProps & { chatItems: ChatItem[] }) {
  const { chatItem, index } = props;
  const next = chatItems[index + 1];
  // The welcome may come after what the customer wrote, and then says the date above it.
  const isDateAbove = index > 0 && chatItems[0]?.dateToDisplay === chatItem.dateToDisplay;
  return (
    <Item
      {...props}
      date={isDateAbove ? '' : chatItem.dateToDisplay}
      grouped={!!next && getSender(next) === getSender(chatItem)}
    />
  );
}

/** Knows nothing of the list, so that a new message renders only itself and the one before it. */
const Item = memo(function Item({
  chatItem,
  index,
  isLastMessage,
  date,
  grouped,
}: ItemProps & { date: string; grouped: boolean }) {
  const sender = getSender(chatItem);
  const chatWindowsProps = {
    grouped,
    sender,
    senderName: !grouped && sender === SenderEnum.BOT ? assistantName : undefined,
    avatar: grouped ? <Spacer horizontal size={SpacerSize.HUGE} /> : <Avatar sender={sender} />,
  };
  return (
    <>
      <NewMessage plural={!isLastMessage} showNewMessage={chatItem.displayNewMessage} />
      <DateMessage date={date} />
      <DividerInfo isFirstMessage={index === 0} />
      <IsLastMessageProvider isLastMessage={isLastMessage}>
        <Messages
          message={chatItem.message}
          isLastMessage={isLastMessage}
          chatWindowsProps={chatWindowsProps}
        />
      </IsLastMessageProvider>
      <NotSent chatItem={chatItem} grouped={grouped} />
    </>
  );
});
