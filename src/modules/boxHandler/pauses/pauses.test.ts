import { waitFor } from '@testing-library/react-native';

import { becomeAdministrator, openRemoteSession } from '@/testing/boxStores';
import { operatorStores } from '@/testing/operatorStores';

import type { Box } from '../../../../operator/features/box/Box';
import { homesOf } from '../../../../operator/features/box/homes';
import { Operator } from '../../../../operator/operator';
import { getRules } from '../api/pauses';
import type { Rule } from '../types';
import { replaceRules } from './replaceRules';
import {
  getRestrictedDeviceNumberWording,
  pauseOf,
  problemOf,
  rulesOf,
  summaryOf,
  translateWeekDays,
  weekDays,
} from './rules';

test.each([
  [['Monday'], '00', '01', undefined],
  [['Monday'], '08', '10', undefined],
  [[], '08', '10', 'noDay'],
  [['Monday'], '00', '00', 'noTime'],
  [['Monday'], '22', '06', 'notWithinDay'],
])('a pause on %j from %s to %s: %s', (days, start, end, problem) => {
  expect(problemOf({ days, start, end })).toBe(problem);
});

test('the form orders the box’s days, and takes an hour that it doesn’t offer as 00', () => {
  const rules = ['Friday', 'Monday'].map((day) => ({ start: { day, hour: 8 }, end: { hour: 24 } }));
  expect(pauseOf(rules)).toEqual({ days: ['Monday', 'Friday'], start: '08', end: '00' });
});

test.each([
  [weekDays, true, /Wi-Fi sera coupé tous les jours, de 08/],
  [weekDays, false, /Internet sera en pause tous les jours/],
  [['Monday', 'Friday'], true, /Wi-Fi .*: lundi, vendredi$/],
])('the summary of %j, Wi-Fi %s', (days, isWifi, text) => {
  expect(summaryOf({ days, start: '08', end: '10' }, isWifi)).toMatch(text);
});

test('counts and unknown days have their words', () => {
  expect([0, 1, 2].map(getRestrictedDeviceNumberWording)).toEqual([
    "Aucun appareil connecté n'est restreint",
    '1 appareil restreint',
    '2 appareils restreints',
  ]);
  expect(translateWeekDays('someday')).toBe('dimanche');
});

describe.each([true, false])('a change of the pauses (Wi-Fi: %s)', (isWifi) => {
  const before = rulesOf({ days: ['Monday', 'Tuesday'], start: '08', end: '10' });
  const after = rulesOf({ days: ['Monday', 'Sunday'], start: '08', end: '10' });

  /** `onEmpty` runs halfway, when the old rules are gone and the new ones not there yet. */
  async function prepare(onEmpty: (operator: Operator) => void) {
    const operator = new Operator();
    const stores = await operatorStores(operator);
    await becomeAdministrator(stores);
    const { box } = homesOf(operator);
    const scheduler = isWifi ? box.wifiPauses : box.boxPauses;
    let rules = before;
    let isHalfway = false;
    Object.defineProperty(scheduler, 'rules', {
      get: () => rules,
      set(next: Rule[]) {
        rules = next;
        if (rules.length === 0 && !isHalfway) onEmpty(operator);
        isHalfway ||= rules.length === 0;
      },
    });
    await getRules(stores, isWifi);
    return { operator, scheduler, stores };
  }

  test('is taken back when the box refuses it halfway', async () => {
    const { scheduler, stores } = await prepare(
      (operator) => (homesOf(operator).box.refusesNextWrite = true),
    );
    expect(await replaceRules(stores, isWifi, before, after)).toEqual({ success: false });
    expect(scheduler.rules).toEqual(before);
    expect(stores.dataStore[isWifi ? 'wifiRulesList' : 'boxRulesList']).toEqual([before]);
  });

  test('stays with its box when the session expires halfway and the phone is in another home', async () => {
    const operator = new Operator();
    const stores = await operatorStores(operator);
    await waitFor(() =>
      expect(stores.distantConfigStore.isToggleActive('enable-distant-boxhandler')).toBe(true),
    );
    const homes = homesOf(operator);
    const far = homes.box;
    await openRemoteSession(stores, operator);
    homes.pfsId = 'PFS81011001';
    await becomeAdministrator(stores);
    const schedulerOf = (box: Box) => (isWifi ? box.wifiPauses : box.boxPauses);
    schedulerOf(far).rules = schedulerOf(homes.box).rules = before;
    await getRules(stores, isWifi);

    far.expect('session', { after: 1 });
    expect(await replaceRules(stores, isWifi, before, after)).toEqual({ success: true });
    expect([schedulerOf(far).rules, schedulerOf(homes.box).rules]).toEqual([after, before]);

    far.expect('session', { after: 1 });
    operator.switches.turn({ on: 'box.valmorin.example/api/session/refresh', do: 'failing' });
    expect((await replaceRules(stores, isWifi, after, before)).success).toBe(false);
    expect(schedulerOf(homes.box).rules).toEqual(before);
  });

  test('is finished by the next try when the box was lost halfway', async () => {
    const { operator, scheduler, stores } = await prepare(({ switches }) =>
      switches.turn({ on: 'mabox.kubo.example', do: 'failing' }),
    );
    const { success, left = [] } = await replaceRules(stores, isWifi, before, after);
    expect([success, left]).toEqual([false, after.slice(1)]);
    operator.switches.reset();
    expect(await replaceRules(stores, isWifi, [...before, ...left], after)).toEqual({ success: true });
    expect(scheduler.rules).toEqual(after);
  });
});
