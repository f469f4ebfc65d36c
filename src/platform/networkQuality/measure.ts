import { reachable } from '../addresses';
import type { Scenario } from './createMeter';
import { EventType } from './types';

const kilobyte = 1024;
const doubling = (first: number, count: number) =>
  Array.from({ length: count }, (_, step) => first * 2 ** step);

/** Each transfer is twice the last, so that a slow network is spared the large ones. At most 16 and 4 MB in all. */
const downloadSizes = doubling(64 * kilobyte, 8);
const uploadSizes = doubling(32 * kilobyte, 7);
const pings = 5;

/** In milliseconds: a phase starts no transfer after the first, and fails at the second. */
const enoughTime = 5000;
const longestTime = 20_000;

type Transfer = (url: string, bytes: number, signal: AbortSignal) => Promise<void>;

/** No cache on the way may answer in the server's place. */
const fresh = (address: string) => reachable(`${address}nonce=${Math.random().toString(36).slice(2)}`);

const download: Transfer = async (url, bytes, signal) => {
  const response = await fetch(fresh(`${url}/download?bytes=${bytes}&`), { signal, credentials: 'omit' });
  const { byteLength } = await response.arrayBuffer();
  // A portal that answers with its own page is no measurement.
  if (!response.ok || byteLength !== bytes) throw new Error('The download is incomplete');
};

const upload: Transfer = async (url, bytes, signal) => {
  const response = await fetch(fresh(`${url}/upload?`), {
    method: 'POST',
    headers: { 'Content-Type': 'application/octet-stream' },
    body: new Uint8Array(bytes),
    credentials: 'omit',
    signal,
  });
  if (!response.ok) throw new Error('The upload was refused');
};

/** In milliseconds, and at least one. */
async function time(transfer: Promise<void>): Promise<number> {
  const start = performance.now();
  await transfer;
  return Math.max(performance.now() - start, 1);
}

/** Rejects when the phase runs out of time or the test is stopped, and cancels its request. */
async function bounded(test: AbortSignal, phase: (signal: AbortSignal) => Promise<number>): Promise<number> {
  if (test.aborted) throw new Error('The test was stopped');
  const controller = new AbortController();
  const abort = () => controller.abort();
  const aborted = new Promise<never>((_, reject) => {
    controller.signal.addEventListener('abort', () => reject(new Error('The phase was cut short')));
  });
  const timer = setTimeout(abort, longestTime);
  test.addEventListener('abort', abort);
  try {
    return await Promise.race([phase(controller.signal), aborted]);
  } finally {
    clearTimeout(timer);
    test.removeEventListener('abort', abort);
  }
}

/** The median, which the opening of the connection doesn't move. */
async function measureLatency(url: string, signal: AbortSignal): Promise<number> {
  const times: number[] = [];
  while (times.length < pings) times.push(await time(download(url, 1, signal)));
  return Math.round(times.sort((a, b) => a - b)[Math.floor(pings / 2)] ?? Number.NaN);
}

/** Latency, then a timed download, then a timed upload. Rejects at the first that fails. */
export const measure: Scenario = async (url, tell, test) => {
  async function measureThroughput(isDownload: boolean, signal: AbortSignal): Promise<number> {
    const [transfer, sizes] = isDownload ? [download, downloadSizes] : [upload, uploadSizes];
    let elapsed = 0;
    let best = 0;
    for (const [step, bytes] of sizes.entries()) {
      const milliseconds = await time(transfer(url, bytes, signal));
      elapsed += milliseconds;
      best = Math.max(best, (bytes * 8 * 1000) / milliseconds);
      const share = Math.min(Math.max((step + 1) / sizes.length, elapsed / enoughTime), 1);
      tell({ type: EventType.ON_STEP_PROGRESS, isDownload, progress: share * 100 });
      if (elapsed >= enoughTime) break;
    }
    return best;
  }

  const latency = await bounded(test, (signal) => measureLatency(url, signal));
  for (const isDownload of [true, false]) {
    const maxOutput = await bounded(test, (signal) => measureThroughput(isDownload, signal));
    tell({ type: EventType.ON_STEP_FINISHED, isDownload, maxOutput });
  }
  return latency;
};
