import { computed, makeAutoObservable, observableRef } from 'mobx';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';

import type { CookieSet } from './CookieSet';
import { decodeIdToken } from './decodeIdToken';
import type { IdTokenClaims } from './decodeIdToken';

declare module '@/core/stores' {
  interface Stores {
    authStore: AuthStore;
  }
}

const noCookies = (): CookieSet => ({ CORLANE_COOKIES: [] });

/**
 * The session of the signed-in person. Tokens live in memory only: the refresh token's lasting copy is in the
 * keychain, and the sign-in at start fills the rest again.
 */
export class AuthStore {
  static readonly persisted = ['idPerson', 'login', 'idIdentite', 'hasSeenHomeTour'];

  /** The bearer of every call to the operator; without one, nobody is signed in. */
  authToken = '';
  idPerson = '';
  login = '';
  idIdentite = '';
  hasSeenHomeTour = true;
  refreshToken = '';
  idToken = '';
  /** In seconds. */
  accessTokenExpiresIn = 0;
  accessToken = '';
  scope = '';
  /** What was wrong with the last answer to a request for tokens. */
  oauth2DataError = '';
  /** The remember-me identifier of the older sign-on. */
  rme = '';
  /** The ticket that signs the customer in on pages outside the application. */
  tgtId = '';
  /** A ticket is being asked for. */
  tgtIdOnTheFly = false;
  cookie = noCookies();
  offlineConnection = false;
  /** Every contract that the person signed is terminated. */
  isCancelledCustomers = false;
  cognitoToken = '';
  awsCredentials = { AccessKeyId: '', SecretAccessKey: '', SessionToken: '' };
  isAuthentMigrationInProgress = false;

  constructor(private readonly kaleon: KaleonHandler) {
    makeAutoObservable<this, 'kaleon'>(
      this,
      {
        kaleon: false,
        cookie: observableRef,
        awsCredentials: observableRef,
        // Kept without an observer too, so that an unreadable token is traced once.
        decodedTokenData: computed({ keepAlive: true }),
      },
      { autoBind: true },
    );
  }

  get isAuthent(): boolean {
    return this.authToken !== '' || this.offlineConnection;
  }

  get decodedTokenData(): IdTokenClaims | undefined {
    if (!this.idToken) return undefined;
    try {
      return decodeIdToken(this.idToken);
    } catch (error) {
      const message = error instanceof Error ? error.message : String(error);
      this.kaleon.traceError({ message, name: 'Invalid string character: decodedTokenData' }, 'AuthStore');
      return undefined;
    }
  }

  get homeTourStatus(): boolean {
    return this.hasSeenHomeTour;
  }

  set homeTourStatus(hasSeen: boolean) {
    this.hasSeenHomeTour = hasSeen;
  }

  getAuthToken(): string {
    return this.authToken;
  }

  setAuthToken(token: string): void {
    this.authToken = token;
  }

  /** Every trace carries the person from then on. */
  setIdPersonne(idPerson: string): void {
    this.idPerson = idPerson;
    this.kaleon.idPerson = idPerson;
  }

  setLogin(login: string): void {
    this.login = login;
  }

  setIdIdentite(idIdentite: string): void {
    this.idIdentite = idIdentite;
  }

  setRme(rme: string): void {
    this.rme = rme;
  }

  setTgtId(tgtId: string): void {
    this.tgtId = tgtId;
  }

  setCognitoToken(token: string): void {
    this.cognitoToken = token;
  }

  setOfflineConnection(isOffline: boolean): void {
    this.offlineConnection = isOffline;
  }

  setAWSCredentials(credentials: AuthStore['awsCredentials']): void {
    this.awsCredentials = credentials;
  }

  hasAWSCredentials(): boolean {
    return Object.values(this.awsCredentials).every(Boolean);
  }

  setCookie(cookie: CookieSet): void {
    this.cookie = cookie;
  }

  /** Ends the session here. The web view's cookies are cleared by whoever signs out. */
  async resetAuthInfo(): Promise<void> {
    this.authToken = '';
    this.rme = '';
    this.idPerson = '';
    this.login = '';
    this.idIdentite = '';
    this.accessToken = '';
    this.refreshToken = '';
    this.cookie = noCookies();
    this.offlineConnection = false;
    this.isCancelledCustomers = false;
  }

  /** Ends a session that the credentials of an older version opened. */
  resetAuthMigrationInfo(): void {
    this.authToken = '';
    this.rme = '';
    this.cookie = noCookies();
  }
}
