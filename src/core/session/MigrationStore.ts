import { compareVersions, validateStrict } from 'compare-versions';
import { makeAutoObservable } from 'mobx';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';
import { device } from '@/platform/device';

interface Migration {
  fn(stores: RootStore): void | Promise<void>;
  /** Whether the splash stays until this migration has run. */
  needSplash?: boolean;
}

/** Migrations by the version that brings them. */
export type Migrations = Record<string, Migration>;

/** Moves what older versions stored to where it belongs today, once, and then lets the splash go. */
export class MigrationStore {
  static readonly persisted = ['version'];

  /** The version that last completed its migrations. A new install has nothing to migrate. */
  version = device.appVersion();
  removeSplash = false;

  constructor(
    private readonly rootStore: RootStore,
    private readonly kaleon: KaleonHandler,
  ) {
    makeAutoObservable<this, 'rootStore' | 'kaleon'>(
      this,
      { rootStore: false, kaleon: false },
      { autoBind: true },
    );
  }

  setVersion(version: string): void {
    this.version = version;
  }

  updateSplash(): void {
    this.removeSplash = true;
  }

  /** Runs the migrations between the stored version and the running one. Whatever happens, the splash goes. */
  async updateVersion(newVersion: string, migrations: Migrations): Promise<void> {
    try {
      const pending = this.pendingAt(newVersion, migrations);
      if (pending.length > 0) {
        await this.run(pending, migrations);
        this.setVersion(newVersion);
      }
    } catch (error) {
      this.kaleon.traceError(error, 'MigrationStore');
    }
    this.updateSplash();
  }

  private pendingAt(newVersion: string, migrations: Migrations): string[] {
    return Object.keys(migrations)
      .filter(validateStrict)
      .filter((key) => compareVersions(key, this.version) > 0 && compareVersions(key, newVersion) <= 0)
      .sort(compareVersions);
  }

  private async run(pending: string[], migrations: Migrations): Promise<void> {
    const lastForSplash = pending.filter((key) => migrations[key]?.needSplash).pop();
    if (!lastForSplash) this.updateSplash();
    for (const key of pending) {
      await migrations[key]?.fn(this.rootStore);
      if (key === lastForSplash) this.updateSplash();
    }
  }
}
