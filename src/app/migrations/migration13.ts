/*
 * Moves what older 13.x versions stored under their own keys into the stores that hold it now. The
 * functions that take a record over read it first, stop if it is unreadable, copy it, and in most
 * cases remove it last, so a failure on the way leaves the old record in place. The table at the
 * end ties each function to its version, with `quietly` around those whose errors are traced
 * instead of thrown.
 */
import { runInAction } from 'mobx';

import { Service } from '@/core/enums';
import { isRecord } from '@/core/persistence/readRecord';
import { storage } from '@/platform/storage';

import { homeFields } from './MigratedStores';
import type { MigratedStores } from './MigratedStores';
import { copyFields, readOldRecord } from './oldRecord';
import { quietly } from './quietly';

const services = Object.values(Service);

async function takeOverFirstHome({ kaleon, homeStore, lineSelectoreStore }: MigratedStores): Promise<void> {
  const record = await readOldRecord('rootStore.homeStore', kaleon);
  if (!record) return;
  // One action for both stores, so observers react once, after all fields are in.
  runInAction(() => {
    copyFields(record, ['contractOrder'], lineSelectoreStore);
    copyFields(record, homeFields, homeStore);
  });
}

function askForUpdatesOfSecrets({ biometryStore }: MigratedStores): void {
  for (const service of services) {
    const infos = biometryStore.biometricValuesInfos[service];
    // The loose comparison matches both undefined and null; an explicit false is a decision and is
    // kept. With `stored` true the flag becomes true, with `stored` false it becomes false.
    if (infos && infos.needToBeUpdated == null) {
      biometryStore.setBiometricValueInfos(service, { ...infos, needToBeUpdated: infos.stored });
    }
  }
}

async function takeOverSecondHome({ kaleon, homeStore, lineSelectoreStore }: MigratedStores): Promise<void> {
  const record = await readOldRecord('homeStorePersist', kaleon);
  if (!record) return;
  runInAction(() => {
    const { _contractOrder: order } = record;
    // The old order was a plain object, so the map gets string keys: `{ 12: ['a'] }` gives '12' →
    // ['a']. Anything but a record leaves the present map alone.
    if (isRecord(order)) lineSelectoreStore.contractOrderMap = new Map(Object.entries(order));
    copyFields(record, homeFields, homeStore);
  });
  await storage.removeItem('homeStorePersist');
}

async function takeOverNotifications({ kaleon, authStore, notificationsStore }: MigratedStores) {
  const record = await readOldRecord('notificationsModuleStore', kaleon);
  if (!record) return;
  const { idPerson } = authStore;
  const { notifsState } = record;
  // Without a person there is no key to file the state under; the old record is still removed
  // below.
  if (idPerson != null && notifsState !== undefined) {
    runInAction(() => {
      // The old state replaces what this person already had here, while other persons keep theirs.
      notificationsStore.notifsState = { ...notificationsStore.notifsState, [idPerson]: notifsState };
    });
  }
  await storage.removeItem('notificationsModuleStore');
}

async function takeOverSecrets({ kaleon, biometryStore }: MigratedStores): Promise<void> {
  const record = await readOldRecord('biometryStore', kaleon);
  if (!record) return;
  const old = (record.biometricValuesInfos ?? {}) as typeof biometryStore.biometricValuesInfos;
  // Going through the known services, not the record's own keys, leaves out names that are no
  // longer a service.
  for (const service of services) {
    const infos = old[service];
    if (infos) biometryStore.setBiometricValueInfos(service, infos);
  }
  await storage.removeItem('biometryStore');
}

export const migration13 = {
  '13.0.6': { fn: ({ homeStore }: MigratedStores) => homeStore.updateQuickAccess() },
  '13.0.12': { fn: takeOverFirstHome },
  '13.1.0': { fn: askForUpdatesOfSecrets },
  '13.9.3': {
    async fn(stores: MigratedStores) {
      // Wrapped here and not around the whole `fn`, so the refresh date below is emptied even if
      // taking over the record failed.
      await quietly(takeOverSecondHome)(stores);
      // The favourite shop is asked for again.
      runInAction(() => (stores.favoriteShopStore.refreshDate = ''));
    },
  },
  '13.11.0': { fn: takeOverNotifications },
  '13.13.0': { fn: quietly(takeOverSecrets) },
};
