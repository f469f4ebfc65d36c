import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import { original, reachable } from '@/platform/addresses';

import type { WebPageProps } from './types';

const followed = ['http://*', 'https://*', 'blob:*', 'rn-message:*'];
const emptyPage = 'about:blank';

/** Leaves out what the empty page reports. */
const aboutPages =
  (tell?: (url: string) => void) =>
  ({ nativeEvent: { url } }: { nativeEvent: { url: string } }) => {
    if (url && url !== emptyPage) tell?.(original(url));
  };

export function NativePage({ ref, source, isCacheEnabled = true, ...page }: WebPageProps) {
  const view = useRef<WebView>(null);
  const canGoBack = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      reload: () => view.current?.reload(),
      goBack: () => view.current?.goBack(),
      canGoBack: () => canGoBack.current,
      injectJavaScript: (script) => view.current?.injectJavaScript(script),
      clearCache: () => view.current?.clearCache?.(true),
    }),
    [],
  );
  const address = useRef('');
  const tellAddress = (event: { nativeEvent: { url: string } }) => {
    if (!event.nativeEvent.url.startsWith('blob:')) address.current = event.nativeEvent.url;
    aboutPages(page.onAddress)(event);
  };
  // Android names a sender by its origin alone, which all hosts of the local operator share.
  const senderAt = (origin: string) =>
    original(address.current.startsWith(`${origin}/`) ? address.current : origin);
  // Otherwise a page that was opened after an empty one would lead back to it.
  const isAfterEmpty = useRef(false);
  const forgetEmpty = (url: string) => {
    if (isAfterEmpty.current && url !== emptyPage) view.current?.clearHistory?.();
    isAfterEmpty.current = url === emptyPage;
  };
  return (
    <WebView
      ref={view}
      source={{ ...source, uri: source.uri ? reachable(source.uri) : emptyPage }}
      style={page.style}
      testID={page.testID}
      userAgent={page.userAgent}
      injectedJavaScriptBeforeContentLoaded={page.scriptBeforeContent}
      injectedJavaScript={page.scriptAfterLoad}
      originWhitelist={followed}
      cacheEnabled={isCacheEnabled}
      sharedCookiesEnabled
      allowsInlineMediaPlayback
      bounces={false}
      onMessage={({ nativeEvent }) => page.onMessage?.(nativeEvent.data, senderAt(nativeEvent.url))}
      onLoadProgress={tellAddress}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
        tellAddress({ nativeEvent: state });
      }}
      onLoadStart={aboutPages(page.onLoadStart)}
      onLoadEnd={(event) => {
        forgetEmpty(event.nativeEvent.url);
        aboutPages(page.onLoadEnd)(event);
      }}
      onError={(event) => {
        // The web view's own error page stays, instead of the library's English one.
        event.preventDefault();
        const { url, code, description, domain } = event.nativeEvent;
        page.onError?.({ url: original(url), code, description, ...(domain && { domain }) });
      }}
      onHttpError={({ nativeEvent: { url, statusCode, description } }) =>
        page.onHttpError?.({ url: original(url), statusCode, description })
      }
      onShouldStartLoadWithRequest={({ url }) => page.shouldLoad?.(original(url)) ?? true}
      onOpenWindow={({ nativeEvent }) =>
        view.current?.injectJavaScript(`location.href = ${JSON.stringify(nativeEvent.targetUrl)}; true;`)
      }
    />
  );
}
