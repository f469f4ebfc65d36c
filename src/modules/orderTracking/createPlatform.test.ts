import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { WebviewStore } from '@/core/webview/WebviewStore';
import { calendar } from '@/platform/calendar';

import { createPlatform } from './createPlatform';

function setUp() {
  const kaleon = { traceError: jest.fn() };
  const webviewStore = new WebviewStore(kaleon as unknown as KaleonHandler);
  return { ...createPlatform(webviewStore, kaleon).uri, kaleon, webviewStore };
}

test('the watcher of a page may close it, and hears nothing of the next page', () => {
  const { openUrl, webviewStore } = setUp();
  const onClose = jest.fn();
  openUrl('https://pay.example', { method: 'POST', onChangeUrl: (_, close) => close(), onClose });
  expect(webviewStore.params).toEqual({ uri: 'https://pay.example', method: 'POST' });

  webviewStore.onChangeUrl?.('https://pay.example/end');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(webviewStore.onChangeUrl).toBeNull();
});

test.each([
  ['', 'saved', 'failed', ['orderTrackingScreen: calendar, date invalid']],
  [
    '2027-01-05T07:00:00Z',
    'blocked',
    'blocked',
    ['orderTrackingScreen: calendar, permission denied or restricted'],
  ],
  ['2027-01-05T07:00:00Z', 'denied', 'denied', []],
] as const)(
  'a visit at "%s", where the calendar says %s, has %s and traces %j',
  async (date, answer, outcome, traces) => {
    jest.spyOn(calendar, 'addEvent').mockResolvedValue(answer);
    const { openCalendar, kaleon } = setUp();
    expect(await openCalendar({ title: 'Visite', dateStart: date, dateEnd: date })).toBe(outcome);
    expect(kaleon.traceError.mock.calls.map(([error]: [Error]) => error.message)).toEqual(traces);
  },
);
