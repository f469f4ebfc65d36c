import { makeAutoObservable } from 'mobx';

/**
 * The names of the test bench that an install once chose. This build offers no benches: it keeps the names
 * that it finds, and a new choice changes nothing.
 */
export class BenchStore {
  static readonly persisted = ['envType', 'urisType'];

  envType = 'PROD';
  urisType = 'PROD';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  updateLocalConst(): void {}

  setCurrentEnv(_name: string): void {}

  setCurrentURIs(_name: string): void {}
}
