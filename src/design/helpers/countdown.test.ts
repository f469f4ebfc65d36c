/*
 * Pins down how a time left is split into units, rounded for a format, and which units are then
 * shown.
 */
import { getFormatWidth, roundedTimeLeft, shownUnits, timeLeft } from './countdown';

const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;

// Without seconds the last unit is rounded up: 36 hours and one millisecond become 37 hours, so 1
// day and 13 hours. With seconds, the extra 999 milliseconds are dropped.
it.each([
  [90 * second, undefined, [0, 0, 1, 30]],
  [26 * hour + 999, 'hh-mm-ss', [1, 2, 0, 0]],
  [36 * hour, 'dd', [2, 0, 0, 0]],
  [10 * hour, 'dd', [1, 0, 0, 0]],
  [36 * hour + 1, 'dd-hh', [1, 13, 0, 0]],
  [23 * hour + 30 * minute, 'dd-hh', [1, 0, 0, 0]],
  [hour + 30 * second, 'dd-hh-mm', [0, 1, 1, 0]],
  [0, 'dd', [0, 0, 0, 0]],
  [-5 * minute, 'dd-hh', [0, 0, 0, 0]],
])('%d milliseconds in the format %s are %j', (rest, format, time) => {
  expect(roundedTimeLeft(rest, format)).toEqual(time);
});

// The format has no days, yet 26 hours show them, as their value is 1.
it('shows the units of the format, and others that still count', () => {
  expect(shownUnits(timeLeft(90 * second), 'hh-mm-ss')).toEqual([false, true, true, true]);
  expect(shownUnits(timeLeft(26 * hour), 'hh-mm-ss')).toEqual([true, true, true, true]);
  expect(shownUnits(timeLeft(0))).toEqual([true, true, true, true]);
});

// The full format and an absent one both fall back to 80%.
it('knows the width of a format', () => {
  expect(['hh-mm-ss', 'dd-hh', 'ss', 'dd-hh-mm-ss', undefined].map(getFormatWidth)).toEqual([
    '60%',
    '40%',
    '20%',
    '80%',
    '80%',
  ]);
});
