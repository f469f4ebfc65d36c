import type { RootStore } from '@/core/stores';

import type { BoxResult } from '../api/attempt';
import { getRules, isSameRule, setRules } from '../api/pauses';
import { openWay } from '../reach';
import type { Way } from '../reach';
import { parentalControlStatus } from '../types';
import type { Rule } from '../types';

const { DISABLE, ENABLE } = parentalControlStatus;

const rulesOn = ({ dataStore }: RootStore, isWifi: boolean): Rule[] =>
  dataStore[isWifi ? 'wifiRulesList' : 'boxRulesList'].flat();

/** A pause as the box has it now: the rules that share its hours. Undefined when they can't be read. */
export async function readPause(
  stores: RootStore,
  isWifi: boolean,
  [opened]: Rule[],
  way: Way,
): Promise<Rule[] | undefined> {
  if (!(await getRules(stores, isWifi, way)).success) return undefined;
  return rulesOn(stores, isWifi).filter(
    ({ start, end }) => start.hour === opened?.start.hour && end.hour === opened.end.hour,
  );
}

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
  // What was removed must come back to the same box, whatever becomes of the session meanwhile.
  way = openWay(stores),
): Promise<Replacement> {
  const before = rulesOn(stores, isWifi);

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
