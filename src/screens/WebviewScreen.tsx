import { HeaderHeightContext } from '@react-navigation/elements';
import { NavigationContext } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { use, useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { useBottomInset } from '@/components/layout/useBottomInset';
import { consentScript } from '@/components/webview/consentScript';
import { WebView } from '@/components/webview/WebView';
import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { isAndroid, isIOS } from '@/core/utils/device';
import type { WebviewParams } from '@/core/webview/WebviewParams';
import { goBack } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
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

/** A web page as a screen of its own, or within another one. */
export const WebviewScreen = observer(function WebviewScreen(props: WebviewScreenProps) {
  const { webviewParams = pageOf(props.route), onChangeUrl } = props;
  const { jsonPrivacy, title, uri, header, body, method } = webviewParams;
  const { configStore, kaleon } = useStores();
  const navigation = use(NavigationContext);
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const bottomInset = useBottomInset();
  // Another name would load the page anew.
  const [userAgent] = useState(configStore.getUserAgent);
  const [confirmationPage] = useState(() => getConfigParameter('eloquant_confirmation_page'));

  useKeyboardAvoidingView(isIOS);
  useEffect(() => {
    kaleon.traceInfo('WebViewScreen Loaded', 'WebviewScreen', { uri });
    if (title) navigation?.setOptions({ title });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each title
  }, [title]);

  function onChange(url: string) {
    onChangeUrl?.(url);
    if (url === confirmationPage) goBack();
  }

  return (
    <KeyboardAvoidingView
      behavior="height"
      enabled={isAndroid}
      keyboardVerticalOffset={headerHeight}
      style={[styles.whole, props.route && { marginBottom: bottomInset }]}
    >
      <WebView
        {...{ uri, header, body, method, userAgent, onChange }}
        injectedJsPrivacy={consentScript(jsonPrivacy)}
      />
    </KeyboardAvoidingView>
  );
});

WebviewScreen.displayName = RootScreens.WEBVIEW_SCREEN;

const styles = StyleSheet.create({ whole: { flex: 1 } });
