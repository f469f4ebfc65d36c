/*
 * Runs queues on fake time against a mocked endpoint, with localStorage as what outlives a run.
 * Messages are read back from the request bodies, so the tests see the order, the batches and the
 * repeats. Most expectations rest on the queue's delays: one second to gather, then 5, 10, 20 and
 * 40 seconds after successive failures.
 */
import { Storage } from '../Storage';
import { KaleonLogger } from './KaleonLogger';
import { RecordQueue } from './RecordQueue';

interface Batch {
  records: { id: string; message: string }[];
}

const endpoint = jest.fn<Promise<{ status: number }>, [string, { body: string }]>();
const sent = (call: number) =>
  (JSON.parse(endpoint.mock.calls[call]![1].body) as Batch).records.map(({ message }) => message);
const allSent = () => endpoint.mock.calls.flatMap((_, call) => sent(call));

const configFor = (prefix: string) => ({
  environnement: 'prod',
  st: 'Ardex',
  storageMethod: new Storage(prefix),
  urlEndpoint: 'https://log.valmorin.example/events',
});
/**
 * Built directly, since openQueue would hand back the queue of the earlier run.
 */
const open = () => new RecordQueue(configFor('queue'));

const add = (queue: RecordQueue, ...messages: (string | number)[]) =>
  messages.forEach((message) => queue.add(`id-${message}`, JSON.stringify({ message: String(message) })));
const numbers = (count: number) => Array.from({ length: count }, (_, index) => String(index + 1));
/**
 * Drops the planned sending and moves the clock on. A new queue numbers its places from the clock
 * alone: within the same millisecond, id-after would sort ahead of id-before.
 */
const endRun = () => {
  jest.clearAllTimers();
  jest.setSystemTime(Date.now() + 1000);
};
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  jest.useFakeTimers();
  endpoint.mockReset().mockResolvedValue({ status: 204 });
  globalThis.fetch = endpoint as unknown as typeof fetch;
});
afterEach(() => jest.useRealTimers());

test('sends what was queued together, in order, at most 15 at a time', async () => {
  add(open(), ...numbers(32));
  await pass(10);
  expect(endpoint.mock.calls.map((_, call) => sent(call).length)).toEqual([15, 15, 2]);
  expect(allSent()).toEqual(numbers(32));
  expect(Object.keys(localStorage)).toEqual([]);
});

// The chosen record goes out at once and the other after one second. Its first retry would come
// five seconds later, beyond the two that pass here.
test('released records get one attempt and are gone, while the others go on waiting', async () => {
  endpoint.mockResolvedValue({ status: 503 });
  const queue = open();
  add(queue, 'hers', 'other');
  await queue.release((record) => record.includes('hers'));
  expect(JSON.stringify(localStorage)).not.toContain('hers');
  await pass(2);
  expect(allSent()).toEqual(['hers', 'other']);
});

test('a run that ends before it sends leaves its records to the next', async () => {
  add(open(), 'before');
  endRun();
  add(open(), 'after');
  await pass(10);
  expect(allSent()).toEqual(['before', 'after']);
});

test('the next run sends them even if it traces nothing', async () => {
  add(open(), 'before');
  endRun();
  open();
  await pass(10);
  expect(allSent()).toEqual(['before']);
});

// Attempts fall at 1, 6, 16 and 36 seconds, the fifth only at 76. Record 3 joins the waiting ones
// without hastening that attempt, which carries all three.
test.each([
  ['out of reach', () => Promise.reject(new TypeError('Network request failed'))],
  ['failing', () => Promise.resolve({ status: 500 })],
  ['overrun', () => Promise.resolve({ status: 429 })],
])('an endpoint that is %s gets the same records again, less and less often', async (_, answer) => {
  endpoint.mockImplementation(answer);
  const queue = open();
  add(queue, 1, 2);
  await pass(60);
  expect(endpoint).toHaveBeenCalledTimes(4);

  endpoint.mockClear().mockResolvedValue({ status: 204 });
  add(queue, 3);
  await pass(300);
  expect(allSent()).toEqual(['1', '2', '3']);
});

// Sent at 1 second and aborted at 11 by the default limit of 10, the record goes again at 16.
test('an endpoint that never answers is given up after the time-out', async () => {
  endpoint.mockImplementationOnce((_, options) => {
    const { signal } = options as unknown as RequestInit;
    return new Promise((__, reject) => signal!.addEventListener('abort', () => reject(new Error('Aborted'))));
  });
  add(open(), 1);
  await pass(10);
  expect(endpoint).toHaveBeenCalledTimes(1);
  await pass(10);
  expect(allSent()).toEqual(['1', '1']);
});

// The first 15 are refused, so 8 are tried and taken. Then the batches that begin with 9 shrink
// from 12 to 6, 3, 2 and 1, where 9 is given up. The size doubles again with each batch taken.
test('a record that the endpoint refuses costs no other one', async () => {
  const taken: string[] = [];
  endpoint.mockImplementation(async (_, { body }) => {
    const messages = (JSON.parse(body) as Batch).records.map(({ message }) => message);
    if (messages.includes('9')) return { status: 400 };
    taken.push(...messages);
    return { status: 204 };
  });
  add(open(), ...numbers(20));
  await pass(3600);
  expect(taken).toEqual(numbers(20).filter((message) => message !== '9'));
});

// Each addition beyond 300 removes the oldest, which leaves 701 to 1000.
test('without a connection, the newest records are kept', async () => {
  endpoint.mockRejectedValue(new Error('Network request failed'));
  add(open(), ...numbers(1000));
  expect(Object.keys(localStorage).length).toBe(300);
  expect(Object.values(localStorage)).toContain('{"message":"1000"}');
});

// The pause lets the first record reach the storage. A second queue on that prefix would load it
// and send it again.
test('loggers whose storages share a prefix send each record once', async () => {
  const application = new KaleonLogger(configFor('shared'));
  application.logToKaleon('application');
  await pass(0);
  const feature = new KaleonLogger(configFor('shared'));
  feature.logToKaleon('feature');
  await pass(60);
  expect(allSent()).toEqual(['application', 'feature']);
});
