import { runInAction } from 'mobx';

import type { RootStore } from '@/core/stores';

import { openWay } from '../reach';
import type { Way } from '../reach';
import type { WifiNetwork } from '../types';
import { apiList } from './addresses';
import { attempt, required } from './attempt';
import { boxIhmApiHandler, readBox } from './boxIhmApiHandler';
import type { BoxRequest } from './sendRequest';

export interface WirelessReport {
  wireless?: {
    /** By band, beside `guest`. */
    ssid?: Record<string, WifiNetwork | undefined>;
    unified_available?: boolean | number;
    WiFiUnified?: boolean | number;
    new_config_unified?: boolean | number;
  };
}

export const getWireless = (stores: RootStore, way?: Way) =>
  attempt(stores, 'getWireless', async () => {
    const { boxLoginStore, wirelessStore } = stores;
    const { wireless } = await readBox<WirelessReport>(stores, apiList.WIRELESS, {
      way,
      withBoxToken: boxLoginStore.isAuthentWithOAuth,
    });
    const networks = required(wireless?.ssid);
    runInAction(() => {
      wirelessStore.setBands(networks);
      wirelessStore.setWifiUnified(!!(wireless?.unified_available ?? wireless?.WiFiUnified ?? true));
      wirelessStore.setNewConfigUnified(!!wireless?.new_config_unified);
      boxLoginStore.setIsWirelessInfoLoaded(true);
    });
  });

/** Gives one band, by its number in `bandNumbers`, a new key and name. At home it takes the stored token along. */
export const customizeWifi = (
  stores: RootStore,
  band: number,
  passphrase: string,
  ssid: string,
  options: Pick<BoxRequest, 'btoken' | 'way'> = {},
) =>
  attempt(stores, 'customizeWifi', () => {
    const { boxToken, isAuthentWithOAuth } = stores.boxLoginStore;
    const { way = openWay(stores), btoken = way === null && boxToken } = options;
    return boxIhmApiHandler(stores, {
      path: `${apiList.WIRELESS}/${band}`,
      method: 'put',
      body: { passphrase, ssid },
      withBoxToken: isAuthentWithOAuth,
      btoken: btoken || false,
      way,
    });
  });
