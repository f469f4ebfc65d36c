import type { RootStore } from '@/core/stores';

import type { BoxResult } from '../api/attempt';
import { getRules, isSameRule, setRules } from '../api/pauses';
import { openWay } from '../reach';
import { parentalControlStatus } from '../types';
import type { Rule } from '../types';

const { DISABLE, ENABLE } = parentalControlStatus;

interface Replacement extends BoxResult {
  /** After a failure that could not be taken back: the new rules that the box may hold. */
  left?: Rule[];
}

/**
 * Removes rules, then creates others; when that fails midway, the box gets its rules of before again. One request
 * after another: a day may be in both lists, and the last read must be the one after the last write.
 */
export async function replaceRules(
  stores: RootStore,
  isWifi: boolean,
  removed: Rule[],
  created: Rule[],
): Promise<Replacement> {
  // What was removed must come back to the same box, whatever becomes of the session meanwhile.
  const way = openWay(stores);
  const before = stores.dataStore[isWifi ? 'wifiRulesList' : 'boxRulesList'].flat();

  async function send(rules: Rule[], enable: parentalControlStatus): Promise<boolean> {
    for (const { start, end } of rules) {
      const change = { isWifi, enable, day: start.day, start: start.hour, end: end.hour, way };
      if (!(await setRules(stores, change)).success) return false;
    }
    return true;
  }

  if ((await send(removed, DISABLE)) && (await send(created, ENABLE))) return { success: true };
  // Sending a change twice does no harm, and the box may have taken the one whose response was lost.
  const added = created.filter((rule) => !before.some((known) => isSameRule(known, rule)));
  if ((await send(added, DISABLE)) && (await send(removed, ENABLE))) return { success: false };
  void getRules(stores, isWifi, way);
  return { success: false, isUnanswered: true, left: added };
}
