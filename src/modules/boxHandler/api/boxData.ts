/*
 * Reads the box's reports and copies their values into the stores; the caller learns only whether
 * it worked, because `attempt` traces whatever is thrown. The readers built on `readBox` get one
 * unwrapped report, on the open way unless told otherwise, and fail before touching a store if the
 * way changed meanwhile. The password check calls `apiClient` directly and the reboot calls
 * `sendAtHome`, so neither travels through the operator.
 */
import type { RootStore } from '@/core/stores';

import { isTvBox } from '../hosts';
import type { Way } from '../reach';
import type { Extender, Host, Numeric, Repeater } from '../types';
import { getWifiBand } from '../wifiBands';
import { apiList } from './addresses';
import { apiClient } from './apiClient';
import { sendAtHome } from './atHome';
import { attempt, required } from './attempt';
import { readBox } from './boxIhmApiHandler';

export type SummaryReport = { internet?: { state?: Numeric } };

export const getSummary = (stores: RootStore) =>
  attempt(stores, 'getSummary', async () => {
    const { internet } = await readBox<SummaryReport>(stores, apiList.SUMMARY);
    stores.dataStore.setInternetState(internet?.state);
  });

export const getHostsMe = (stores: RootStore) =>
  attempt(stores, 'getHostsMe', async () => {
    const { host } = await readBox<{ host?: Host }>(stores, apiList.HOSTS_ME);
    stores.dataStore.setRSSI0(host?.wireless?.rssi0);
    stores.wirelessStore.setUseBand(getWifiBand(host?.wireless?.band));
  });

/**
 * `way` pins the read to the way a preceding write took. Left undefined, it falls back to the open
 * way in `readBox`; `null` is a way of its own and means at home.
 */
export const getHosts = (stores: RootStore, way?: Way) =>
  attempt(stores, 'getHosts', async () => {
    const { hosts } = await readBox<{ hosts?: { list?: Host[] } }>(stores, apiList.HOSTS, { way });
    // A missing list throws here, before either setter runs, so both lists keep their former
    // content. An empty list is valid and is stored.
    const list = required(hosts?.list);
    stores.dataStore.setSTBList(list.filter(isTvBox));
    stores.dataStore.setHostsList(list);
  });

export const getRepeaters = (stores: RootStore) =>
  attempt(stores, 'getRepeaters', async () => {
    // Without an OAuth sign-in the first try goes without the token; at home, `sendAtHome` repeats
    // a refused one with it if there is one.
    const { list } = await readBox<{ list?: Repeater[] }>(stores, apiList.REPEATER, {
      withBoxToken: stores.boxLoginStore.isOauth,
    });
    stores.dataStore.setRepeaterList(list);
  });

export const getRepeatersZolv = (stores: RootStore) =>
  attempt(stores, 'getRepeatersZolv', async () => {
    const { devices } = await readBox<{ devices?: { extender_list?: Extender[] } }>(
      stores,
      apiList.ZOLV_REPEATER,
    );
    // Only `devices` is mandatory: without it nothing is stored, whereas a missing `extender_list`
    // reaches both setters as undefined.
    const extenders = required(devices).extender_list;
    stores.dataStore.setRepeaterZolvList(extenders);
    stores.dataStore.setDeviceConnectedToRepeaterList(extenders);
  });

export const getWanIp = (stores: RootStore) =>
  attempt(stores, 'getWanIp', async () => {
    const { wan } = await readBox<{ wan?: { ip?: { address?: string; mac?: string } } }>(stores, apiList.IP);
    stores.dataStore.setWanIp(wan?.ip?.address);
    stores.dataStore.setBoxMacAddress(wan?.ip?.mac);
  });

export const getDevice = (stores: RootStore) =>
  attempt(stores, 'getDevice', async () => {
    type Report = { device?: { modelname?: string; user_configured?: number } };
    const { device } = await readBox<Report>(stores, apiList.DEVICE);
    stores.dataStore.setModelName(device?.modelname);
    stores.dataStore.setUserConfigured(device?.user_configured);
  });

/** A Zolv box says by the status alone whether it has a password. */
export async function getHasZolvAdminPwd(stores: RootStore) {
  const result = await attempt(stores, 'getHasZolvAdminPwd', async () => {
    const { status } = await apiClient(stores).get(apiList.SESSION_INFO);
    return { success: status === 200 };
  });
  // Written after a failure as well: a thrown request and any status other than 200 both store
  // false.
  stores.dataStore.sethasZolvAdminPwd(result.success);
  return result;
}

/** Only at home. */
export const rebootBox = (stores: RootStore) =>
  attempt(stores, 'rebootBox', () =>
    sendAtHome(stores, { path: apiList.REBOOT, method: 'post', btoken: stores.boxLoginStore.boxToken }),
  );
