import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import { SendingByKey } from '@/core/gateway/SendingByKey';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { Maybe } from '@/core/types/Answered';

import type { boxConnectionMethod, boxFeaturesCta } from '../types';
import { noAccess, readAccess, writeAccess } from './keptAccess';
import type { LocalAccess, RenewalGrant } from './keptAccess';

declare module '@/core/stores' {
  interface Stores {
    boxLoginStore: LoginStore;
  }
}

export interface BoxContract {
  id?: Maybe<string>;
  idPfs?: Maybe<string>;
}

/** The customer's access to the box, at home and remotely. The first is kept in the keychain, the second nowhere. */
export class LoginStore {
  static readonly persisted = ['boxConnectionMethod', 'isOauth', 'hasKeptAccess'];

  boxConnectionMethod: boxConnectionMethod | '' = '';
  isWirelessInfoLoaded = false;
  readonly boxContracts: Fetched<BoxContract[]>;
  /** What was sent to the box, by what it changes. */
  readonly writes: SendingByKey<boolean>;

  // At home
  /** Allows a new password, once the recovery gate is open. */
  temporaryToken = '';
  /** Is exchanged for tokens, once the box's button was pressed. */
  temporaryCode = '';
  isOauth = false;
  private access = noAccess;
  /** In this run a box has refused what the keychain has. */
  isAccessRefused = false;
  private hasKeptAccess = false;
  private keychainWork = Promise.resolve();

  // Remotely
  isDistantAvailable = false;
  currentPfsId = '';
  /** Not empty exactly while the federation page is awaited. */
  state = '';
  identityFederationToken = '';
  /** In seconds from the moment when the token was issued; unknown, it lasts until it is refused. */
  identityFederationTokenExpirationDate: number | undefined = undefined;
  jsonWebToken = '';
  webUrl = '';
  /** In seconds since the epoch. */
  jwtExpirationDate: number | undefined = undefined;
  shouldRefreshIdentityFederation = false;
  shouldRefreshSession = false;
  hasErrorInRefreshSession = false;
  identityFederationAuthorizeError = false;
  /** When the operator's sign-in page last failed, in whatever way. */
  federationFailedAt = 0;
  isIdentityFederationError = false;
  /** The cockpit's entry that waits for the box. */
  redirectToWebView: boxFeaturesCta | '' = '';
  private federationIssuedAt = 0;
  private isUnprovenRenewal = false;

  constructor(private readonly kaleon: KaleonHandler) {
    this.boxContracts = new Fetched(kaleon, 'GetPfsId');
    this.writes = new SendingByKey(kaleon, 'boxWrite');
    makeAutoObservable<this, 'kaleon' | 'access' | 'keychainWork'>(
      this,
      { kaleon: false, boxContracts: false, writes: false, keychainWork: false, access: observableRef },
      { autoBind: true },
    );
  }

  get contracts(): BoxContract[] {
    return this.boxContracts.value ?? [];
  }

  /** The box's account at the operator; empty for a line without remote access. */
  getPfsId(contract: Maybe<BoxContract>): string {
    return (contract?.id && this.contracts.find(({ id }) => id === contract.id)?.idPfs) || '';
  }

  /** Assigns members in one action. */
  update(members: Partial<LoginStore>): void {
    Object.assign(this, members);
  }

  setIsWirelessInfoLoaded(isLoaded: boolean): void {
    this.isWirelessInfoLoaded = isLoaded;
  }

  // At home

  get boxToken(): string {
    return this.access.boxToken;
  }

  /** The box's session, as its response set it. */
  get cookie(): string {
    return this.access.cookie;
  }

  get isAuthenticatedAsAdmin(): boolean {
    return !!this.access.boxToken;
  }

  /** The phone was paired by the box's button: it has a token, and no session. */
  get isAuthentWithOAuth(): boolean {
    const { boxToken, code, refreshToken } = this.access;
    return !!boxToken && !!(code || refreshToken);
  }

  /** What renews the token: the grant of a pairing, or the box's session. */
  get renewalGrant(): RenewalGrant {
    return this.access;
  }

  setToken(boxToken: string, expiry: string): void {
    this.changeAccess({ boxToken, expiry, refreshToken: '', code: '' });
  }

  setRefreshToken(refreshToken: string): void {
    this.changeAccess({ refreshToken, code: this.temporaryCode, cookie: '' });
  }

