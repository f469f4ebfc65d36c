import type { Android } from '../android/Android';
import type { HttpRequest } from '../android/Network';
import type { View } from '../android/Views';

interface Source {
  uri?: string;
  method?: string;
  body?: string;
  headers?: { name: string; value: string }[];
}

const emptyPage = 'about:blank';

const requestFor = ({ uri = emptyPage, method, body, headers = [] }: Source): HttpRequest =>
  method === 'POST'
    ? { url: uri, method, body, headers: [['Content-Type', 'application/x-www-form-urlencoded']] }
    : { url: uri, headers: headers.map(({ name, value }) => [name, value]) };

/** One web view. It fetches its pages and reports as Android does; it neither draws them nor runs their scripts. */
class WebView {
  history: HttpRequest[] = [];
  isDead = false;

  constructor(
    private readonly android: Android,
    readonly view: View,
    private readonly mayLoad: (view: View, url: string) => boolean,
  ) {}

  get url() {
    return this.history.at(-1)?.url;
  }

  tell(event: string, data: object = {}) {
    const state = { url: this.url, title: '', canGoBack: this.history.length > 1, canGoForward: false };
    this.android.clock.after(1, () => this.android.views.send(this.view, event, { ...state, ...data }));
  }

  async load(request: HttpRequest | undefined) {
    if (this.isDead || !request) return;
    const { network } = this.android;
    this.history.push(request);
    const isCurrent = () => !this.isDead && this.history.at(-1) === request;
    if (request.url === emptyPage) return this.reportPage(200);
    try {
      const follows = (url: string) => this.mayLoad(this.view, url);
      const { url, status, headers, location } = await network.fetch({
        ...request,
        jar: network.cookies,
        follows,
      });
      if (!isCurrent()) return;
      if (location) return this.tell('topLoadingFinish', { url: location });
      // It is downloaded instead, or ends the application. No event tells of that.
      if (headers.some(([name, value]) => /type$/i.test(name) && value.startsWith('application/pdf')))
        return this.android.fault(`The web view was to show ${url}`);
      if (url !== request.url) this.history.splice(-1, 1, { url });
      this.reportPage(status);
    } catch {
      if (isCurrent()) this.reportFailure();
    }
  }

  /** "Start" is sent when the page enters the history, and so after its response. */
  private reportPage(statusCode: number) {
    if (statusCode >= 400) this.tell('topHttpError', { statusCode, description: '' });
    this.tell('topLoadingStart', { loading: true });
    this.tell('topLoadingProgress', { progress: 1 });
    this.tell('topLoadingFinish', { loading: false });
  }

  /** Android's own error page enters the history too, and no end follows its start. */
  private reportFailure() {
    this.tell('topLoadingFinish', { loading: false });
    this.tell('topLoadingError', { code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' });
    this.tell('topLoadingStart', { loading: true });
  }
}

/** react-native-webview. */
export function webView(android: Android) {
  const webViews = new WeakMap<object, WebView>();
  /** What pages keep beside their cookies, by their address. It outlives the process. */
  const storage = new Map<string, string>();
  const javaScript = { isBusy: false };
  let latest: WebView | undefined;
  let decision = true;
  const of = (view: View) => webViews.get(view.handle as object)!;

  /** The native side blocks until JavaScript has decided, and loads the page if that takes too long. */
  function mayLoad({ props: { messagingModuleName } }: View, url: string) {
    decision = true;
    const event = { nativeEvent: { url, lockIdentifier: 1 }, messagingModuleName };
    const ask = () =>
      android.callJavaScript('RNCWebViewMessagingModule', 'onShouldStartLoadWithRequest', event);
    if (javaScript.isBusy) android.clock.after(300, ask);
    else ask();
    return decision;
  }

  android.turboModule('RNCWebViewModule', () => ({
    shouldStartLoadWithLockIdentifier: (shouldStart: boolean) => (decision = shouldStart),
  }));

  android.view('RNCWebView', {
    onCommit(view, before) {
      if (!before) webViews.set(view.handle as object, (latest = new WebView(android, view, mayLoad)));
      if (view.props.newSource === before?.props.newSource) return;
      const request = requestFor(view.props.newSource as Source);
      if (request.url !== of(view).url) void of(view).load(request);
    },
    commands: {
      reload: (view) => void of(view).load(of(view).history.pop()),
      goBack: (view) => void (of(view).history.length > 1 && of(view).load(of(view).history.splice(-2)[0])),
      clearHistory: (view) => of(view).history.splice(0, of(view).history.length - 1),
      clearCache() {},
      injectJavaScript() {},
    },
  });

  // Our own module: native/web-storage.
  android.expoModule('WebStorage', () => ({ clear: () => android.respond(() => storage.clear()) }));

  return {
    javaScript,
    storage,
    /** The address that the newest web view shows; a dead one shows none. */
    url: () => (latest?.isDead ? undefined : latest?.url),
    /** The person presses a link of the page. */
    followLink(url: string) {
      if (latest && mayLoad(latest.view, url)) void latest.load({ url });
    },
    /** Android takes back the memory of the process that draws the pages. The view never works again. */
    killRenderer() {
      if (!latest) throw new Error('There is no web view');
      latest.isDead = true;
      latest.tell('topRenderProcessGone', { didCrash: false });
    },
  };
}
