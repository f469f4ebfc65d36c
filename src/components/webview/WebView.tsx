import { NavigationContext } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { use, useEffect, useRef, useState } from 'react';

import { getURI } from '@/core/config/environments';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { leavePages, noteAddress } from '@/core/webview/changingPages';
import { isWebPage } from '@/core/webview/isWebPage';
import { onMessageType } from '@/core/webview/onMessageType';
import { isTrustedPage } from '@/core/webview/operatorPages';
import type { WebviewParams } from '@/core/webview/WebviewParams';
import { View } from '@/design/app';
import { links } from '@/platform/links';
import { WebPage } from '@/platform/webView';
import type { WebPageError, WebPageHandle, WebPageHttpError } from '@/platform/webView/types';

import { emptyPageScript } from './emptyPageScript';
import { getUserClick } from './getUserClick';
import { PageCover } from './PageCover';
import { pdfBridge } from './pdfBridge';
import { isStoreLink } from './storeLinks';
import { useDocuments } from './useDocuments';
import { PageState, usePageState } from './usePageState';
import { t } from './wording.fr';

interface WebViewProps extends Pick<
  WebviewParams,
  'body' | 'cacheEnabled' | 'handlerErrorPage' | 'header' | 'method' | 'uri'
> {
  /** A script that runs before each page's content. */
  injectedJsPrivacy?: string;
  userAgent?: string;
  setRef?: (page: WebPageHandle) => void;
  /** The page has another address. It may be told several times. */
  onChange?: (url: string) => void;
  /** `isTrusted`: it comes from a page of the operator's or the box's. */
  onMessage?: (text: string, isTrusted: boolean) => void;
  /** False keeps the page where it is. */
  onShouldStartLoad?: (url: string) => boolean | void;
  onLoadEnd?: (url: string) => void;
  /** `uri` was a document, which another application shows. Nothing is left to see here. */
  onDocumentShown?: () => void;
}

/** The box's sign-in, whose pages live only while they are on view. */
const isFederation = (url: string) => url.startsWith(`${getURI('VESK')}/api/federation`);

