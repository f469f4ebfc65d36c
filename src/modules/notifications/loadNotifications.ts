import { runInAction } from 'mobx';

import { ask, Incomplete } from '@/core/gateway/ask';
import { loadInto } from '@/core/gateway/Loader';
import type { Loader } from '@/core/gateway/Loader';

import { NOTIFICATIONS } from './requests';
import { mobileNetworkNotice } from './rules';

/** Loads what the operator tells the person. It is asked for each time, since it changes by the hour. */
export const loadNotifications: Loader = async (request) => {
  const { client, idPerson, stores } = request;
  const { favoriteShopStore, notificationsStore: store } = stores;
  await loadInto(request, store.list, async () => {
    const answer = await ask(
      client,
      { query: NOTIFICATIONS, variables: { id: idPerson } },
      (data) => data.consulterListeNotification_consulterNotifications ?? { items: [] },
    );
    runInAction(() => (store.personId = idPerson));
    const isWhole = !(answer instanceof Incomplete);
    if (isWhole) store.records.forgetOthers(answer.items);
    const list = await store.arrange(isWhole ? answer : answer.value, favoriteShopStore.favoriteShop);
    return isWhole ? list : new Incomplete(list, answer.error);
  });
  store.setNotificationDates(mobileNetworkNotice);
  return store.list.value !== undefined;
};
