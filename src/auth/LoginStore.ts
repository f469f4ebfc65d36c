import { makeAutoObservable } from 'mobx';

declare module '@/core/stores' {
  interface Stores {
    loginStore: LoginStore;
  }
}

/** What the sign-in remembers between launches. */
export class LoginStore {
  static readonly persisted = ['lockDate'];

  /** When the sign-in was last locked, in milliseconds; 0 when it never was. */
  lockDate = 0;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setLockDate(date: number): void {
    this.lockDate = date;
  }

  /**
   * Whether credentials of the application's predecessor were taken over. No phone that runs this version
   * still holds any.
   */
  async importFromQRV(): Promise<boolean> {
    return false;
  }
}
