/*
 * Checks the limits on refreshes at their edges: 120 s is too soon and 121 s is enough, while a
 * full day restarts even a used-up count.
 */
import { nextRefresh } from './nextRefresh';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-04T09:30:00') }));
afterEach(() => jest.useRealTimers());

test.each([
  [120, 0, undefined],
  [121, 9, 10],
  [86_399, 10, undefined],
  [86_400, 10, 0],
])('%i s after the last of %i refreshes, the count becomes %s', (seconds, refreshCount, count) => {
  const lastRefresh = new Date(Date.now() - seconds * 1000).toString();
  expect(nextRefresh({ lastRefresh, refreshCount })?.refreshCount).toBe(count);
});
