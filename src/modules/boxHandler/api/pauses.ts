import { runInAction } from 'mobx';

import type { RootStore } from '@/core/stores';

import type { parentalControlStatus, Rule } from '../types';
import { apiList } from './addresses';
import { attempt, required } from './attempt';
import type { BoxResult } from './attempt';
import { getHosts } from './boxData';
import { boxIhmApiHandler, readBox } from './boxIhmApiHandler';
import type { BoxRequest } from './boxIhmApiHandler';

type Side = { scheduler?: { enable?: number | boolean; rules?: Rule[] } };

const schedulerPath = (isWifi: boolean) => `${isWifi ? apiList.WIRELESS : apiList.PARENT_CONTROL}/scheduler`;

async function readScheduler(stores: RootStore, isWifi: boolean, path = schedulerPath(isWifi)) {
  const { wireless, parentalcontrol } = await readBox<{ wireless?: Side; parentalcontrol?: Side }>(
    stores,
    path,
  );
  return required((isWifi ? wireless : parentalcontrol)?.scheduler);
}

/** Rules that share their hours form a group; groups and rules keep the box's order. */
function groupRules(rules: Rule[]): Rule[][] {
  const groups = new Map<string, Rule[]>();
  for (const rule of rules) {
    const hours = `${rule.start.hour}/${rule.end.hour}`;
    groups.set(hours, [...(groups.get(hours) ?? []), rule]);
  }
  return [...groups.values()];
}

/** Screens show what the box reports, so a write succeeds only once its effect was read back. */
const writeThenRead = (stores: RootStore, name: string, write: BoxRequest, read: () => Promise<BoxResult>) =>
  attempt(stores, name, async () => {
    await boxIhmApiHandler(stores, write);
    return read();
  });

export const getWifiControlStatus = (stores: RootStore) =>
  attempt(stores, 'getWifiControlStatus', async () => {
    const { enable } = await readScheduler(stores, true);
    stores.wirelessStore.wifiControlEnabled = !!enable;
  });

export const getParentalControlStatus = (stores: RootStore) =>
  attempt(stores, 'getParentalControlStatus', async () => {
    const { enable } = await readScheduler(stores, false, apiList.PARENT_CONTROL);
    runInAction(() => (stores.dataStore.parentalControlEnabled = !!enable));
  });

export const getRules = (stores: RootStore, isWifi: boolean) =>
  attempt(stores, 'getRules', async () => {
    const { rules = [] } = await readScheduler(stores, isWifi);
    runInAction(() => (stores.dataStore[isWifi ? 'wifiRulesList' : 'boxRulesList'] = groupRules(rules)));
  });

export const setWifiControlStatus = (stores: RootStore, enable: parentalControlStatus) =>
  writeThenRead(
    stores,
    'setWifiControlStatus',
    { path: schedulerPath(true), method: 'put', body: { enable } },
    () => getWifiControlStatus(stores),
  );

export const setParentalControlStatus = (stores: RootStore, enable: parentalControlStatus) =>
  writeThenRead(
    stores,
    'setParentalControlStatus',
    { path: apiList.PARENT_CONTROL, method: 'put', body: { enable } },
    () => getParentalControlStatus(stores),
  );

/** 1 subjects a device to the box's pauses, 0 frees it. */
export const setRestrictedEquipement = (stores: RootStore, enable: 0 | 1, macaddress: string) =>
  writeThenRead(
    stores,
    'setRestrictedEquipement',
    { path: apiList.PARENT_CONTROL_HOST, method: 'put', body: { macaddress, enable } },
    () => getHosts(stores),
  );

export interface RuleChange {
  isWifi: boolean;
  /** `ENABLE` creates the rule, `DISABLE` removes it. */
  enable: parentalControlStatus;
  /** In English, as "Monday". */
  day: string;
  start: number;
  end: number;
}

export function setRules(stores: RootStore, { isWifi, enable, day, start, end }: RuleChange) {
  const body = { enable, start: `${day} ${start}:00`, end: `${day} ${end}:00` };
  const write: BoxRequest = { path: schedulerPath(isWifi), method: 'post', body, btoken: !isWifi };
  return writeThenRead(stores, 'setRules', write, () => getRules(stores, isWifi));
}