  /** Another token for the same sign-in. */
  renewToken(boxToken: string, expiry: string, refreshToken: string): void {
    this.changeAccess({ boxToken, expiry, refreshToken: refreshToken || this.access.refreshToken });
  }

  setCookie(cookie: string): void {
    this.changeAccess({ cookie });
  }

  setTemporaryToken(token: string): void {
    this.temporaryToken = token;
  }

  setTemporaryCode(code: string): void {
    this.temporaryCode = code;
  }

  forgetLocalAccess(): void {
    this.access = { ...noAccess };
    this.isAccessRefused = false;
    if (this.hasKeptAccess) this.keepAccess();
  }

  /** The box on this network doesn't take it, and may be somebody else's: the keychain has it for the next network. */
  setAccessAside(): void {
    this.access = { ...noAccess };
    this.isAccessRefused = true;
  }

  /** Takes back what the keychain has, unless the access changes meanwhile, or `renew` has nothing to give for it. */
  async restoreAccess(renew?: (kept: LocalAccess) => Promise<LocalAccess | undefined>): Promise<void> {
    if (!this.hasKeptAccess || this.isAuthenticatedAsAdmin) return;
    const before = this.access;
    try {
      const kept = await this.keychainWork.then(readAccess);
      const access = renew ? await renew(kept) : kept;
      if (!access || this.access !== before) return;
      runInAction(() => (this.access = access));
      if (access !== kept) this.keepAccess();
    } catch (error) {
      this.kaleon.traceError(error, 'boxLoginStore');
    }
  }

  private changeAccess(change: Partial<LocalAccess>): void {
    this.access = { ...this.access, ...change };
    if (this.isAuthenticatedAsAdmin) this.keepAccess();
  }

  private keepAccess(): void {
    const { access } = this;
    this.hasKeptAccess = !!access.boxToken;
    this.keychainWork = this.keychainWork
      .then(() => writeAccess(access))
      .catch((error: unknown) => this.kaleon.traceError(error, 'boxLoginStore'));
  }

  // Remotely

  isIdentityFederationTokenExpired(): boolean {
    const lifetime = (this.identityFederationTokenExpirationDate ?? Infinity) * 1000;
    return !this.identityFederationToken || Date.now() >= this.federationIssuedAt + lifetime;
  }

  isJWTExpiredOrNull(): boolean {
    return !this.jsonWebToken || (this.jwtExpirationDate ?? 0) * 1000 < Date.now();
  }

  setFederationToken(token: string, expiresIn: number | undefined): void {
    this.identityFederationToken = token;
    this.identityFederationTokenExpirationDate = expiresIn;
    this.federationIssuedAt = Date.now();
    this.shouldRefreshIdentityFederation = false;
    this.federationFailedAt = 0;
  }

  /** A session was started or renewed. */
  setSession(jsonWebToken: string, webUrl: string, jwtExpirationDate: number | undefined): void {
    this.isUnprovenRenewal = this.shouldRefreshSession;
    this.update({ jsonWebToken, webUrl, jwtExpirationDate, isDistantAvailable: true });
    this.shouldRefreshSession = this.hasErrorInRefreshSession = false;
  }

  noteSessionAccepted(): void {
    this.isUnprovenRenewal = false;
  }

  /** A session that is refused again right after its renewal counts as a failed one, or renewals would never end. */
  noteSessionRefused(): void {
    this.update({ shouldRefreshSession: true, isDistantAvailable: false, jsonWebToken: '' });
    this.hasErrorInRefreshSession ||= this.isUnprovenRenewal;
  }

  resetDistantConnexion(): void {
    this.isDistantAvailable = this.isUnprovenRenewal = false;
    this.currentPfsId = this.state = this.identityFederationToken = this.jsonWebToken = this.webUrl = '';
    this.identityFederationTokenExpirationDate = this.jwtExpirationDate = undefined;
    this.shouldRefreshIdentityFederation = this.shouldRefreshSession = this.hasErrorInRefreshSession = false;
    this.identityFederationAuthorizeError = false;
    this.federationIssuedAt = this.federationFailedAt = 0;
  }

  reset(): void {
    this.resetDistantConnexion();
    this.forgetLocalAccess();
    this.boxContracts.reset();
    this.boxConnectionMethod = this.redirectToWebView = this.temporaryToken = this.temporaryCode = '';
    this.isOauth = this.isWirelessInfoLoaded = this.isIdentityFederationError = false;
  }
}
