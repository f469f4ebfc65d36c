import { action } from 'mobx';

import type { PartialAppContext } from '@/core/appContext';
import type { HttpClient } from '@/core/http/httpClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { readStored } from '@/core/persistence/hydrate';
import { SignOuts } from '@/core/session/SignOuts';
import type { Departure, RootStore } from '@/core/stores';
import { device } from '@/platform/device';

import { migration } from './migrations/migration';
import { resetUserInfo } from './resets';
import { storeRows } from './stores';
import type { Row } from './stores';

/** Takes a step at once if a row's store is there; otherwise as soon as it is built, before anybody gets it. */
type WhenBuilt = (row: Row, step: () => Promise<void>) => Promise<void> | void;

/** Gives the root its stores. The late ones are built together, in their order, when one is first asked for. */
function buildStores(root: RootStore, context: PartialAppContext): WhenBuilt {
  const define = ({ member }: Row, descriptor: PropertyDescriptor) =>
    Object.defineProperty(root, member, { enumerable: true, configurable: true, ...descriptor });
  const build = (row: Row) => define(row, { value: row.make(root, context), writable: true });
  const lateRows = storeRows.filter(({ isLate }) => isLate);
  let waiting: (() => Promise<void>)[] | undefined = [];

  // An action, since the one who asks may be an observer, which must not follow what is read here.
  const buildLate = action(() => {
    const steps = waiting ?? [];
    waiting = undefined;
    for (const row of lateRows) define(row, { value: undefined });
    lateRows.forEach(build);
    for (const step of steps) void step();
  });
  const onDemand = ({ member }: Row) => ({
    get() {
      buildLate();
      return root[member];
    },
  });

  for (const row of lateRows) define(row, onDemand(row));
  storeRows.filter(({ isLate }) => !isLate).forEach(build);
  return ({ isLate }, step) => (isLate && waiting ? void waiting.push(step) : step());
}

/** Reads a store's record, and has the store get it back. Always settles. */
async function restore(root: RootStore, row: Row, whenBuilt: WhenBuilt): Promise<void> {
  const { member, key, followUp } = row;
  const giveBack = key ? await readStored(key, root.kaleon) : () => true;
  await whenBuilt(row, async () => {
    try {
      const isRead = giveBack(root[member]);
      await followUp?.(root, isRead);
    } catch (error) {
      root.kaleon.traceError(error, member);
    }
  });
}

/** Builds the stores and starts to restore them, side by side, without waiting for any. */
export function createRootStore(
  kaleon: KaleonHandler,
  httpClient: HttpClient,
  context: PartialAppContext,
): RootStore {
  const signOuts = new SignOuts();
  const forget = (departure?: Departure) =>
    signOuts.begin(async () => {
      root.appFlowStore.setLeaving(true);
      await resetUserInfo(root, departure);
      root.appFlowStore.setLeaving(false);
    });
  const root = { kaleon, httpClient, signOuts, resetUserInfo: forget } as RootStore;
  const whenBuilt = buildStores(root, context);

  const restored = Promise.all(storeRows.map((row) => restore(root, row, whenBuilt))).then(() => {
    if (root.appFlowStore.isLeaving) void forget();
  });
  // Migrations write into any store, and the splash, which they release, signs the customer in by what the
  // stores know: both need all of them restored.
  void restored.then(() => root.migrationStore.updateVersion(device.appVersion(), migration));
  return Object.assign(root, { restored });
}
