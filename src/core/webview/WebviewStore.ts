import cloneDeep from 'lodash/cloneDeep';
import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { WebPageHandle } from '@/platform/webView/types';

import { leavePages } from './changingPages';
import { goBack } from './goBack';
import { hasIdCcsrf } from './hasIdCcsrf';
import { noPage } from './WebviewParams';
import type { WebviewParams } from './WebviewParams';

/** How much of the screen the web view takes. */
export enum WebviewState {
  CLOSE = '0%',
  /** A page is loaded out of sight. */
  SILENT_OPEN = '1%',
  OPEN = '100%',
}

/** How long a page loads before it slides in, in milliseconds. */
const headStart = 500;
/** How long the web view is gone when it is built anew, in milliseconds. */
const rebuildTime = 100;

type AddressHook = ((url: string) => void) | null;

/** The application's one web view for the operator's pages, which lies above every screen. */
export class WebviewStore {
  /** Replaced as a whole, never changed in place. */
  params = noPage();
  webviewState = WebviewState.CLOSE;
  /** Hooks stay until somebody replaces them, also when other pages are opened. */
  onChangeUrl: AddressHook = null;
  onLoadEnd: AddressHook = null;
  /** The customer sent a form of a page that was opened by posting one. */
  onFormSent: (() => void) | null = null;
  /** Asked before every load; false keeps the page where it is. */
  onShouldStartLoad: ((url: string) => boolean | void) | null = null;
  webviewRef: WebPageHandle | null = null;
  /** The web view is signed in on the help site. */
  supportAlreadyAuthenticated = false;
  /** Where the customer's box serves its pages. Whoever opens them says so first, or they can share nothing. */
  boxAddress = '';
  private isEnabled = true;
  private isResetDue = false;
  private pageCount = 1;
  private hasUserClick = false;
  private closing: (() => void) | null = null;
  private opening: ReturnType<typeof setTimeout> | undefined;
  private sessionCount = 0;

  constructor(private readonly kaleon: KaleonHandler) {
    makeAutoObservable<this, 'kaleon' | 'closing' | 'opening' | 'sessionCount'>(
      this,
      {
        params: observableRef,
        webviewRef: observableRef,
        kaleon: false,
        closing: false,
        opening: false,
        sessionCount: false,
      },
      { autoBind: true },
    );
  }

  get isClosed(): boolean {
    return this.webviewState === WebviewState.CLOSE;
  }

  /** A page is open, or about to slide in. */
  get isOccupied(): boolean {
    return !this.isClosed || !!this.params.uri;
  }

  /** How many pages the customer moved through since the opening; redirections are none. */
  get historyLength(): number {
    return this.pageCount;
  }

  /** Called at the next close, and then forgotten. */
  set onClose(callback: (() => void) | null) {
    this.closing = callback;
  }

  get webviewEnabled(): boolean {
    return this.isEnabled;
  }

  /** False has the web view built anew, without page, history or session; it is back a moment later. */
  set webviewEnabled(isEnabled: boolean) {
    this.isEnabled = isEnabled;
    if (!isEnabled) setTimeout(() => (this.webviewEnabled = true), rebuildTime);
  }

  get awaitWebviewReset(): boolean {
    return this.isResetDue;
  }

  /** The web view must forget its session: now, or when the page on view is closed. */
  set awaitWebviewReset(isDue: boolean) {
    this.isResetDue = isDue;
    this.sessionReset();
  }

  open(params: WebviewParams): void {
    this.load(params, WebviewState.OPEN);
  }

  silentOopen(params: WebviewParams): void {
    this.load(params, WebviewState.SILENT_OPEN);
  }

  setBoxAddress(address: string): void {
    this.boxAddress = address;
  }

  updateUrl(uri: string): void {
    this.params = { ...cloneDeep(this.params), uri };
  }

  close(): void {
    clearTimeout(this.opening);
    this.probeSupport();
    const callbacks = [this.params.sendTagWhenOnClose, this.closing];
    this.closing = null;
    this.params = { ...this.params, uri: '', sendTagWhenOnClose: undefined };
    this.webviewState = WebviewState.CLOSE;
    this.sessionReset();
    // Last, since a callback may open the next page.
    for (const callback of callbacks) callback?.();
    leavePages();
  }

  /** The customer touched the page: the next address is one more page. */
  goForward(): void {
    this.hasUserClick = true;
  }

  /** The page has another address. */
  validateGoForward(): void {
    if (this.hasUserClick) this.pageCount += 1;
    this.hasUserClick = false;
  }

  goBack(): void {
    this.hasUserClick = false;
    if (this.pageCount <= 1) return this.close();
    this.pageCount -= 1;
    this.webviewRef?.injectJavaScript(goBack());
  }

  sessionReset(): void {
    if (this.isOccupied || !this.isResetDue) return;
    this.sessionCount += 1;
    this.supportAlreadyAuthenticated = false;
    this.isResetDue = false;
    this.webviewEnabled = false;
  }

  /** For the sign-out: the next person gets no page that was kept for this one. */
  reset(): void {
    this.webviewRef?.clearCache();
    this.isResetDue = true;
    this.boxAddress = '';
    this.supportAlreadyAuthenticated = false;
    this.close();
    clearTimeout(this.opening);
    this.params = noPage();
    this.onChangeUrl = this.onLoadEnd = this.onFormSent = this.onShouldStartLoad = null;
    this.pageCount = 1;
    this.hasUserClick = false;
  }

  private load(params: WebviewParams, state: WebviewState): void {
    clearTimeout(this.opening);
    try {
      this.params = cloneDeep(params);
      this.pageCount = 1;
      this.hasUserClick = false;
      this.opening = setTimeout(() => runInAction(() => (this.webviewState = state)), headStart);
    } catch (error) {
      this.kaleon.traceError(error, 'urlRedirect error');
    }
  }

  /** The answer comes later, and says nothing of a session that was forgotten meanwhile. */
  private probeSupport(): void {
    const session = this.sessionCount;
    hasIdCcsrf(() => {
      if (session === this.sessionCount) runInAction(() => (this.supportAlreadyAuthenticated = true));
    });
  }
}
