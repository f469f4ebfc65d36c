import { runInAction } from 'mobx';

import { hasLostItems } from '@/core/gateway/failedItems';
import type { Loader } from '@/core/gateway/Loader';
import { StoreStatus } from '@/core/StoreStatus';

import { NOTIFICATIONS } from './requests';
import { mobileNetworkNotice } from './rules';

/** Loads what the operator tells the person. It is asked for each time, since it changes by the hour. */
export const loadNotifications: Loader = async ({ client, idPerson, stores }) => {
  const { favoriteShopStore, kaleon, notificationsStore, signOuts } = stores;
  const isLasting = signOuts.watch();
  /** Whatever came of it, nobody has to wait any longer. */
  const end = (status?: StoreStatus) =>
    runInAction(() => {
      notificationsStore.isDataFetched = true;
      if (status !== undefined) notificationsStore.setStoreStatus(status);
    });

  const { data, errors } = await client
    .query({ query: NOTIFICATIONS, variables: { id: idPerson } })
    .catch((error: unknown) => {
      if (isLasting()) end(StoreStatus.ERROR);
      throw error;
    });
  if (errors) {
    notificationsStore.setStoreStatus(StoreStatus.ERROR);
    kaleon.traceError(errors, 'loadNotifications');
  }

  const list = data?.consulterListeNotification_consulterNotifications;
  if (!list) {
    end(StoreStatus.ERROR);
    return false;
  }
  runInAction(() => (notificationsStore.personId = idPerson));
  // With a technician on the way the list is asked for once more: until then, it is awaited and not empty.
  void notificationsStore
    .setNotificationsData(list, favoriteShopStore.favoriteShop)
    .finally(() => isLasting() && end(hasLostItems(list) ? StoreStatus.ERROR : undefined));
  notificationsStore.setNotificationDates(mobileNetworkNotice);
  return true;
};
