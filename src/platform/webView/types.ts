import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageSource {
  /** An empty address shows an empty page, of which nothing is told. */
  uri: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  /** What a POST sends, as a form encodes it. */
  body?: string;
}

export interface WebPageError {
  url: string;
  code: number;
  description: string;
  domain?: string;
}

export interface WebPageHttpError {
  url: string;
  statusCode: number;
  description: string;
}

export interface WebPageHandle {
  reload(): void;
  goBack(): void;
  canGoBack(): boolean;
  injectJavaScript(script: string): void;
  clearCache(): void;
}

/**
 * A web page inside the application. Pages post texts to it with `window.ReactNativeWebView.postMessage`.
 *
 * It follows links of web pages, documents in memory (`blob:`) and `rn-message:`, by which a script can hand
 * a text to `shouldLoad`. The system gets every other address. A link that asks for a window of its own opens
 * in this one. Addresses come as they stand on their own hosts, and may come several times.
 *
 * A source with the address of the page on view changes nothing.
 */
export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  source: WebPageSource;
  userAgent?: string;
  /** Runs in each page before anything of its own. */
  scriptBeforeContent?: string;
  /** Runs in each page once it is loaded. */
  scriptAfterLoad?: string;
  isCacheEnabled?: boolean;
  /** What the person reads when the system downloads a file that the page leads to, and when it may not. */
  downloadTexts?: { begun: string; refused: string };
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** `sender` is the address of the page or frame that posted the text, or at least its origin. */
  onMessage?(text: string, sender: string): void;
  /** The page has another address, also one that a script gave it without loading anything. */
  onAddress?(url: string): void;
  onLoadStart?(url: string): void;
  /** A load ended, well or not. */
  onLoadEnd?(url: string): void;
  onError?(error: WebPageError): void;
  onHttpError?(error: WebPageHttpError): void;
  /** Asked before the page leads to another address; false keeps it where it is. */
  shouldLoad?(url: string): boolean;
}
