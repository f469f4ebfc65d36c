import { computed, makeAutoObservable, observableRef } from 'mobx';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { oauth2 } from '@/core/services/oauth2';
import type { OAuth2Answer } from '@/core/services/oauth2';

import type { CookieSet } from './CookieSet';
import { decodeIdToken } from './decodeIdToken';
import type { IdTokenClaims } from './decodeIdToken';
import { sharedRefreshToken } from './sharedRefreshToken';
import { exchangeCode, isRefusal, renewTokens, withoutTokens } from './tokenRequests';
import { setWebViewCookie } from './webviewCookies';

declare module '@/core/stores' {
  interface Stores {
    authStore: AuthStore;
  }
}

const noCookies = (): CookieSet => ({ CORLANE_COOKIES: [] });
const noCredentials = { AccessKeyId: '', SecretAccessKey: '', SessionToken: '' };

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
  /** Nothing fills it: the access token is `authToken`. The package for a change of plan reads it, and asks without one. */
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
  awsCredentials = noCredentials;
  isAuthentMigrationInProgress = false;
  /** Settles when the web view has the cookies that it was last given. */
  cookiesSet: Promise<void> = Promise.resolve();
  /** When the access token came, in milliseconds. */
  private tokenDate = 0;
  /** A refresh token is good for one use: the next refresh starts when this one has brought its successor. */
  private lastRefresh: Promise<unknown> = Promise.resolve();

  constructor(private readonly kaleon: KaleonHandler) {
    makeAutoObservable<this, 'kaleon' | 'lastRefresh'>(
      this,
      {
        kaleon: false,
        lastRefresh: false,
        cookiesSet: false,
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

  /** The operator no longer knows the access token. Whoever comes back after an hour has such a one. */
  isTokenSpent(): boolean {
    const lifetime = (this.accessTokenExpiresIn || 3600) * 1000;
    return this.authToken !== '' && Date.now() > this.tokenDate + lifetime;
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
    this.tokenDate = Date.now();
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

  /** The web view's pages know the customer by these cookies from then on. */
  setCookie(cookie: CookieSet): void {
    const isRenewal = this.cookie.ATK !== undefined;
    this.cookie = cookie;
    this.cookiesSet = setWebViewCookie(cookie, isRenewal).catch((error: unknown) =>
      this.kaleon.traceError(error, 'setCookie'),
    );
  }

  setRefreshToken(token: string): void {
    this.refreshToken = token;
  }

  /** Whoever it names has not been let in yet. */
  setIdToken(token: string): void {
    this.idToken = token;
  }

  setOauth2DataError(text: string): void {
    this.oauth2DataError = text;
  }

  /**
   * Exchanges an authorization code, with the verifier of the attempt that brought it, for tokens. Leaves the
   * session as it is. Without usable tokens, resolves to undefined.
   */
  async fetchOauth2Info([code = '', codeVerifier = '']: readonly string[]): Promise<
    OAuth2Answer | undefined
  > {
    try {
      const answer: unknown = await exchangeCode(code, codeVerifier);
      if (!oauth2(answer)) throw new Error('The data received does not match the type');
      await this.share(answer.refresh_token ?? '');
      return answer;
    } catch (error) {
      this.kaleon.traceError({ error: String(error) }, 'fetchOauth2Info');
      return undefined;
    }
  }

  /**
   * Exchanges the refresh token for new tokens, after any refresh that is under way. Else like the above. A token that
   * the sign-on refuses is forgotten; after any other failure it is still good.
   */
  fetchOauth2RefreshToken(refreshToken?: string): Promise<OAuth2Answer | undefined> {
    if (refreshToken) this.setRefreshToken(refreshToken);
    const refresh = this.lastRefresh.then(() => this.refresh());
    this.lastRefresh = refresh;
    return refresh;
  }

  /** Ends the session here. The web view's cookies are cleared by whoever signs out. */
  async resetAuthInfo(): Promise<void> {
    this.authToken = '';
    this.tokenDate = 0;
    this.rme = '';
    this.idPerson = '';
    this.login = '';
    this.idIdentite = '';
    this.accessToken = '';
    this.refreshToken = '';
    // Each of these would still speak for the person, in the next one's time.
    this.idToken = '';
    this.tgtId = '';
    this.cognitoToken = '';
    this.awsCredentials = noCredentials;
    this.scope = '';
    this.oauth2DataError = '';
    this.accessTokenExpiresIn = 0;
    this.cookie = noCookies();
    this.offlineConnection = false;
    this.isAuthentMigrationInProgress = false;
    this.isCancelledCustomers = false;
  }

  /** Ends a session that the credentials of an older version opened. */
  resetAuthMigrationInfo(): void {
    this.authToken = '';
    this.rme = '';
    this.cookie = noCookies();
  }

  private async refresh(): Promise<OAuth2Answer | undefined> {
    try {
      const shared = await sharedRefreshToken.read();
      this.setOauth2DataError('');
      if (shared) this.setRefreshToken(shared);
      const spent = this.refreshToken;
      const answer = await renewTokens(spent);
      if (isRefusal(answer) && this.refreshToken === spent) this.setRefreshToken('');
      await this.succeed(spent, answer.refresh_token);
      if (oauth2(answer)) return answer;
      this.setOauth2DataError(`fetchOauth2RefreshTokenInfo: ${withoutTokens(answer)}`);
      throw new Error(`Error status: ${String(answer.error_status)}`);
    } catch (error) {
      this.kaleon.traceError({ error: String(error) }, 'fetchOauth2RefreshTokenInfo');
      return undefined;
    }
  }

  /** Puts the new refresh token in the spent one's place, unless that session has ended meanwhile. */
  private async succeed(spent: string, successor: unknown): Promise<void> {
    if (typeof successor !== 'string' || !successor || this.refreshToken !== spent) return;
    this.setRefreshToken(successor);
    await this.share(successor);
  }

  /** The tokens are good even if nobody else gets to know of them. */
  private share(refreshToken: string): Promise<void> {
    return sharedRefreshToken
      .write(refreshToken)
      .catch((error: unknown) => this.kaleon.traceError(error, 'AuthStore'));
  }
}
