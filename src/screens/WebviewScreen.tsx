import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { consentScript } from '@/components/webview/consentScript';
import { WebView } from '@/components/webview/WebView';
import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { isAndroid, isIOS } from '@/core/utils/device';
import type { WebviewParams } from '@/core/webview/WebviewParams';
import { goBack } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import type { WebPageHandle } from '@/platform/webView/types';
import { useBackKey } from '@/screenHelpers/screen/useBackKey';
import { useKeyboardAvoidingView } from '@/screenHelpers/screen/useKeyboardAvoidingView';

interface WebviewScreenProps {
  route?: { params?: object };
  /** The page, in place of the route's. */
  webviewParams?: WebviewParams;
  onChangeUrl?: (url: string) => void;
}

/**
 * Links from outside lead to this route, with whatever parameters they name. So a route says which page it
 * shows, and never what is sent to it.
 */
function pageOf({ params = {} }: WebviewScreenProps['route'] = {}): WebviewParams {
  const { title, uri } = params as Record<string, unknown>;
  return {
    uri: typeof uri === 'string' ? uri : '',
    ...(typeof title === 'string' && { title }),
  };
}

/** A web page as a screen of its own or, with `webviewParams`, within another one. */
export const WebviewScreen = observer(function WebviewScreen(props: WebviewScreenProps) {
  const { webviewParams, onChangeUrl } = props;
  const { jsonPrivacy, title, uri, header, body, method } = webviewParams ?? pageOf(props.route);
  const { configStore, kaleon } = useStores();
  // Another name would load the page anew.
  const [userAgent] = useState(configStore.getUserAgent);
  const [confirmationPage] = useState(() => getConfigParameter('eloquant_confirmation_page'));

  useKeyboardAvoidingView(isIOS);
  useEffect(() => {
    kaleon.traceInfo('WebViewScreen Loaded', 'WebviewScreen', { uri });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each title
  }, [title]);

  const handle = useRef<WebPageHandle>(null);
  // The header's arrow always leaves, also a page whose redirections would lead back to it.
  const stepBack = () => (handle.current?.canGoBack() ? handle.current.goBack() : goBack());
  useBackKey(webviewParams ? null : stepBack);

  function onChange(url: string) {
    onChangeUrl?.(url);
    if (url === confirmationPage) goBack();
  }

  const page = (
    <WebView
      // The back key leads from one link's page to none of an earlier link.
      key={uri}
      {...{ uri, header, body, method, userAgent, onChange }}
      setRef={(page) => (handle.current = page)}
      injectedJsPrivacy={consentScript(jsonPrivacy)}
      {...(!webviewParams && { onDocumentShown: goBack })}
    />
  );
  if (!webviewParams) {
    return (
      <Screen title={title} scroll={false} padded={false} background="white">
        {page}
      </Screen>
    );
  }
  // It may stand in a dialog, for which the root makes no room above the keyboard.
  return (
    <KeyboardAvoidingView behavior="height" enabled={isAndroid} style={styles.whole}>
      {page}
    </KeyboardAvoidingView>
  );
});

WebviewScreen.displayName = RootScreens.WEBVIEW_SCREEN;

const styles = StyleSheet.create({ whole: { flex: 1 } });
