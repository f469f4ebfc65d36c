/*
 * Reads and changes the guest Wi-Fi and keeps `wirelessStore` in line with it. Name and passphrase
 * are written through `writeThenRead`, which gets a read and a test of its outcome, while the
 * switch is written directly under a time limit and then stored as it was sent.
 */
import type { RootStore } from '@/core/stores';

import { openWay } from '../reach';
import type { Way } from '../reach';
import { apiList } from './addresses';
import { refusedStatusOf } from './apiClient';
import { attempt, required } from './attempt';
import { boxIhmApiHandler, readBox } from './boxIhmApiHandler';
import type { WirelessReport } from './wireless';
import { writeThenRead } from './writeThenRead';

export enum wifiGuestEnabledStatus {
  DISABLE = 0,
  ENABLE = 1,
}

/** In milliseconds. Remotely, it covers the request for a token too. */
const switchTimeLimit = 1000;

export const getWifiGuestInfo = (stores: RootStore, way?: Way) =>
  attempt(stores, 'getWifiGuestInfo', async () => {
    const { wireless } = await readBox<WirelessReport>(stores, apiList.WIRELESS, { way });
    // A report without `ssid` fails and leaves the store alone; one without a guest network stores
    // an empty object.
    stores.wirelessStore.wifiGuestData = required(wireless?.ssid).guest ?? {};
  });

/** A box may refuse to tell, or say it in other words: then the switch shows how the customer last set it. */
export const getWifiGuestStatus = (stores: RootStore) =>
  attempt(stores, 'getWifiGuestStatus', async () => {
    // The way is fixed before sending, so that the answer can be dropped below if another way is
    // open by then.
    const request = { path: apiList.WIRELESS_WIFI_GUEST_STATUS, way: openWay(stores) };
    const answer = await boxIhmApiHandler<{ enable?: unknown }[]>(stores, request).catch((error: unknown) => {
      // A refusal such as 404 ends in an undefined answer, so the operation succeeds and the
      // switch stays as it was. A 503 is thrown on, and so is an error without a status, which
      // counts as 500.
      if ((refusedStatusOf(error) ?? 500) >= 500) throw error;
    });
    // `NaN` stands in for null as well as for a missing field: `Number(null)` would be 0 and turn
    // the switch off. Both 1 and "1" count as on.
    const enable = Number(answer?.data?.[0]?.enable ?? NaN);
    if (openWay(stores) === request.way && (enable === 0 || enable === 1))
      stores.wirelessStore.wifiGuestEnabledStatus = enable === 1;
  });

export const updateGuestWifiInfo = (stores: RootStore, ssid: string, passphrase: string, security: string) =>
  writeThenRead(stores, 'updateGuestWifiInfo', {
    path: apiList.WIRELESS_WIFI_GUEST,
    method: 'put',
    body: { ssid, passphrase, security },
    isEnough: true,
    read: (way) => getWifiGuestInfo(stores, way),
    // Judges by the store, which `read` fills; the report calls the network's name `id`.
    isDone() {
      const { id, security: reported } = stores.wirelessStore.wifiGuestData;
      return id === ssid && reported?.passphrase === passphrase;
    },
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
      // Runs after a failure too, so no timer outlives its request.
      clearTimeout(timer);
    }
    // Reached only if the box accepted the write in time. A refusal or an abort leaves the switch
    // at its former value.
    stores.wirelessStore.wifiGuestEnabledStatus = enable === wifiGuestEnabledStatus.ENABLE;
  });
