import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { RootStore } from '@/core/stores';

import { MigrationStore } from './MigrationStore';
import type { Migrations } from './MigrationStore';

const traceError = jest.fn();
const createStore = (version: string) => {
  const store = new MigrationStore({} as RootStore, { traceError } as unknown as KaleonHandler);
  store.setVersion(version);
  return store;
};

/** Migrations that note when they run, and whether the splash was gone by then. */
function noting(store: MigrationStore, versions: string[], ofSplash?: string) {
  const ran: string[] = [];
  const entry = (version: string) => ({
    needSplash: version === ofSplash,
    fn: async () => void ran.push(store.removeSplash ? version : `${version} under the splash`),
  });
  const migrations: Migrations = Object.fromEntries(versions.map((version) => [version, entry(version)]));
  return { ran, migrations };
}

const versions = ['24.5.0', '13.13.0', '13.9.3', '13.11.0', '13.1.0', '13.0.12', '13.0.6', 'next'];

test.each([
  ['a jump', '13.0.10', '13.12.0', ['13.0.12', '13.1.0', '13.9.3', '13.11.0'], '13.12.0'],
  ['no change', '24.6.0', '24.6.0', [], '24.6.0'],
  ['nothing to migrate', '24.5.0', '24.6.0', [], '24.5.0'],
  ['an older version', '24.6.0', '13.9.0', [], '24.6.0'],
])('%s: from %s to %s', async (_, from, to, expected, storedVersion) => {
  const store = createStore(from);
  const { ran, migrations } = noting(store, versions);
  await store.updateVersion(to, migrations);
  expect(ran).toEqual(expected);
  expect(store.version).toBe(storedVersion);
  expect(store.removeSplash).toBe(true);
});

test('the splash stays until the last migration that needs it', async () => {
  const store = createStore('1.0.0');
  const { ran, migrations } = noting(store, ['1.1.0', '1.2.0', '1.3.0'], '1.2.0');
  await store.updateVersion('2.0.0', migrations);
  expect(ran).toEqual(['1.1.0 under the splash', '1.2.0 under the splash', '1.3.0']);
});

test('a failure is traced, lets the splash go, and has the migrations run again next time', async () => {
  const store = createStore('1.0.0');
  const error = new Error('The storage is busy');
  const fails = { needSplash: true, fn: () => Promise.reject(error) };
  await store.updateVersion('2.0.0', { '1.1.0': fails });
  expect(traceError).toHaveBeenCalledWith(error, 'MigrationStore');
  expect(store).toMatchObject({ removeSplash: true, version: '1.0.0' });
});
