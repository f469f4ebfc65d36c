import { graphDocument } from '@/core/gateway/graphDocument';
import { takeOrAsk } from '@/core/gateway/Loader';
import type { Loader, LoadRequest } from '@/core/gateway/Loader';
import { SignOuts } from '@/core/session/SignOuts';

import { scheduledInitialization } from './scheduledInitialization';

const request = { stores: { kaleon: { traceError: jest.fn() } } } as unknown as LoadRequest;
const lasting = () => true;
const works: Loader = async () => true;
const fails: Loader = () => Promise.reject(new Error('No answer'));

/** Loaders that take longer and longer, and note when they begin and how many then run. */
function slowLoaders(count: number, began: [number: number, running: number][]) {
  let running = 0;
  return Array.from({ length: count }, (_, index): Loader => async () => {
    running += 1;
    began.push([index, running]);
    await new Promise((resolve) => setTimeout(resolve, 2 + index * 3));
    running -= 1;
    return true;
  });
}

test('slow loaders run in their order, never more than two at once', async () => {
  const began: [number, number][] = [];
  await scheduledInitialization(request, lasting, slowLoaders(5, began));
  expect(began).toEqual([
    [0, 1],
    [1, 2],
    [2, 1],
    [3, 2],
    [4, 1],
  ]);
});

test.each([
  ['all fail', [fails, fails, fails], true],
  ['one works', [fails, fails, works], false],
  ['one finds nothing', [async () => false], false],
])('%s', async (_, rows, isAllFailed) => {
  await expect(scheduledInitialization(request, lasting, rows)).resolves.toBe(isAllFailed);
});

test('a loader without a response holds back the others for a few seconds only', async () => {
  jest.useFakeTimers();
  const silent: Loader = () => new Promise(() => {});
  const last = jest.fn(works);
  void scheduledInitialization(request, lasting, [silent, works, last]);
  await jest.advanceTimersByTimeAsync(4000);
  expect(last).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(last).toHaveBeenCalled();
  jest.useRealTimers();
});

test('after a sign-out no loader begins', async () => {
  const began: [number, number][] = [];
  const signOuts = new SignOuts();
  const loading = scheduledInitialization(request, signOuts.watch(), slowLoaders(4, began));
  await signOuts.begin(async () => {});
  await loading;
  expect(began).toHaveLength(2);
});

test('a loader whose code arrives after a sign-out gets nothing of the global data', async () => {
  const signOuts = new SignOuts();
  const write = jest.fn(() => true);
  const late: Loader = async (given) => {
    await signOuts.begin(async () => {});
    return takeOrAsk(given, graphDocument('query Name { consulterPersonne { nom } }'), {}).then(write);
  };
  const globalData = { consulterPersonne: { nom: 'Fontanel' } };
  await scheduledInitialization({ ...request, globalData }, signOuts.watch(), [late]);
  expect(write).not.toHaveBeenCalled();
});
