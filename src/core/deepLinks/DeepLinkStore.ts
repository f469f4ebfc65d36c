import { makeAutoObservable, observableRef } from 'mobx';

export interface UtmParams {
  utm_campaign?: string;
  utm_content?: string;
  utm_medium?: string;
  utm_source?: string;
  utm_term?: string;
}

/**
 * Links that wait until the application can follow them, and what the last link carried. One per process:
 * a pressed notice may need it before any screen exists.
 */
export class DeepLinkStore {
  static readonly persisted = ['oldToken', 'formerToken'];

  /** Waits until the customer's data is loaded. */
  deepLink = '';
  /** Waits until the splash screen is gone. */
  unAuthenticatedDeeplink = '';
  /** The address with which the sign-on's page started the application. It waits for the screen that signs in. */
  signInEnd = '';
  /** The phone's push token. */
  token = '';
  /** The push token that the operator knows. */
  oldToken = '';
  /** The push token of a customer who has left, until the phone has another one: their messages may still come. */
  formerToken = '';
  utmParams: UtmParams = {};
  /** What was on view until the last link showed its own line. */
  lineBefore = '';
  /** The `state` that came with the access code. */
  accessState = '';
  private params = '';
  private homeTrackingDisabled = false;
  private homeBannerDisabled = false;

  constructor() {
    makeAutoObservable(this, { utmParams: observableRef }, { autoBind: true });
  }

  setDeepLink(deepLink: string): void {
    this.deepLink = deepLink;
  }

  setUnAuthenticatedDeepLink(link: string): void {
    this.unAuthenticatedDeeplink = link;
  }

  setSignInEnd(address: string): void {
    this.signInEnd = address;
  }

  setToken(token: string): void {
    this.token = token;
  }

  setOldToken(oldToken: string): void {
    this.oldToken = oldToken;
  }

  setFormerToken(formerToken: string): void {
    this.formerToken = formerToken;
  }

  setUtmParams(utmParams: UtmParams): void {
    this.utmParams = utmParams;
  }

  /** The access code that the last link brought, if one did. */
  get queryParams(): string {
    return this.params;
  }

  set queryParams(code: string) {
    this.params = code;
  }

  setAccessCode(code: string, state: string): void {
    this.params = code;
    this.accessState = state;
  }

  resetAccessCode(): void {
    this.setAccessCode('', '');
  }

  /** True while a link is followed: no page or click is counted meanwhile. */
  get isHomeTrackingDisabled(): boolean {
    return this.homeTrackingDisabled;
  }

  set isHomeTrackingDisabled(disabled: boolean) {
    this.homeTrackingDisabled = disabled;
  }

  /** True once a link led elsewhere than to the home screen, which then leaves out its banner. */
  get isInteractionStudioHomeBannerDisabled(): boolean {
    return this.homeBannerDisabled;
  }

  set isInteractionStudioHomeBannerDisabled(disabled: boolean) {
    this.homeBannerDisabled = disabled;
  }

  /** Forgets where the person wanted to go, and what their links brought. */
  resetLinks(): void {
    this.deepLink = '';
    this.unAuthenticatedDeeplink = '';
    this.signInEnd = '';
    this.utmParams = {};
    this.lineBefore = '';
    this.resetAccessCode();
    this.homeBannerDisabled = false;
  }

  /** The phone's token is the person's own: the next one gets another. */
  reset(): void {
    this.formerToken = this.token || this.oldToken || this.formerToken;
    this.token = '';
    this.oldToken = '';
  }
}
