import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { trackerIdHandler } from '@/core/logger/trackerId';
import { crashReports } from '@/platform/crashReports';

import { setUpCrashReports } from './setUpCrashReports';

test('a report goes out without the address of its sender, and the event log hears of it', () => {
  const start = jest.spyOn(crashReports, 'start');
  const logToKaleon = jest.fn();
  setUpCrashReports({ graphInstanceLogger: { logToKaleon } } as unknown as KaleonHandler);
  const { beforeSend } = start.mock.calls[0]![0];
  const message = 'Plus rien ne va';
  const sent = beforeSend({ message, tags: { screen: 'Home' }, user: { ip_address: '192.0.2.1' } });
  expect(sent).toEqual({
    message,
    tags: { screen: 'Home', trackerId: trackerIdHandler.getTrackerID() },
    user: {},
  });
  expect(logToKaleon.mock.calls).toEqual([['base error', { erreur: new Error(message), event: sent }]]);
});
