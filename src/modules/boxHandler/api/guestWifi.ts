import type { RootStore } from '@/core/stores';

import { apiList } from './addresses';
import { attempt, required } from './attempt';
import { boxIhmApiHandler, readBox } from './boxIhmApiHandler';
import type { WirelessReport } from './wireless';

export enum wifiGuestEnabledStatus {
  DISABLE = 0,
  ENABLE = 1,
}

/** In milliseconds. From afar it covers the request for a token too. */
const switchTimeLimit = 1000;

export const getWifiGuestInfo = (stores: RootStore) =>
  attempt(stores, 'getWifiGuestInfo', async () => {
    const { wireless } = await readBox<WirelessReport>(stores, apiList.WIRELESS);
    stores.wirelessStore.wifiGuestData = required(wireless?.ssid).guest ?? {};
  });

export const getWifiGuestStatus = (stores: RootStore) =>
  attempt(stores, 'getWifiGuestStatus', async () => {
    const { enable } = await readBox<{ enable?: number | boolean }>(
      stores,
      apiList.WIRELESS_WIFI_GUEST_STATUS,
    );
    stores.wirelessStore.wifiGuestEnabledStatus = !!required(enable);
  });

/** The write alone decides the result, whatever becomes of the read that follows it. */
export const updateGuestWifiInfo = (stores: RootStore, ssid: string, passphrase: string, security: string) =>
  attempt(stores, 'updateGuestWifiInfo', async () => {
    await boxIhmApiHandler(stores, {
      path: apiList.WIRELESS_WIFI_GUEST,
      method: 'put',
      body: { ssid, passphrase, security },
    });
    await getWifiGuestInfo(stores);
  });

export const updateWifiGuestStatus = (stores: RootStore, enable: wifiGuestEnabledStatus) =>
  attempt(stores, 'updateWifiGuestStatus', async () => {
    const controller = new AbortController();
    const timer = setTimeout(
      () => controller.abort('La requête a dépassé la limite de temps'),
      switchTimeLimit,
    );
    try {
      await boxIhmApiHandler(stores, {
        path: apiList.WIRELESS_WIFI_GUEST_STATUS,
        method: 'put',
        body: { enable },
        signal: controller.signal,
      });
    } finally {
      clearTimeout(timer);
    }
    stores.wirelessStore.wifiGuestEnabledStatus = enable === wifiGuestEnabledStatus.ENABLE;
  });
