import { fewAtOnce } from './fewAtOnce';
import type { GraphClient, GraphRequest } from './GraphClient';

test('the next request is sent once one has ended, or has kept the others waiting', async () => {
  jest.useFakeTimers();
  const ends: (() => void)[] = [];
  const query = jest.fn(
    () => new Promise<object>((resolve, reject) => ends.push(ends.length === 1 ? reject : () => resolve({}))),
  );
  const client = fewAtOnce({ query } as GraphClient, 2);
  const responses = Promise.allSettled(
    Array.from({ length: 5 }, () => client.query({} as GraphRequest<object, object>)),
  );
  const sentAfter = async (milliseconds: number) => {
    await jest.advanceTimersByTimeAsync(milliseconds);
    return query.mock.calls.length;
  };

  expect(await sentAfter(1)).toBe(2);
  ends[1]?.();
  expect(await sentAfter(1)).toBe(3);
  expect(await sentAfter(2000)).toBe(5);
  ends.forEach((end) => end());
  expect((await responses).map(({ status }) => status)).toEqual([
    'fulfilled',
    'rejected',
    'fulfilled',
    'fulfilled',
    'fulfilled',
  ]);
  jest.useRealTimers();
});
