/*
 * Reads and changes the hours in which access is paused, for two sides that `isWifi` tells apart:
 * the Wi-Fi, and the box's parental control. Reads go through `readScheduler` and store a flag or
 * the grouped rules. Writes go through `writeThenRead`, each with the read that refreshes the
 * store and an `isDone` that looks there for the wanted state, so the two must concern the same
 * side.
 */
import { runInAction } from 'mobx';

import type { RootStore } from '@/core/stores';

import type { Way } from '../reach';
import type { parentalControlStatus, Rule } from '../types';
import { apiList } from './addresses';
import { attempt, required } from './attempt';
import { getHosts } from './boxData';
import { readBox } from './boxIhmApiHandler';
import { writeThenRead } from './writeThenRead';

type Side = { scheduler?: { enable?: number | boolean; rules?: Rule[] } };

const schedulerPath = (isWifi: boolean) => `${isWifi ? apiList.WIRELESS : apiList.PARENT_CONTROL}/scheduler`;

/**
 * Both sides report a `scheduler` of the same shape under different keys. `path` can be overridden
 * because the parental control's status is read one level above its scheduler.
 */
async function readScheduler(stores: RootStore, isWifi: boolean, way?: Way, path = schedulerPath(isWifi)) {
  const { wireless, parentalcontrol } = await readBox<{ wireless?: Side; parentalcontrol?: Side }>(
    stores,
    path,
    { way },
  );
  // A report that lacks the chosen side throws, so callers never take it for pauses that are off.
  return required((isWifi ? wireless : parentalcontrol)?.scheduler);
}

/** Rules that share their hours form a group; groups and rules keep the box's order. */
function groupRules(rules: Rule[]): Rule[][] {
  // A `Map` iterates in order of insertion, which keeps the box's order. Monday 20/22, Tuesday
  // 21/23 and Wednesday 20/22 give two groups: Monday with Wednesday, then Tuesday.
  const groups = new Map<string, Rule[]>();
  for (const rule of rules) {
    const hours = `${rule.start.hour}/${rule.end.hour}`;
    groups.set(hours, [...(groups.get(hours) ?? []), rule]);
  }
  return [...groups.values()];
}

/**
 * The end is compared by its hour alone, as the rule that `setRules` builds has no day there. The
 * comparison is strict, so hours have to be of the same type on both sides.
 */
export const isSameRule = (one: Rule, other: Rule): boolean =>
  one.start.day === other.start.day && one.start.hour === other.start.hour && one.end.hour === other.end.hour;

/** Whether the pauses of one side apply, as far as the box has told. */
export const arePausesOn = ({ dataStore, wirelessStore }: RootStore, isWifi: boolean): boolean =>
  isWifi ? wirelessStore.wifiControlEnabled : dataStore.parentalControlEnabled;

export const getWifiControlStatus = (stores: RootStore, way?: Way) =>
  attempt(stores, 'getWifiControlStatus', async () => {
    const { enable } = await readScheduler(stores, true, way);
    // `enable` may be a number, a boolean or absent; absent counts as off.
    stores.wirelessStore.wifiControlEnabled = !!enable;
  });

export const getParentalControlStatus = (stores: RootStore, way?: Way) =>
  attempt(stores, 'getParentalControlStatus', async () => {
    const { enable } = await readScheduler(stores, false, way, apiList.PARENT_CONTROL);
    // This runs after an await, where an action around the caller would no longer cover it, hence
    // `runInAction`.
    runInAction(() => (stores.dataStore.parentalControlEnabled = !!enable));
  });

export const getRules = (stores: RootStore, isWifi: boolean, way?: Way) =>
  attempt(stores, 'getRules', async () => {
    // Without `rules` the side has none, and its stored list is emptied.
    const { rules = [] } = await readScheduler(stores, isWifi, way);
    runInAction(() => (stores.dataStore[isWifi ? 'wifiRulesList' : 'boxRulesList'] = groupRules(rules)));
  });

export const setWifiControlStatus = (stores: RootStore, enable: parentalControlStatus) =>
  writeThenRead(stores, 'setWifiControlStatus', {
    path: schedulerPath(true),
    method: 'put',
    body: { enable },
    read: (way) => getWifiControlStatus(stores, way),
    isDone: () => stores.wirelessStore.wifiControlEnabled === !!enable,
  });

export const setParentalControlStatus = (stores: RootStore, enable: parentalControlStatus) =>
  writeThenRead(stores, 'setParentalControlStatus', {
    path: apiList.PARENT_CONTROL,
    method: 'put',
    body: { enable },
    read: (way) => getParentalControlStatus(stores, way),
    isDone: () => stores.dataStore.parentalControlEnabled === !!enable,
  });

/** 1 subjects a device to the box's pauses, 0 frees it. */
export const setRestrictedEquipement = (stores: RootStore, enable: 0 | 1, macaddress: string) =>
  writeThenRead(stores, 'setRestrictedEquipement', {
    path: apiList.PARENT_CONTROL_HOST,
    method: 'put',
    body: { macaddress, enable },
    read: (way) => getHosts(stores, way),
    // A device that the new list lacks counts as not done, even when it was to be freed.
    isDone: () =>
      stores.dataStore.hostsList.some(
        (host) => host.macaddress === macaddress && host.parentalcontrol?.enable === enable,
      ),
  });

interface RuleChange {
  isWifi: boolean;
  /** `ENABLE` creates the rule, `DISABLE` removes it. */
  enable: parentalControlStatus;
  /** In English, as "Monday". */
  day: string;
  /**
   * A whole hour: 20 on a Monday is sent as "Monday 20:00". The end is sent with the same day.
   */
  start: number;
  end: number;
  /** By default, the way that is open now. */
  way?: Way;
}

export function setRules(stores: RootStore, { isWifi, enable, day, start, end, way }: RuleChange) {
  const rule = { start: { day, hour: start }, end: { hour: end } };
  // `btoken` is true for the parental control, which makes `boxIhmApiHandler` fetch a new token
  // even at home. For the Wi-Fi it is false, and a token is fetched only on the remote way.
  return writeThenRead(stores, 'setRules', {
    path: schedulerPath(isWifi),
    method: 'post',
    body: { enable, start: `${day} ${start}:00`, end: `${day} ${end}:00` },
    btoken: !isWifi,
    way,
    read: (sameWay) => getRules(stores, isWifi, sameWay),
    // Creating is done once the rule is found, removing once it is not: with `enable` 0, a rule
    // still listed gives true === false, so not done. `flat` undoes the grouping by hours.
    isDone: () =>
      stores.dataStore[isWifi ? 'wifiRulesList' : 'boxRulesList']
        .flat()
        .some((known) => isSameRule(known, rule)) === !!enable,
  });
}
