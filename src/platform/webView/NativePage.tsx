import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import { original, reachable } from '@/platform/addresses';

import { oneWindow } from './oneWindow';
import { openOutside } from './openOutside';
import type { WebPageProps } from './types';
import { useRevival } from './useRevival';

/**
 * Android tells JavaScript only the agent of its HTTP client, which sites don't take for a browser.
 * Pages get the web view's own in its place, followed by what the application adds.
 */
const systemAgent = /^Dalvik\/\S+ \(.*\)\s*/;

const isFollowed = (url: string) => /^(https?:\/\/|blob:|rn-message:|about:)/.test(url);
const emptyPage = 'about:blank';
/** Android's code for an error that it has no name for. */
const unknownError = -1;

/** Leaves out what the empty page reports. */
const aboutPages =
  (tell?: (url: string) => void) =>
  ({ nativeEvent: { url } }: { nativeEvent: { url: string } }) => {
    if (url && url !== emptyPage) tell?.(original(url));
  };

export function NativePage({ ref, source, isCacheEnabled = true, ...page }: WebPageProps) {
  const view = useRef<WebView>(null);
  const canGoBack = useRef(false);
  const revival = useRevival(source);
  const { revive } = revival;
  useImperativeHandle(
    ref,
    () => ({
      reload: () => (view.current ? view.current.reload() : revive()),
      goBack: () => view.current?.goBack(),
      canGoBack: () => canGoBack.current,
      injectJavaScript: (script) => view.current?.injectJavaScript(script),
      clearCache: () => view.current?.clearCache?.(true),
    }),
    [revive],
  );
  const address = useRef('');
  const tellAddress = (event: { nativeEvent: { url: string } }) => {
    if (!event.nativeEvent.url.startsWith('blob:')) address.current = event.nativeEvent.url;
    if (event.nativeEvent.url.startsWith('http')) revival.noteAddress(original(event.nativeEvent.url));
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
  // After an error Android reports the start of its own error page, under the failed address, and never an end.
  const failedAddress = useRef<string>(null);
  const isErrorPage = (url: string) => url === failedAddress.current || url.startsWith('chrome-error:');

  if (revival.isDead) return null;
  const { uri, method } = revival.source;
  // Android can't send headers with a POST. It gives the body the content type of a form by itself.
  const headers = method === 'POST' ? undefined : revival.source.headers;
  return (
    <WebView
      ref={view}
      source={{ ...revival.source, headers, uri: uri ? reachable(uri) : emptyPage }}
      style={page.style}
      testID={page.testID}
      applicationNameForUserAgent={page.userAgent?.replace(systemAgent, '')}
      injectedJavaScriptBeforeContentLoaded={[oneWindow, page.scriptBeforeContent].join('\n')}
      injectedJavaScript={[oneWindow, page.scriptAfterLoad].join('\n')}
      originWhitelist={['*']}
      cacheEnabled={isCacheEnabled}
      downloadingMessage={page.downloadTexts?.begun}
      lackPermissionToDownloadMessage={page.downloadTexts?.refused}
      sharedCookiesEnabled
      allowsInlineMediaPlayback
      bounces={false}
      onMessage={({ nativeEvent }) => page.onMessage?.(nativeEvent.data, senderAt(nativeEvent.url))}
      onLoadProgress={tellAddress}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
        tellAddress({ nativeEvent: state });
      }}
      onLoadStart={(event) => {
        if (!isErrorPage(event.nativeEvent.url)) aboutPages(page.onLoadStart)(event);
        failedAddress.current = null;
      }}
      onLoadEnd={(event) => {
        forgetEmpty(event.nativeEvent.url);
        aboutPages(page.onLoadEnd)(event);
      }}
      onError={(event) => {
        // The web view's own error page stays, instead of the library's English one.
        event.preventDefault();
        const { url, code, description, domain } = event.nativeEvent;
        failedAddress.current = url;
        // Android waits a quarter of a second for our decision, and then takes another application's link for a page.
        if (!isFollowed(url)) return view.current?.goBack();
        page.onError?.({ url: original(url), code, description, ...(domain && { domain }) });
      }}
      onRenderProcessGone={({ nativeEvent: { didCrash } }) => {
        canGoBack.current = false;
        const url = revival.bury();
        const description = didCrash
          ? 'The process of the page crashed'
          : 'The process of the page was killed';
        if (url) page.onError?.({ url, code: unknownError, description });
      }}
      onHttpError={({ nativeEvent: { url, statusCode, description } }) =>
        page.onHttpError?.({ url: original(url), statusCode, description })
      }
      onShouldStartLoadWithRequest={({ url }) => {
        if (isFollowed(url)) return page.shouldLoad?.(original(url)) ?? true;
        openOutside(url);
        return false;
      }}
      onOpenWindow={({ nativeEvent }) =>
        view.current?.injectJavaScript(`location.href = ${JSON.stringify(nativeEvent.targetUrl)}; true;`)
      }
    />
  );
}
