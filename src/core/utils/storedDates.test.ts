/*
 * Checks the dates that are stored as texts: how they are written and read back, moved by
 * durations, and derived from the settings of a notice. The clock is frozen before each test, so
 * results can be compared to the second.
 */
import { getAppConfig } from '@/core/config/appConfig';

import {
  addDuration,
  addDurations,
  currentDate,
  dateInDuration,
  getDefaultNotificationDates,
  getFuturDate,
  getPastDate,
  removeGMTfromString,
} from './storedDates';

/**
 * Months count from 0, so this is 31 January, a day that many months lack. It has no milliseconds,
 * which the stored text would drop.
 */
const now = new Date(2026, 0, 31, 9, 30, 5);

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test('a stored date names no zone and reads back as the same moment', () => {
  expect(currentDate()).toMatch(/^Sat Jan 31 2026 09:30:05 GMT[+-]\d{4}$/);
  expect(new Date(currentDate())).toEqual(now);
});

// The cut needs some text before the bracket: at position 0 nothing is removed.
test.each([
  ['Sat Jan 31 2026 (Paris) (x)', 'Sat Jan 31 2026'],
  ['Sat Jan 31 2026', 'Sat Jan 31 2026'],
  [' (Paris)', ' (Paris)'],
])('"%s" without its zone is "%s"', (text, cut) => {
  expect(removeGMTfromString(text)).toBe(cut);
});

test('days and months ahead and behind', () => {
  // A month that is too short gives its last day: 31 January plus one month is 28 February, and
  // minus two is 30 November.
  const dates = [getFuturDate(1), getFuturDate(1, 'M'), getPastDate(31), getPastDate(2, 'M')];
  expect(dates.map((date) => new Date(date))).toEqual([
    new Date(2026, 1, 1, 9, 30, 5),
    new Date(2026, 1, 28, 9, 30, 5),
    new Date(2025, 11, 31, 9, 30, 5),
    new Date(2025, 10, 30, 9, 30, 5),
  ]);
  expect(() => getFuturDate(1, 'y' as 'd')).toThrow('Unsupported unit: y');
  expect(() => getPastDate(1, 'y' as 'd')).toThrow('Unsupported unit: y');
});

test('amounts are added in their order', () => {
  const eve = new Date(2026, 0, 30);
  // Adding the month first gives 28 February, then 1 March. Adding the day first gives 31 January,
  // then 28 February.
  expect(dateInDuration(eve, { months: 1, days: 1 })).toEqual(new Date(2026, 2, 1));
  expect(dateInDuration(eve, { days: 1, months: 1 })).toEqual(new Date(2026, 1, 28));
  expect(new Date(addDuration(currentDate(), { hours: 1, seconds: 5 }))).toEqual(
    new Date(2026, 0, 31, 10, 30, 10),
  );
  // An unknown unit leaves the date as it is, whereas `getFuturDate` throws for one.
  expect(addDurations(now, 'fortnights', 2)).toEqual(now);
});

test('a notice comes and goes by the settings of its kind', () => {
  // A delay of 0 counts as no delay, so the disappearance has no date.
  getAppConfig().notifications = { bill: { secondsUntil: { nextAppearance: 60, nextDisappearance: 0 } } };
  expect(new Date(getDefaultNotificationDates('bill')!)).toEqual(new Date(2026, 0, 31, 9, 31, 5));
  expect(getDefaultNotificationDates('bill', 'disappearance')).toBeUndefined();
  expect(getDefaultNotificationDates('unknown')).toBeUndefined();
});
