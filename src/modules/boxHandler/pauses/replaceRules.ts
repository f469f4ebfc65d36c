import type { RootStore } from '@/core/stores';

import type { BoxResult } from '../api/attempt';
import { getRules, setRules } from '../api/pauses';
import { parentalControlStatus } from '../types';
import type { Rule } from '../types';

/**
 * Removes rules, then creates others. One request after another: a day may be in both lists, and the last read must
 * be the one after the last write. It stops at the first failure; sending all of it again does no harm.
 */
export async function replaceRules(
  stores: RootStore,
  isWifi: boolean,
  removed: Rule[],
  created: Rule[],
): Promise<BoxResult> {
  const changes = [
    ...removed.map((rule) => ({ ...rule, enable: parentalControlStatus.DISABLE })),
    ...created.map((rule) => ({ ...rule, enable: parentalControlStatus.ENABLE })),
  ];
  for (const { enable, start, end } of changes) {
    const result = await setRules(stores, {
      isWifi,
      enable,
      day: start.day,
      start: start.hour,
      end: end.hour,
    });
    if (result.success) continue;
    // The box may have taken the change although its response was lost.
    void getRules(stores, isWifi);
    return result;
  }
  return { success: true };
}
