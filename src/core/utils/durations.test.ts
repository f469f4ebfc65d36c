import {
  formatMinToHour,
  formatMinute,
  formatSeconds,
  formatTimeDuration,
  secondsToTimer,
} from './durations';

test.each([
  [0, '00m', '00m00s', undefined, '0min'],
  [59, '00m', '00m59s', '59 sec', '59sec'],
  [60, '01m', '01m00s', '01 min 00 sec', '1min'],
  [3600, '01h00m', '01h00m00s', '01 h 00 min 00 sec', '1h'],
  [3661, '01h01m', '01h01m01s', '01 h 01 min 01 sec', '1h01'],
  [90000, '25h00m', '25h00m00s', '25 h 00 min 00 sec', '25h'],
])('%d seconds', (seconds, duration, withSeconds, timer, length) => {
  expect(formatTimeDuration(seconds)).toBe(duration);
  expect(formatTimeDuration(seconds, true)).toBe(withSeconds);
  expect(secondsToTimer(seconds)).toBe(timer);
  expect(formatSeconds(seconds)).toBe(length);
});

test('what is no duration', () => {
  expect([formatTimeDuration('60'), formatTimeDuration(NaN)]).toEqual(['', '']);
  expect([secondsToTimer(undefined), secondsToTimer(NaN)]).toEqual([undefined, undefined]);
});

test('a pattern of the caller', () => {
  expect(formatTimeDuration(3661, false, 'HH:mm:ss')).toBe('01:01:01');
});

test('minutes', () => {
  expect([90, 60, 0, 1500].map((minutes) => formatMinute(minutes))).toEqual([
    '1h 30min',
    '1h',
    '0min',
    '25h',
  ]);
  expect(formatMinute(90, ' ')).toBe('1 h 30 min');
  expect([formatMinToHour(90), formatMinToHour('2 h')]).toEqual(['1h 30min', '2 h']);
});
