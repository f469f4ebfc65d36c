import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { cookies } from '@/platform/cookies';

import { getURI } from '../config/environments';
import { goBack } from './goBack';
import { onMessageType } from './onMessageType';
import { WebviewState, WebviewStore } from './WebviewStore';

jest.useFakeTimers();

const traceError = jest.fn();
const uri = 'https://www.valmorin.example/aide';

function createStore() {
  const store = new WebviewStore({ traceError } as unknown as KaleonHandler);
  const webView = {
    reload: jest.fn(),
    injectJavaScript: jest.fn(),
    goBack: jest.fn(),
    canGoBack: () => true,
    clearCache: jest.fn(),
  };
  store.webviewRef = webView;
  return { store, webView };
}

const later = () => jest.advanceTimersByTimeAsync(500);

afterEach(() => cookies.clear());

test('a page loads at once, as it was asked for, and shows half a second later', async () => {
  const { store } = createStore();
  const params = { uri, header: { lang: 'fr' } };
  store.open(params);
  params.header.lang = 'en';
  expect(store.params).toEqual({ uri, header: { lang: 'fr' } });
  await jest.advanceTimersByTimeAsync(499);
  expect(store.isClosed).toBe(true);
  await jest.advanceTimersByTimeAsync(1);
  expect(store.webviewState).toBe(WebviewState.OPEN);
  store.silentOopen({ uri });
  await later();
  expect(store).toMatchObject({ webviewState: WebviewState.SILENT_OPEN, isClosed: false });
});

test('a close calls back once, and takes back an opening that was under way', async () => {
  const { store } = createStore();
  const calls: string[] = [];
  store.open({ uri, title: 'Aide', sendTagWhenOnClose: () => calls.push('tag') });
  store.onClose = () => calls.push('onClose');
  store.close();
  store.close();
  await later();
  expect(calls).toEqual(['tag', 'onClose']);
  expect(store).toMatchObject({ isClosed: true, params: { uri: '', title: 'Aide' } });
});

test('what is opened by a callback of the close is shown', async () => {
  const { store } = createStore();
  store.open({ uri, sendTagWhenOnClose: () => store.open({ uri: `${uri}/suite` }) });
  await later();
  store.close();
  await later();
  expect(store).toMatchObject({ isClosed: false, params: { uri: `${uri}/suite` } });
});

test('only pages that the customer went to are gone back through; from the first one, back closes', async () => {
  const { store, webView } = createStore();
  store.open({ uri });
  await later();
  store.validateGoForward();
  for (let page = 0; page < 2; page += 1) {
    store.goForward();
    store.validateGoForward();
    store.validateGoForward();
  }
  expect(store.historyLength).toBe(3);
  store.goBack();
  expect(webView.injectJavaScript).toHaveBeenCalledWith(goBack());
  store.goBack();
  expect(store).toMatchObject({ historyLength: 1, isClosed: false });
  store.goBack();
  expect(store.isClosed).toBe(true);
  expect(webView.injectJavaScript).toHaveBeenCalledTimes(2);
  // The next page begins its own history.
  store.goForward();
  store.validateGoForward();
  store.open({ uri });
  expect(store.historyLength).toBe(1);
});

test.each([
  ['open', later],
  ['on its way', async () => {}],
])('a session is forgotten when the page that is %s is closed, by a new web view', async (_, wait) => {
  const { store } = createStore();
  store.open({ uri });
  await wait();
  store.supportAlreadyAuthenticated = true;
  store.awaitWebviewReset = true;
  expect(store).toMatchObject({ webviewEnabled: true, supportAlreadyAuthenticated: true, params: { uri } });
  store.close();
  expect(store).toMatchObject({ webviewEnabled: false, supportAlreadyAuthenticated: false });
  await jest.advanceTimersByTimeAsync(100);
  expect(store).toMatchObject({ webviewEnabled: true, awaitWebviewReset: false });
});

test('a reset of a closed web view builds a new one too, which finds no page of the last one', () => {
  const { store, webView } = createStore();
  store.open({ uri, title: 'Aide' });
  store.reset();
  expect(webView.clearCache).toHaveBeenCalled();
  expect(store).toMatchObject({ webviewEnabled: false, params: { uri: '', title: '', method: 'GET' } });
});

test("the help site's cookie tells that its sign-on is done, unless the session is forgotten", async () => {
  const { store } = createStore();
  await cookies.set(getURI('UNAUTHENTICATED_ASSISTANCE'), { name: 'idccsrf', value: '1' });
  store.close();
  await later();
  expect(store.supportAlreadyAuthenticated).toBe(true);
  store.reset();
  await later();
  expect(store.supportAlreadyAuthenticated).toBe(false);
});

test.each([
  ['goes back when it can', 2, undefined, { back: 1, posted: [] }],
  ['asks to be closed on its first page', 1, undefined, { back: 0, posted: [onMessageType.CLOSE_WEBVIEW] }],
  ['tells when it fails', 2, new Error('No history'), { back: 0, posted: [onMessageType.CRASH] }],
])('the page %s', (_, length, error, expected) => {
  const told = { back: 0, posted: [] as string[] };
  const back = () => {
    if (error) throw error;
    told.back += 1;
  };
  const page = {
    history: { length, back },
    ReactNativeWebView: { postMessage: (text: string) => told.posted.push(text) },
  };
  // eslint-disable-next-line @typescript-eslint/no-implied-eval -- this is how a page runs it
  (new Function('window', goBack()) as (window: object) => void)(page);
  expect(told).toEqual(expected);
});