/** A web page, with all that the application does for one. */
export const WebView = observer(function WebView(props: WebViewProps) {
  const { cacheEnabled = true, userAgent, onShouldStartLoad, setRef } = props;
  const stores = useStores();
  const { kaleon, webviewStore } = stores;
  const uri = isWebPage(props.uri) ? props.uri : '';
  const page = useRef<WebPageHandle>(null);
  /** The web page on view, which a link may have led far from `uri`. */
  const address = useRef('');
  const { state, setState, goOn, onLoadStart, onLoadEnd } = usePageState(uri);
  const documents = useDocuments();
  /** Each has a web view of its own: one that still waits for a page would go back to the page before. */
  const [attempt, setAttempt] = useState(0);
  /** Another one once the page that was asked for has been left. */
  const visit = useRef({});
  useEffect(() => () => void (visit.current = {}), [uri]);

  useEffect(() => {
    if (!cacheEnabled) page.current?.clearCache();
  }, [cacheEnabled]);

  // A page is left when another one replaces it, and when a link leads to a screen above it.
  useEffect(() => leavePages, [uri]);
  const navigation = use(NavigationContext);
  useEffect(() => navigation?.addListener('blur', leavePages), [navigation]);

  // At each drawing, since the page may have gone and come back.
  useEffect(() => {
    if (page.current) setRef?.(page.current);
  });

  const isTrusted = (url: string) => isTrustedPage(url, webviewStore.boxAddress);
  /** A foreign page hands no document over that it made itself. */
  const isHeard = (url: string) => !/^(blob|rn-message):/.test(url) || isTrusted(address.current);

  const stay = () => {
    const { current } = visit;
    return () => visit.current === current;
  };

  async function openDocument(url: string) {
    const isThere = stay();
    setState(PageState.HANDING_OVER);
    await documents.openLinked(url, isThere);
    if (isThere()) setState(PageState.SHOWN);
  }

  function onAddress(url: string) {
    if (isWebPage(url)) address.current = url;
    noteAddress(url);
    props.onChange?.(url);
  }

  function onMessage(text: string, sender: string) {
    if ((text as onMessageType) === onMessageType.EMPTY) return setState(PageState.FAILED);
    const isFromTrusted = isTrusted(sender);
    if (isFromTrusted) documents.openSent(text);
    props.onMessage?.(text, isFromTrusted);
  }

  const openOutside = (url: string) =>
    links.open(url).catch((error: unknown) => kaleon.traceError(error, 'WebView'));

  /** Any page can lead to a document. The phone's viewer gets the operator's alone, and the browser all others. */
  const showDocument = (url: string) => (isTrusted(url) ? openDocument(url) : openOutside(url));

  // A phone's web view shows none, and asks nobody before it loads the first address.
  const isDocument = documents.isDocument(uri);
  const mayLoadFirst = state !== PageState.WAITING;
  const showFirst = useEffectEvent(async () => {
    const isThere = stay();
    await showDocument(uri);
    if (isThere()) props.onDocumentShown?.();
  });
  useEffect(() => {
    if (isDocument && mayLoadFirst) void showFirst();
  }, [isDocument, mayLoadFirst, uri]);

  function shouldLoad(url: string): boolean {
    if (url.startsWith('rn-message:') && !isHeard(url)) return false;
    const mayLoad = onShouldStartLoad?.(url) ?? true;
    if (isStoreLink(url)) void openOutside(url);
    if (!mayLoad || !documents.isDocument(url)) return mayLoad;
    void showDocument(url);
    return false;
  }

  function askAnew() {
    setState(PageState.LOADING);
    setAttempt(attempt + 1);
  }

  const noteFailure = () => {
    if (props.handlerErrorPage?.identityFederation)
      stores.boxLoginStore.update({ federationFailedAt: Date.now() });
  };

  function onHttpError(error: WebPageHttpError) {
    noteFailure();
    kaleon.traceInfo('WebView httpError', error.url, { ...error });
    const isRefusal = error.statusCode >= 400 && error.statusCode < 500;
    if (isRefusal && props.handlerErrorPage?.identityFederation) {
      stores.boxLoginStore.update({ identityFederationAuthorizeError: true });
    }
  }

  function onError({ url, ...details }: WebPageError) {
    noteFailure();
    setState(PageState.FAILED);
    kaleon.traceError({ message: 'Webview onError syntheticEvent', name: 'onError' }, url, details);
  }

  if (isFederation(uri) && webviewStore.isClosed) return null;
  const source = { uri, method: props.method ?? 'GET', headers: props.header ?? {}, body: props.body ?? '' };
  return (
    <View flexable>
      <WebPage
        // A web view that was empty while the session was renewed would go back to the empty page.
        key={`${attempt} ${mayLoadFirst}`}
        ref={page}
        source={mayLoadFirst && !isDocument ? source : { uri: '' }}
        userAgent={userAgent}
        isCacheEnabled={cacheEnabled}
        downloadTexts={{
          begun: t('components.webview.downloadBegun'),
          refused: t('components.webview.downloadRefused'),
        }}
        // Customers press before everything is loaded, and some phones run only what comes after.
        scriptBeforeContent={[getUserClick(), pdfBridge, props.injectedJsPrivacy].join('\n')}
        scriptAfterLoad={getUserClick() + emptyPageScript}
        shouldLoad={shouldLoad}
        onAddress={onAddress}
        onLoadStart={onLoadStart}
        onLoadEnd={(url) => {
          onLoadEnd();
          if (isHeard(url)) props.onLoadEnd?.(url);
        }}
        onError={onError}
        onHttpError={onHttpError}
        onMessage={onMessage}
      />
      <PageCover
        state={state}
        onGoOn={goOn}
        isForm={props.method === 'POST'}
        onNewAttempt={askAnew}
        onRetry={() => {
          setState(PageState.LOADING);
          page.current?.reload();
        }}
      />
    </View>
  );
});
