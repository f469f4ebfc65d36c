import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getUrl } from '@/core/config/urls';
import { openOutsidePage } from '@/core/deepLinks/openOutsidePage';
import { useStores } from '@/core/stores';
import { getColorStyle } from '@/design/app';
import { goBack } from '@/navigation/navigate';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ChannelId, Chat } from '@/packages/chat';
import type { ChatHandle, ChatSetup } from '@/packages/chat';
import { useTags } from '@/screenHelpers/tags/useTags';

import { openChatStorage } from './storage';
import { useSilentPushes } from './useSilentPushes';
import { t } from './wording.fr';

export const ChatScreen = observer(function ChatScreen() {
  const { authStore, kaleon, webviewStore } = useStores();
  const params = useRouteParams<'ChatScreen'>();
  const { sendTags } = useTags();
  const chat = useRef<ChatHandle>(null);
  const [isReady, setReady] = useState(false);
  const [storage] = useState(() => openChatStorage());
  useSilentPushes();

  useEffect(() => void storage.loaded.then(() => setReady(true)), [storage]);
  useEffect(() => chat.current?.open(), [isReady]);

  function urlOpener(uri: string) {
    openOutsidePage(uri, () => webviewStore.open({ uri })).catch((error: unknown) =>
      kaleon.traceError(error, 'openChatLink'),
    );
  }

  const setup: ChatSetup = {
    CHAT_API_URL: getUrl({ key: 'yondra' }).url,
    CHAT_WS_URL: getUrl({ key: 'yondraws' }).url,
    channelId: ChannelId.APP,
    key: 'chatKey',
    pathname: 'mobile',
    title: t('modules.myAccount.needHelp'),
    tokenClient: () => authStore.authToken,
    univers: params?.key,
    goBack,
    sendTags,
    storage,
    urlOpener,
  };

  // The chat's window keeps clear of the system's bars itself.
  return <View style={styles.screen}>{isReady && <Chat ref={chat} setup={setup} />}</View>;
});

ChatScreen.displayName = 'ChatScreen';

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: getColorStyle('BACKGROUND') } });
