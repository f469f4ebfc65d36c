import {
  compareDates,
  diff,
  formatDay,
  formatDayAndMonth,
  formatTime,
  getLastDayOfMonth,
  isCorrectDate,
  isDateBetween,
  isDatePassed,
  isTimeBetween,
} from './dates';

const now = new Date(2026, 4, 4, 18, 30);
const minutes = (count: number) => new Date(now.getTime() + count * 60_000);

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each<[string, Date | undefined, Date | undefined, boolean]>([
  ['no limits', undefined, undefined, true],
  ['this very moment', now, now, true],
  ['a start ahead', minutes(1), undefined, false],
  ['an end behind', undefined, minutes(-1), false],
])('now lies between %s: %s %s %s', (_, start, end, lies) => {
  expect(isDateBetween(start, end)).toBe(lies);
});

test.each([
  ['09:00', '18:30', true],
  ['18:31', '20:00', false],
  ['18:00', '00:00', true],
  ['22:00', '06:00', false],
  ['closed', '19:00', false],
  [undefined, '19:00', false],
])('18:30 lies between %s and %s: %s', (start, end, lies) => {
  expect(isTimeBetween(start, end)).toBe(lies);
});

test('a date is past only after its moment, a missing one always', () => {
  expect([now, minutes(-1), minutes(1), '', undefined].map(isDatePassed)).toEqual([
    false,
    true,
    false,
    true,
    true,
  ]);
  expect([compareDates(now, minutes(1)), compareDates(now, now)]).toEqual([true, false]);
});

test('differences count whole units', () => {
  expect(diff(minutes(-1.5), 'minutes')).toBe(1);
  expect(diff(minutes(-1.5), 'seconds')).toBe(90);
  expect(diff(minutes(-47 * 60), 'days')).toBe(1);
  expect(() => diff(now, 'hours' as 'days')).toThrow('Unsupported type: hours');
});

test('what reads as a date', () => {
  const values = ['2026-05-04', now, 0, '', 'soon', null, undefined];
  expect(values.map(isCorrectDate)).toEqual([true, true, true, false, false, false, false]);
});

test("a month's last day", () => {
  expect(getLastDayOfMonth('2028-02-01')).toEqual(new Date(2028, 1, 29));
  expect(getLastDayOfMonth(new Date(2026, 11, 31, 23))).toEqual(new Date(2026, 11, 31));
});

test.each<[string | undefined, string[]]>([
  ['2026-04-30T22:30:00Z', ['01/05/2026', '01 mai', '00:30']],
  ['2026-12-20T17:05:00Z', ['20/12/2026', '20 décembre', '18:05']],
  ['demain', ['', '', '']],
  [undefined, ['', '', '']],
])('models write %s in Paris time', (date, texts) => {
  expect([formatDay(date), formatDayAndMonth(date), formatTime(date)]).toEqual(texts);
});
