import { useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { links } from '@/platform/links';

import { followCookies } from '../cookies/jar';
import { emptyPage, PageFrame, runIn } from '../standIn/PageFrame';
import type { Page, PageEvents } from '../standIn/PageFrame';
import type { WebPageProps } from './types';

const statusOf = (page: Page) =>
  (page.performance.getEntriesByType('navigation')[0] as PerformanceNavigationTiming | undefined)
    ?.responseStatus ?? 200;

/** Gives the page what it finds in a phone's web view. */
function equip(page: Page, url: string, { userAgent, onMessage }: WebPageProps) {
  if (userAgent) Object.defineProperty(page.navigator, 'userAgent', { get: () => userAgent });
  const postMessage = (text: unknown) => void setTimeout(() => onMessage?.(String(text), url));
  Object.assign(page, { ReactNativeWebView: { postMessage } });
}

/** The events of a frame, told to whatever properties the component has by then. */
function tellProps(props: { current: WebPageProps }): PageEvents {
  return {
    onPage(page, url) {
      const { scriptBeforeContent, onLoadStart, onAddress, onHttpError } = props.current;
      equip(page, url, props.current);
      followCookies(page);
      if (scriptBeforeContent) runIn(page, scriptBeforeContent);
      onLoadStart?.(url);
      onAddress?.(url);
      const statusCode = statusOf(page);
      if (statusCode >= 400) onHttpError?.({ url, statusCode, description: '' });
    },
    // After what the page posted before, as on a phone.
    onMove: (url) => void setTimeout(() => props.current.onAddress?.(url)),
    onLoad(page, url) {
      if (url === emptyPage) return;
      // A response that is no HTML page never announced itself.
      if (!('ReactNativeWebView' in page)) {
        equip(page, url, props.current);
        const statusCode = statusOf(page);
        if (statusCode >= 400) props.current.onHttpError?.({ url, statusCode, description: '' });
      }
      if (props.current.scriptAfterLoad) runIn(page, props.current.scriptAfterLoad);
      props.current.onLoadEnd?.(url);
    },
    onFailure(url) {
      props.current.onAddress?.(url);
      props.current.onError?.({ url, code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' });
      props.current.onLoadEnd?.(url);
    },
    mayGo: (url) => props.current.shouldLoad?.(url) ?? true,
    onForeign(url) {
      if (!/^(blob|rn-message):/.test(url)) void links.open(url);
      // The page that made a document in memory stays, so that a script can still read it.
      else if (props.current.shouldLoad?.(url) ?? true) props.current.onLoadEnd?.(url);
    },
  };
}

/** A frame of the application's page, on pages that the local operator serves from the same address. */
export function FramedPage(props: WebPageProps) {
  const { ref, source, style, testID } = props;
  const place = useRef<View>(null);
  const frame = useRef<PageFrame>(undefined);
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });

  useLayoutEffect(() => {
    // Tests have no page to put a frame in.
    if (!globalThis.document) return undefined;
    const pages = new PageFrame(tellProps(latest));
    (place.current as unknown as HTMLElement).append(pages.element);
    frame.current = pages;
    return () => pages.element.remove();
  }, []);

  const { uri, method, body } = source;
  useEffect(() => {
    const url = uri || emptyPage;
    if (frame.current && frame.current.url !== url) {
      frame.current.open({ url, ...(method && { method }), ...(body && { body }) });
    }
  }, [uri, method, body]);

  useImperativeHandle(
    ref,
    () => ({
      reload: () => frame.current?.reload(),
      goBack: () => frame.current?.goBack(),
      canGoBack: () => frame.current?.canGoBack ?? false,
      injectJavaScript: (script) => frame.current?.page && runIn(frame.current.page, script),
      // The operator lets the browser keep no page.
      clearCache: () => {},
    }),
    [],
  );

  return <View ref={place} style={[{ flex: 1 }, style]} testID={testID} />;
}
