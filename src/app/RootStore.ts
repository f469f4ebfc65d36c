import type { PartialAppContext } from '@/core/appContext';
import type { HttpClient } from '@/core/http/httpClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { hydrate } from '@/core/persistence/hydrate';
import { SignOuts } from '@/core/session/SignOuts';
import type { RootStore } from '@/core/stores';
import { device } from '@/platform/device';

import { migration } from './migrations/migration';
import { resetUserInfo } from './resets';
import { storeRows } from './stores';

/** Gives every store its record back, side by side. Always settles. */
async function restore(root: RootStore): Promise<void> {
  await Promise.all(
    storeRows.map(async ({ member, key, followUp }) => {
      try {
        const isRead = !key || (await hydrate(key, root[member], root.kaleon));
        await followUp?.(root, isRead);
      } catch (error) {
        root.kaleon.traceError(error, member);
      }
    }),
  );
}

/** Builds every store and starts to restore them, without waiting for any. */
export function createRootStore(
  kaleon: KaleonHandler,
  httpClient: HttpClient,
  context: PartialAppContext,
): RootStore {
  const signOuts = new SignOuts();
  const forget = () => signOuts.begin(() => resetUserInfo(root));
  const root = { kaleon, httpClient, signOuts, resetUserInfo: forget } as RootStore;
  for (const { member, make } of storeRows) Object.assign(root, { [member]: make(root, context) });

  const restored = restore(root);
  // Migrations write into any store, and the splash, which they release, signs the customer in by what the
  // stores know: both need all of them restored.
  void restored.then(() => root.migrationStore.updateVersion(device.appVersion(), migration));
  return Object.assign(root, { restored });
}
