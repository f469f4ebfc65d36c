/*
 * Draws what surrounds a message: the sender's picture, the new-message heading, the date line and
 * the line that opens a conversation. ChatItemDisplayed renders these parts for an item without
 * checking whether they apply; each part returns null when it has nothing to show. The assistant's
 * name lives here too, since the divider and the bubbles share it.
 */
import { observer } from 'mobx-react-lite';

import {
  AutoLayout,
  Icon,
  IconName,
  IconSize,
  Image,
  SenderEnum,
  Spacer,
  SpacerSize,
  Text,
  TextLevels,
  TypographyAlign,
  TypographyBold,
} from '@/design/editions/chat';

import { useStores } from '../providers';
import { LabelledLine } from '../renderers/Text';
import { getBotImageSender } from './pictures';

export const assistantName = 'Tevrin';

const label = [TypographyAlign.TEXT_CENTERED, TypographyBold.TEXT_WEIGHT_SEMIBOLD];

export function Avatar({ sender }: { sender: SenderEnum }) {
  // The customer's messages get no picture. A sender that is neither the customer nor the
  // assistant falls through to the headset icon.
  if (sender === SenderEnum.USER) return null;
  if (sender === SenderEnum.BOT) return <Image src={getBotImageSender()} width={32} height={32} />;
  return <Icon name={IconName.USER_HEADSET} size={IconSize.SMALL} />;
}

/**
 * The heading stands above the first unread item, and the caller sets plural when that item is not
 * the last. With one unread item it is singular; once a second follows, it turns plural.
 */
export function NewMessage({ plural, showNewMessage }: { plural: boolean; showNewMessage?: boolean }) {
  if (!showNewMessage) return null;
  return (
    <>
      <Spacer size={SpacerSize.MEDIUM} />
      <Text level={TextLevels.TWO} typo={label}>
        {plural ? 'Nouveaux Messages' : 'Nouveau Message'}
      </Text>
      <Spacer size={SpacerSize.SMALL} />
    </>
  );
}

/**
 * An empty string is how callers ask for no date line, for instance when the day has not changed.
 */
export function DateMessage({ date }: { date: string }) {
  if (!date) return null;
  return (
    <>
      <Text level={TextLevels.THREE} typo={label}>
        {date}
      </Text>
      <Spacer size={SpacerSize.SMALL} />
    </>
  );
}

/** Opens a conversation that has no history. */
export const DividerInfo = observer(function DividerInfo({ isFirstMessage }: { isFirstMessage: boolean }) {
  const { conversationStore } = useStores().rootStore;
  // The index alone is not enough: with earlier history, the first item shown does not start the
  // conversation.
  if (!isFirstMessage || conversationStore.hasHistory) return null;
  return (
    <AutoLayout edges={['bottom']} edgeSize={SpacerSize.SMALL}>
      <LabelledLine label={`Conversation avec ${assistantName}`} />
    </AutoLayout>
  );
});
