import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { viewingLine } from '@/testing/viewLine';

import { ConsumptionStore } from './ConsumptionStore';

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-07-15T11:59:59', 1],
  ['2026-07-15T12:00:00', 0],
])('visits count anew six months after an invitation: at %s there are %i', (now, visits) => {
  jest.useFakeTimers({ now: new Date('2026-01-15T12:00:00') });
  const { invitation } = new ConsumptionStore({} as KaleonHandler, viewingLine());
  invitation.countVisit();
  invitation.noteInvitation();
  jest.setSystemTime(new Date(now));
  invitation.renew();
  expect(invitation.visits).toBe(visits);
  expect(invitation.date !== null).toBe(visits > 0);
});
