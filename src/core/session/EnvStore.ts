import { makeAutoObservable } from 'mobx';

/** What the stub accounts of the local environment may see. */
export class EnvStore {
  static readonly persisted = ['stubsScope'];

  stubsScope = '';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setStubsScope(scope: string): void {
    this.stubsScope = scope;
  }

  reset(): void {
    this.stubsScope = '';
  }
}
