import { makeAutoObservable } from 'mobx';

import { stateAppFlow } from '@/core/enums';

import { userState } from './userState';

/** The phase of the session, and what the splash screen, the navigators and the sign-in tell each other. */
export class AppFlowStore {
  static readonly persisted = ['userState', 'isInappbrowserLogout', 'isLeaving'];

  userState = userState.firstLaunch;
  /** Whether this run began as a first launch; a sign-in does not change it. */
  isFirstLaunch = true;
  appFlowState = stateAppFlow.INITIAL;
  /** The splash is still the current screen. */
  isSplash = true;
  splashHidden = false;
  /**
   * The system's browser is known to hold nobody's session. Until a record says so, it may hold one: the browser
   * outlives an installation. No reset touches this, since no reset reaches the browser.
   */
  isInappbrowserLogout = false;
  /** The last customer is being forgotten. The next start goes on with that, if the application ends meanwhile. */
  isLeaving = false;
  /** A sign-in by refresh token is under way. */
  isSecuringAuthStart = false;
  private migration = false;
  private inappbrowserError = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setUserState(state: userState): void {
    this.userState = state;
  }

  setIsFirstLaunch(isFirstLaunch: boolean): void {
    this.isFirstLaunch = isFirstLaunch;
  }

  setAppFlowState(state: stateAppFlow): void {
    this.appFlowState = state;
  }

  setIsSplash(isSplash: boolean): void {
    this.isSplash = isSplash;
  }

  setSplashHidden(): void {
    this.splashHidden = true;
  }

  setInappbrowserLogout(isLoggedOut = true): void {
    this.isInappbrowserLogout = isLoggedOut;
  }

  setLeaving(isLeaving: boolean): void {
    this.isLeaving = isLeaving;
  }

  setIsSecuringAuthStart(isStarted: boolean): void {
    this.isSecuringAuthStart = isStarted;
  }

  /** The sign-in at start took over the credentials of an older way to sign in, which then go. */
  get isMigration(): boolean {
    return this.migration;
  }

  set isMigration(isMigration: boolean) {
    this.migration = isMigration;
  }

  /** The browser for the sign-in could not be opened. */
  get isInappbrowserError(): boolean {
    return this.inappbrowserError;
  }

  set isInappbrowserError(isError: boolean) {
    this.inappbrowserError = isError;
  }

  reset(): void {
    this.appFlowState = stateAppFlow.INCOGNITO;
    this.userState = userState.disconnected;
    this.isFirstLaunch = false;
    this.inappbrowserError = false;
    this.isSecuringAuthStart = false;
  }
}
