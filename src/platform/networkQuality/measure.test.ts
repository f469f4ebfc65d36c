import { createMeter } from './createMeter';
import { measure } from './measure';
import { EventType } from './types';
import type { TestEvent } from './types';

const meter = createMeter(measure, async () => -85);
const realFetch = globalThis.fetch;
let requests: { bytes: number; signal: AbortSignal }[];
let events: TestEvent[];

/** A network of so many bytes a millisecond, on which a request for one path is never answered. */
function connect(speed: number, silentOn = '/none') {
  globalThis.fetch = (async (
    address: string,
    { body, signal }: { body?: Uint8Array; signal: AbortSignal },
  ) => {
    const bytes = body?.length ?? Number(/bytes=(\d+)/.exec(address)?.[1]);
    requests.push({ bytes, signal });
    await new Promise(
      (resolve) => address.includes(silentOn) || setTimeout(resolve, Math.floor(bytes / speed)),
    );
    return { ok: true, arrayBuffer: async () => ({ byteLength: bytes }) };
  }) as unknown as typeof fetch;
}

async function run(milliseconds = 60_000) {
  meter.launchNetworkTest('https://speed.example', (event) => events.push(event));
  await jest.advanceTimersByTimeAsync(milliseconds);
}

const outputs = () =>
  events.flatMap((event) => ('maxOutput' in event ? Math.round(event.maxOutput / 1e5) : []));
const finish = (latency: number) => ({ type: EventType.ON_SCENARIO_FINISH, latency });

beforeEach(async () => {
  jest.useFakeTimers();
  requests = [];
  events = [];
  await meter.start();
});

afterEach(() => {
  jest.useRealTimers();
  globalThis.fetch = realFetch;
});

test.each([
  [64, 5, 2e6],
  [4096, 328, 21e6],
])(
  'at %i bytes a millisecond it measures that, within its budget',
  async (speed, tenthsOfMegabits, budget) => {
    connect(speed);
    await run();
    expect(outputs()).toEqual([tenthsOfMegabits, tenthsOfMegabits]);
    expect(events.at(-1)).toEqual(finish(1));
    expect(requests.reduce((total, { bytes }) => total + bytes, 0)).toBeLessThan(budget);
  },
);

test('a phase that runs out of time is cancelled, and ends the test', async () => {
  connect(4096, '/upload');
  await run();
  expect(outputs()).toHaveLength(1);
  expect(events.at(-1)).toEqual(finish(Number.NaN));
  expect(requests.at(-1)?.signal.aborted).toBe(true);
});

test('a test that is stopped cancels its request, and tells nothing more', async () => {
  connect(64);
  await run(100);
  meter.stopNetworkTest();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(events).toEqual([]);
  expect(requests[5]?.signal.aborted).toBe(true);
});

test('without consent nothing is sent, and no signal read', async () => {
  connect(64);
  await meter.stop();
  await run();
  expect(requests).toEqual([]);
  expect(events).toEqual([finish(Number.NaN)]);
  await expect(meter.getSignalServed()).rejects.toThrow();
});
