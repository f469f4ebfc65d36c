import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { viewingLine } from '@/testing/viewLine';

import { createConsumptionStore } from './ConsumptionStore';

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-07-15T11:59:59', 1],
  ['2026-07-15T12:00:00', 0],
])('visits count anew six months after an invitation: at %s there are %i', (now, visits) => {
  jest.useFakeTimers({ now: new Date('2026-01-15T12:00:00') });
  const store = createConsumptionStore({} as KaleonHandler, viewingLine());
  store.incrementNotificationIncitationVisitCounter();
  store.saveNotificationIncitationDate();
  jest.setSystemTime(new Date(now));
  store.resetNotificationIncitationCounterIfNeeded();
  expect(store.notificationIncitationVisitCounter).toBe(visits);
  expect(store.lastNotificationIncitationDate !== null).toBe(visits > 0);
});
