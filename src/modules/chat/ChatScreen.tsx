import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { untilRenewed } from '@/auth/renewal';
import { getUrl } from '@/core/config/urls';
import { openOutsidePage } from '@/core/deepLinks/openOutsidePage';
import { isWebview } from '@/core/deepLinks/webviewLinks';
import { tellCustomer } from '@/core/session/news';
import { useStores } from '@/core/stores';
import { getColorStyle } from '@/design/app';
import { goBack, navigate } from '@/navigation/navigate';
import { LoginScreens } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ChannelId, Chat } from '@/packages/chat';
import type { ChatHandle, ChatSetup } from '@/packages/chat';
import { useTags } from '@/screenHelpers/tags/useTags';

import { openChatStorage } from './storage';
import { useSilentPushes } from './useSilentPushes';
import { t } from './wording.fr';

export const ChatScreen = observer(function ChatScreen() {
  const stores = useStores();
  const { authStore, kaleon, webviewStore } = stores;
  const params = useRouteParams<'ChatScreen'>();
  const { sendTags } = useTags();
  const chat = useRef<ChatHandle>(null);
  const [isReady, setReady] = useState(false);
  const [storage] = useState(() => openChatStorage());
  useSilentPushes();

  useEffect(() => void storage.loaded.then(() => setReady(true)), [storage]);
  useEffect(() => chat.current?.open(), [isReady]);

  async function follow(uri: string) {
    await openOutsidePage(uri, () => webviewStore.open({ uri }));
    // A link to a screen waits for the sign-in.
    const leadsToScreen = uri.startsWith('zuvep://') && !isWebview(uri);
    if (leadsToScreen && !authStore.authToken) navigate(LoginScreens.INTERSTITIAL_SCREEN);
  }

  const urlOpener = (uri: string) =>
    void follow(uri).catch((error: unknown) => {
      kaleon.traceError(error, 'openChatLink');
      tellCustomer({ title: t('modules.chat.cannotOpen'), outcome: 'refused' });
    });

  const setup: ChatSetup = {
    CHAT_API_URL: getUrl({ key: 'yondra' }).url,
    CHAT_WS_URL: getUrl({ key: 'yondraws' }).url,
    channelId: ChannelId.APP,
    key: 'chatKey',
    pathname: 'mobile',
    title: t('modules.myAccount.needHelp'),
    tokenClient: () => authStore.authToken,
    untilRenewed: () => untilRenewed(stores),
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
