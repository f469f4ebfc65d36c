import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { hydrate } from '@/core/persistence/hydrate';
import { keychain } from '@/platform/keychain';

export interface Credential {
  /** There is one entry for each. */
  login: string;
  name: string;
  /** In the list, only an entry of an older version carries it. */
  pwd?: string;
  envType?: string;
  urisType?: string;
}

const serviceOf = (login: string) => `loginDevStore.${login}`;

/** The accounts that a developer signed in with. Their passwords are in the keychain. */
export class LoginDevStore {
  static readonly persisted = ['credentials'];

  credentials: Credential[] = [];
  /** Settles when the list is back, without passwords. */
  readonly restored: Promise<void>;

  constructor(private readonly kaleon: KaleonHandler) {
    makeAutoObservable<this, 'kaleon'>(
      this,
      { kaleon: false, credentials: observableRef },
      { autoBind: true },
    );
    this.restored = this.restore();
  }

  findIndex(login: string): number | null {
    const index = this.credentials.findIndex((entry) => entry.login === login);
    return index < 0 ? null : index;
  }

  /** Replaces the entry of that login in its place, or appends one. */
  async addCredential(credential: Credential): Promise<void> {
    await this.restored;
    await this.keep(credential);
  }

  async removeCredential(login: string): Promise<void> {
    if (this.findIndex(login) === null) return;
    this.credentials = this.credentials.filter((entry) => entry.login !== login);
    await keychain.remove(serviceOf(login)).catch(this.trace);
  }

  /** Empty when the keychain has lost it. */
  async passwordOf({ login, pwd }: Credential): Promise<string> {
    if (pwd) return pwd;
    const entry = await keychain.read(serviceOf(login)).catch(this.trace);
    return entry ? entry.secret : '';
  }

  private async restore(): Promise<void> {
    await hydrate('loginDevStore', this, this.kaleon);
    for (const credential of this.credentials) if (credential.pwd) await this.keep(credential);
  }

  /** The list changes only once the keychain has the password, so that none is lost. */
  private async keep({ pwd, ...entry }: Credential): Promise<void> {
    const { login } = entry;
    try {
      if (pwd)
        await keychain.write(serviceOf(login), { account: login, secret: pwd }, { isProtected: false });
    } catch (error) {
      return this.trace(error);
    }
    const credentials = [...this.credentials];
    credentials[this.findIndex(login) ?? credentials.length] = entry;
    runInAction(() => (this.credentials = credentials));
  }

  private trace(error: unknown): undefined {
    this.kaleon.traceError(error, 'LoginDevStore');
  }
}

const stores = new WeakMap<KaleonHandler, LoginDevStore>();

/** The process's one store, which is restored when a tool first asks for it. */
export function loginDevStoreOf(kaleon: KaleonHandler): LoginDevStore {
  const store = stores.get(kaleon) ?? new LoginDevStore(kaleon);
  stores.set(kaleon, store);
  return store;
}
