import {
  COOKIE_DATE_FORMAT,
  DATE_AND_TIME_WORDED,
  DATE_MONTH_TIME_WORDER,
  DATE_MONTH_YEAR_FULL,
} from './datePatterns';
import {
  currentDay,
  formatDate,
  formatDateToDayMonth,
  formatDateToISO,
  formatDateToString,
  formatDayMonthYear,
  momentAgo,
  rfc822CurrentDate,
} from './dateTexts';

// These hold in any zone of the device: the texts are Paris time.
test.each([
  ['2026-07-31T22:30:00Z', undefined, '01/08/2026 00:30'],
  ['2026-01-31T22:30:00Z', undefined, '31/01/2026 23:30'],
  ['2026-07-31T22:30:00Z', DATE_MONTH_TIME_WORDER, 'le 01 août à 00:30'],
  ['2026-07-31T22:30:00Z', DATE_AND_TIME_WORDED, 'le 01/08/2026 à 00h30'],
  ['2026-07-31T22:30:00Z', DATE_MONTH_YEAR_FULL, 'août 2026'],
  ['2026-07-31T22:30:00Z', COOKIE_DATE_FORMAT, '2026-08-01T00:30:00.000GMT+02:00'],
  ['2026-07-31', 'dd/MM', '31/07'],
  ['2026-03-08T07:30:00Z', 'EEEE dd MMMM HH:mm:ss', 'dimanche 08 mars 08:30:00'],
  ['2026-12-31T23:30:00Z', "yyyy, 'semaine' I", '2027, semaine 53'],
  ['31 juillet', undefined, ''],
  ['', undefined, ''],
  [null, undefined, ''],
])('%s as %s is "%s"', (date, format, text) => {
  expect(formatDate(date, { format })).toBe(text);
});

test('the clocks change at the right time of any year', () => {
  const options = { dateStyle: 'short', timeStyle: 'short', timeZone: 'Europe/Paris' } as const;
  const paris = new Intl.DateTimeFormat('fr-FR', options);
  const times = [1975, 1985, 1996, 2026, 2027, 2032, 2049].flatMap((year) =>
    Array.from({ length: 365 }, (_, day) => [
      Date.UTC(year, 0, day, 0, 59),
      Date.UTC(year, 0, day, 1),
    ]).flat(),
  );
  expect(times.map((time) => formatDate(new Date(time)))).toEqual(times.map((time) => paris.format(time)));
});

test.each([
  [Date.parse('2026-07-31T22:30:00Z') / 1000, '01/08'],
  ['2026-07-31T22:30:00Z', '01/08'],
  [0, ''],
  ['soon', ''],
])('%s is the day %s in Paris', (date, text) => {
  expect(formatDateToDayMonth(date)).toBe(text);
});

test("other dates are the device's", () => {
  const lateEvening = new Date(2026, 4, 4, 23, 59);
  expect(formatDateToISO(lateEvening)).toBe('2026-05-04');
  expect(formatDateToString(lateEvening)).toBe('04.05.2026');
  expect(formatDateToString(lateEvening, 'EEEE dd MMMM')).toBe('lundi 04 mai');
  expect(formatDateToString(formatDayMonthYear(lateEvening))).toBe('04.05.2026');
  expect(formatDate(formatDayMonthYear(lateEvening), { format: 'dd/MM' })).toBe('04/05');
});

test('a day without a time is that day everywhere', () => {
  expect(formatDateToString('1990-05-12')).toBe('12.05.1990');
  expect(formatDateToISO('1990-05-12')).toBe('1990-05-12');
});

test('what is no date gives no text', () => {
  const values = [undefined, '', 'soon'];
  expect(values.map((value) => formatDateToISO(value) + formatDateToString(value))).toEqual(['', '', '']);
  expect(momentAgo('soon')).toBe('');
});

test('distances have one unit, rounded', () => {
  expect(momentAgo('2026-05-01T10:00:00Z', '2026-05-04T09:00:00Z')).toBe('3 jours');
});

test('now', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 12) });
  expect(currentDay()).toBe('LUNDI');
  jest.setSystemTime(new Date('2026-05-04T09:30:05.123Z'));
  expect(rfc822CurrentDate()).toBe('2026-05-04T09:30:05Z');
  jest.useRealTimers();
});
