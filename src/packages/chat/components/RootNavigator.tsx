/*
 * Puts the chat's current screen into its window. The navigation provider decides which screen
 * that is, the root store whether the window is active, and usePlatform ties the back key to both
 * the screens and the host's goBack. The component therefore has to be rendered below the store
 * and navigation providers.
 */
import { observer } from 'mobx-react-lite';

import { ChatWindow } from '@/design/editions/chat';
import { useKeyboardOpen } from '@/screenHelpers/screen/useKeyboardOpen';

import { ScreenName } from '../model';
import { usePlatform } from '../operations';
import { useNavigation, useStores } from '../providers';
import { ChatConversation } from './ChatConversation';
import type { ChatConversationProps } from './ChatConversation';
import { ChatMenu } from './ChatMenu';
import { ChatRgpd } from './ChatRgpd';

function CurrentScreen(props: ChatConversationProps) {
  const { screenName } = useNavigation();
  if (screenName === ScreenName.MENU) return <ChatMenu />;
  if (screenName === ScreenName.RGPD) return <ChatRgpd />;
  // An empty navigation stack also reads as CONVERSATION, so this is the screen the chat starts
  // on.
  return <ChatConversation {...props} />;
}

export const RootNavigator = observer(function RootNavigator({ goBack, title }: ChatConversationProps) {
  const { isOpen, isMobile } = useStores().rootStore;
  // Registered here and not in a screen, so one handler stays in place while the screens change.
  usePlatform({ leaveChat: goBack });
  return (
    // In the application the chat is a whole screen, which is left and never hidden.
    <ChatWindow active={isOpen || isMobile} aboveKeyboard={useKeyboardOpen()}>
      <CurrentScreen title={title} goBack={goBack} />
    </ChatWindow>
  );
});
