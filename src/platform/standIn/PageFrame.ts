import { original, reachable } from '@/platform/addresses';

import { connection } from './connection';

export type Page = Window & typeof globalThis;

interface PageRequest {
  url: string;
  method?: 'GET' | 'POST';
  /** Fields as a form encodes them. */
  body?: string;
}

/** Every address is the one on its own host, whatever the browser reaches it by. */
export interface PageEvents {
  /** A page begins; none of its content has run. */
  onPage?(page: Page, url: string): void;
  onLoad?(page: Page, url: string): void;
  onFailure?(url: string): void;
  /** The page changed its address without being loaded anew. */
  onMove?(url: string): void;
  /** Whether a page may lead there. */
  mayGo?(url: string): boolean;
  /** An address that no web page has: an application's, or a file's. */
  onForeign(url: string): void;
}

/** What a page finds on the frame around it. `operator/pages` makes every page of the operator use it. */
type Frame = HTMLIFrameElement & {
  beginPage?: (page: Page) => void;
  leavePages?: (address: string) => void;
};

export const emptyPage = 'about:blank';

/** Runs a script in a page; what it throws is the page's own business. */
export function runIn({ document }: Page, script: string): void {
  const element = document.createElement('script');
  element.textContent = script;
  document.documentElement.append(element);
  element.remove();
}

const isWebPage = (url: string) => /^(https?:|about:blank)/.test(url);

/**
 * Web pages inside the application's own page. The frame keeps its own history: the browser's would mix its
 * pages with the application's screens.
 */
export class PageFrame {
  readonly element = document.createElement('div');
  url = '';
  private readonly trail: string[] = [];
  private frame = this.addFrame();
  /** The frame itself is moving on, by no wish of a page. */
  private isSteering = false;

  constructor(private readonly events: PageEvents) {
    this.element.style.cssText = 'display: flex; flex: 1; width: 100%; height: 100%; background: #fff';
  }

  get page(): Page | null {
    return this.frame.contentWindow as Page | null;
  }

  get canGoBack(): boolean {
    return this.trail.length > 0;
  }

  open({ url, method, body = '' }: PageRequest): void {
    // Nothing leads back to an empty page.
    if (this.url === emptyPage) this.trail.length = 0;
    else if (this.url) this.trail.push(this.url);
    if (method === 'POST') this.post(url, body);
    else this.show(url);
  }

  goBack(): void {
    const url = this.trail.pop();
    if (url) this.show(url);
  }

  reload(): void {
    if (this.shownUrl() === this.url) this.page!.location.reload();
    else this.show(this.url);
  }

  private show(url: string) {
    this.url = url;
    this.steer(connection.isOffline() ? emptyPage : reachable(url));
  }

  private steer(address: string) {
    this.isSteering = true;
    this.page?.location.replace(address);
    this.isSteering = false;
  }

  /** The first page of a new frame adds nothing to the browser's history; a later form would. */
  private post(url: string, body: string | FormData) {
    if (connection.isOffline()) return this.show(url);
    this.url = url;
    const old = this.frame;
    this.frame = this.addFrame();
    const form = document.createElement('form');
    Object.assign(form, { method: 'post', action: reachable(url), target: this.frame.name, hidden: true });
    for (const [name, value] of typeof body === 'string' ? new URLSearchParams(body) : body) {
      form.append(Object.assign(document.createElement('input'), { name, value }));
    }
    document.body.append(form);
    form.submit();
    form.remove();
    old.remove();
  }

  private addFrame(): Frame {
    const frame = document.createElement('iframe') as Frame;
    frame.name = `pages-${Math.random()}`;
    frame.title = 'Page web';
    frame.style.cssText = 'flex: 1; min-width: 0; border: 0';
    frame.beginPage = (page) => this.begin(page);
    frame.leavePages = (address) => this.events.onForeign(address);
    frame.onload = () => this.end(frame);
    this.element.append(frame);
    return frame;
  }

  private begin(page: Page) {
    this.url = original(page.location.href);
    page.navigation.addEventListener('navigate', (event) => this.follow(event));
    this.keep(page);
    this.events.onPage?.(page, this.url);
  }

  private end(frame: Frame) {
    if (frame !== this.frame || !this.url) return;
    const url = this.shownUrl();
    if (!url || (url === emptyPage && url !== this.url)) return this.fail();
    // What isn't a page of the operator's, such as a proxy's error, never began.
    if (url !== emptyPage && !Object.hasOwn(this.page!.history, 'back')) this.keep(this.page!);
    this.events.onLoad?.(this.page!, url);
  }

  private fail() {
    // The browser shows an error page of its own, which no script leads back from. An empty one ends here again.
    if (!this.shownUrl()) return this.steer(emptyPage);
    const page = this.page!;
    page.document.body.textContent = 'Page Web non disponible';
    this.keep(page);
    this.events.onFailure?.(this.url);
  }

  /** Null when the browser shows an error page of its own, which nobody may read. */
  private shownUrl(): string | null {
    try {
      return original(this.page!.location.href);
    } catch {
      return null;
    }
  }

  /** Every page leads back through the frame's own history, or the browser would leave the application. */
  private keep(page: Page) {
    this.keepHistory(page);
    this.keepWindow(page);
  }

  private keepHistory({ history }: Page) {
    const replace = history.replaceState.bind(history);
    history.pushState = (...entry) => {
      this.trail.push(this.url);
      replace(...entry);
    };
    history.back = () => this.goBack();
    Object.defineProperty(history, 'length', { get: () => this.trail.length + 1 });
  }

  /** Links that ask for another window open in this one, and the key that leads back is heard outside. */
  private keepWindow(page: Page) {
    page.document.addEventListener('keydown', ({ key }) => {
      if (key === 'Escape') this.element.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
    });
    page.open = (url) => {
      if (url) page.location.assign(url);
      return null;
    };
    page.document.addEventListener(
      'click',
      ({ target }) => (target as Element).closest('a[target]')?.removeAttribute('target'),
      true,
    );
  }

  /** A root-relative link leads to the root of the page's own host. */
  private meant(url: string): string {
    const { origin } = location;
    const known = original(url);
    return known === url && url.startsWith(`${origin}/`)
      ? new URL(url.slice(origin.length), this.url).href
      : known;
  }

  private follow(event: NavigateEvent) {
    if (this.isSteering || event.navigationType === 'reload' || !event.cancelable) return;
    const url = this.meant(event.destination.url);
    if (event.destination.sameDocument && !event.hashChange) {
      this.url = url;
      this.events.onMove?.(url);
      return;
    }
    event.preventDefault();
    if (!isWebPage(url)) this.events.onForeign(url);
    else if (this.events.mayGo?.(url) ?? true) this.goOn(event, url);
  }

  private goOn({ formData, navigationType, hashChange }: NavigateEvent, url: string) {
    if (navigationType === 'push') this.trail.push(this.url);
    if (formData) this.post(url, formData);
    else this.show(url);
    if (hashChange) this.events.onMove?.(url);
  }
}
