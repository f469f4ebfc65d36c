/*
 * Drives a handler through its real queue and sending, with fetch answered by the operator's app,
 * and compares what the event log took. Each case goes through one helper, which resets the
 * operator, lets fake time reach the sending and returns the stored records. The handlers share
 * one storage prefix and so one queue, which each case has to leave empty for the next.
 */
import { createApp } from '../../../operator/app';
import { takenRecords } from '../../../operator/backends/eventLog';
import { Operator } from '../../../operator/operator';
import { updateAppConfig } from '@/core/config/appConfig';

import { KaleonHandler } from './KaleonHandler';
import { trackerIdHandler } from './trackerId';

const operator = new Operator();
const app = createApp(operator);

/** What reaches the operator's event log of what the handler is told. */
async function arrived(act: (kaleon: KaleonHandler) => void) {
  operator.reset();
  let answer: Promise<Response> | undefined;
  globalThis.fetch = (url, options) => (answer = Promise.resolve(app.request(url, options)));
  jest.useFakeTimers();
  act(new KaleonHandler());
  // One second is the queue's gathering delay. A sending still planned when real timers return
  // would never run, and would leave the shared queue busy for later cases.
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  await answer;
  return [...operator.remember(takenRecords).values()];
}

const phone = { deviceId: 'browser', os: 'android', os_version: '36' };

// The caller's details are spread last, so a type given there replaces the level: traceInfo with
// type ERROR is recorded as ERROR.
test.each<[string, (kaleon: KaleonHandler) => void, unknown, object]>([
  [
    'a screen',
    (k) => k.traceScreen('Home', { label: 'tab' }),
    'Home',
    { screen: 'Home', type: 'SCREEN', label: 'tab' },
  ],
  ['no screen', (k) => k.traceScreen(), 'Unknown screen', { screen: 'Unknown screen', type: 'SCREEN' }],
  [
    'an error',
    (k) => k.traceError(new Error('Late'), { name: 'Bill' }),
    'Late | ',
    { screen: 'Bill', type: 'ERROR' },
  ],
  [
    'an empty error',
    (k) => k.traceError({ code: 1 }, 'Bill'),
    'empty Message',
    { screen: 'Bill', type: 'ERROR' },
  ],
  [
    "a caller's level",
    (k) => k.traceInfo('Odd', 'Bill', { type: 'ERROR' }),
    'Odd',
    { screen: 'Bill', type: 'ERROR' },
  ],
])('records %s', async (_, act, message, details) => {
  expect(await arrived(act)).toMatchObject([{ message, details: { ...phone, ...details } }]);
});

test('ignores an error that is none', async () => {
  const records = await arrived((kaleon) =>
    [undefined, null, 'text', 3].forEach((it) => kaleon.traceError(it)),
  );
  expect(records).toEqual([]);
});

// The person is read when a record is queued, not when it is sent. The reset releases the first
// record at once, while the second, whose idPersonne is empty, waits for the ordinary sending.
test('a record names the person and the installation of its moment', async () => {
  const records = await arrived((kaleon) => {
    kaleon.idPerson = '12';
    kaleon.trace('signed in');
    kaleon.reset();
    kaleon.trace('signed out');
  });
  const trackerId = trackerIdHandler.getTrackerID();
  expect(records).toMatchObject([
    { message: 'signed in', idPersonne: '12', trackerId, st: 'Ardex', details: { deviceId: 'browser' } },
    { message: 'signed out', idPersonne: '', trackerId },
  ]);
});

// Both settings are read while the handler is built, so the parameters have to be in place before.
test('a parameter of 0 gives the default', () => {
  updateAppConfig({ parameters: { kaleon_max_events_sent: 0, kaleon_default_send_queue: 0 } });
  expect(new KaleonHandler().kaleonConfig).toMatchObject({
    tailleMaxEnvoiQueueMessages: 15,
    timeoutEnvoiQueueMessagesMs: 10000,
  });
});
