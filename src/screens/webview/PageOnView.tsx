import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useRef, useState } from 'react';

import { Header } from '@/components/headers/Header';
import { consentScript } from '@/components/webview/consentScript';
import { formSentScript } from '@/components/webview/formSentScript';
import { WebView } from '@/components/webview/WebView';
import { useStores } from '@/core/stores';
import { onMessageType } from '@/core/webview/onMessageType';
import { WebviewState } from '@/core/webview/WebviewStore';
import { IconName } from '@/design/app';
import { useShareWifi } from '@/screenHelpers/webPages/useShareWifi';

import { consoleChannel } from './consoleChannel';
import { followAddress } from './followAddress';

interface PageOnViewProps {
  /** At least a part of the page can be seen. */
  isVisible: boolean;
  onBack: () => void;
}

/**
 * The page that was opened last. One that was closed stays until it is out of sight, unless its web view was taken away:
 * a new one would load it again. `replaced` counts the pages that another one took the place of. Each such page gets a
 * web view of its own, which also loads an address that the last one had been given before its links led on.
 */
function usePage(isVisible: boolean) {
  const { params, webviewEnabled, webviewState } = useStores().webviewStore;
  const [{ page, replaced }, setPage] = useState({ page: params, replaced: 0 });
  const isLeaving = isVisible && webviewEnabled && webviewState !== WebviewState.OPEN;
  if (page !== params && !isLeaving)
    setPage({ page: params, replaced: replaced + Number(!!page.uri && !!params.uri) });
  return { page, replaced };
}

/** The web view under its header, and what the store hears of it. */
export const PageOnView = observer(function PageOnView({ isVisible, onBack }: PageOnViewProps) {
  const { configStore, kaleon, webviewStore } = useStores();
  const { shareWifiFromWebview } = useShareWifi();
  const { page, replaced } = usePage(isVisible);
  const { body, cacheEnabled, handlerErrorPage, header, jsonPrivacy, method, title, uri } = page;
  // Another network gives another name, and a page may be loaded anew for it: a payment must not.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  const userAgent = useMemo(() => configStore.getUserAgent(), [page]);
  const isForm = method === 'POST';
  const script = useMemo(
    () => [consentScript(jsonPrivacy), consoleChannel, isForm && formSentScript].filter(Boolean).join('\n'),
    [isForm, jsonPrivacy],
  );
  const address = useRef('');

  useEffect(() => {
    address.current = '';
    kaleon.traceInfo('WebViewScreen Loaded', 'WebviewScreen', { uri });
  }, [kaleon, uri]);

  function onChange(url: string) {
    // A page tells its address several times while it loads, and a press meanwhile is no step yet.
    if (url === address.current) return;
    address.current = url;
    followAddress(webviewStore, url);
  }

  function onMessage(text: string, isTrusted: boolean) {
    switch (text as onMessageType) {
      case onMessageType.USER_INTERACTION:
        return webviewStore.goForward();
      case onMessageType.FORM_SENT:
        return webviewStore.onFormSent?.();
      case onMessageType.CLOSE_WEBVIEW:
        return webviewStore.close();
      case onMessageType.CRASH:
        return kaleon.traceError({ message: 'Crash on injected js in webview' });
      default:
        if (isTrusted) shareWifiFromWebview(text);
    }
  }

  return (
    <>
      <Header icon={IconName.ARROW_LEFT} title={uri && title} goBack={onBack} />
      {webviewStore.webviewEnabled && (
        <WebView
          // A page that must keep nothing gets a web view of its own, too.
          key={`${cacheEnabled ?? true} ${replaced}`}
          {...{ body, cacheEnabled, handlerErrorPage, header, method, uri, userAgent }}
          injectedJsPrivacy={script}
          setRef={(handle) => runInAction(() => (webviewStore.webviewRef = handle))}
          onChange={onChange}
          onMessage={onMessage}
          onShouldStartLoad={(url) => webviewStore.onShouldStartLoad?.(url)}
          onLoadEnd={(url) => webviewStore.onLoadEnd?.(url)}
          onDocumentShown={webviewStore.close}
        />
      )}
    </>
  );
});
