/*
 * Draws the conversation screen: header, messages, failure notice, input and, when due, the
 * consent notice. Its parts read the same root store and observe it separately, so a change
 * redraws the parts that use it. An enlarged picture appears in a modal driven by the store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { ChatWindowBody, ChatWindowHeader, Modal } from '@/design/editions/chat';
import { useKeyboardOpen } from '@/screenHelpers/screen/useKeyboardOpen';

import { ScreenName } from '../model';
import { useInit } from '../operations';
import { SizeProvider, useNavigation, useSize, useStores } from '../providers';
import { Picture } from '../renderers';
import { ChatConsentAlert } from './ChatConsentAlert';
import { ChatFailure } from './ChatFailure';
import { ChatInput } from './ChatInput';
import { ChatItemDisplayed } from './ChatItemDisplayed';

export interface ChatConversationProps {
  title: string;
  /** Leaves the chat. */
  goBack?: () => void;
}

/** As wide as what surrounds it. */
function WholePicture({ address }: { address: string }) {
  // The size comes from the SizeProvider that PictureModal places around this component. Called in
  // PictureModal itself, the hook would sit above that provider and miss it.
  const { layout } = useSize();
  return <Picture attachment={{ content: address }} sizePicture={layout.width} />;
}

/**
 * The stored address doubles as the open flag: setting one opens the modal, and closing it sets
 * undefined.
 */
const PictureModal = observer(function PictureModal() {
  const { conversationStore } = useStores().rootStore;
  const address = conversationStore.showModalWithImage;
  return (
    <Modal title="Image" active={!!address} closeIcon onClose={() => conversationStore.showImage(undefined)}>
      <SizeProvider>
        <View style={styles.enlarged}>{!!address && <WholePicture address={address} />}</View>
      </SizeProvider>
    </Modal>
  );
});

/**
 * The key joins the date with the index because two messages can carry the same date. The length
 * is passed as newest, so it changes when a message is added.
 */
const Body = observer(function Body() {
  const { chatItems, isLoading } = useStores().rootStore.conversationStore;
  return (
    <ChatWindowBody isLoading={isLoading} newest={chatItems.length}>
      <SizeProvider>
        {chatItems.map((chatItem, index) => (
          <ChatItemDisplayed
            key={`${chatItem.message.participant.updatedAt}-${index}`}
            chatItem={chatItem}
            chatItems={chatItems}
            index={index}
            isLastMessage={index === chatItems.length - 1}
          />
        ))}
      </SizeProvider>
    </ChatWindowBody>
  );
});

/**
 * On mobile the left icon leaves through goBack and does nothing when none is given; elsewhere it
 * closes the chat through the store.
 */
export const ChatConversation = observer(function ChatConversation({ title, goBack }: ChatConversationProps) {
  const { rootStore } = useStores();
  const { navigate } = useNavigation();
  // Above a keyboard, the notice would leave no room for the conversation.
  const isKeyboardOpen = useKeyboardOpen();
  useInit();
  return (
    <>
      <PictureModal />
      <ChatWindowHeader
        iconLeft={rootStore.isMobile ? 'tsr-arrow-left' : 'tsr-times'}
        iconRight="tsr-submenu"
        onReturnBack={() => (rootStore.isMobile ? goBack?.() : rootStore.setOpen(false))}
        onOpenSubMenu={() => navigate(ScreenName.MENU)}
      >
        {title}
      </ChatWindowHeader>
      <Body />
      <ChatFailure />
      <ChatInput />
      {rootStore.hasConsentAlert && !isKeyboardOpen && <ChatConsentAlert />}
    </>
  );
});

const styles = StyleSheet.create({ enlarged: { alignItems: 'center', paddingBottom: 24 } });
