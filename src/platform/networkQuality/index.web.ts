import { note, offer } from '../standIn/outsideWorld';
import { createMeter } from './createMeter';
import { EventType } from './types';
import type { NetworkQuality, NetworkQualityResult, TestListener } from './types';

/**
 * Throughputs in megabits per second; the latency, and the pace of the bar's steps, in milliseconds; the signal in dBm.
 */
interface Script {
  download?: number;
  upload?: number;
  latency?: number;
  signal?: number;
  pace?: number;
}

let next: NetworkQualityResult = {};
let script: Script | undefined;

async function play({ download = 50, upload = 20, latency = 30, pace = 200 }: Script, tell: TestListener) {
  for (const isDownload of [true, false]) {
    for (const progress of [25, 50, 75, 100]) {
      await new Promise((resolve) => setTimeout(resolve, pace));
      tell({ type: EventType.ON_STEP_PROGRESS, isDownload, progress });
    }
    const megabits = isDownload ? download : upload;
    if (!(megabits > 0)) throw new Error('The phase failed');
    tell({ type: EventType.ON_STEP_FINISHED, isDownload, maxOutput: megabits * 1e6 });
  }
  return latency;
}

/** A browser can't read it, so it is played also beside figures that are measured. */
async function readSignal(): Promise<number> {
  note('networkQuality', 'getSignalServed');
  const { signal = -85 } = script ?? {};
  if (signal === 0) throw new Error('The signal could not be read');
  return signal;
}

const meter = createMeter(
  async (url, tell, signal) =>
    script ? play(script, tell) : (await import('./measure')).measure(url, tell, signal),
  readSignal,
);

async function answer(call: 'start' | 'stop'): Promise<NetworkQualityResult> {
  note('networkQuality', call);
  const result = next;
  next = {};
  await meter[call]();
  return result;
}

export const networkQuality: NetworkQuality = {
  ...meter,
  start: () => answer('start'),
  stop: () => answer('stop'),
};

/** Lets the next start or stop fail. */
offer('failNetworkQuality', (error: string) => void (next = { error }));

/** Gives tests these figures, where 0 is a failure: `window.device.scriptNetworkTest({ upload: 0 })`. With none, they measure. */
offer('scriptNetworkTest', (figures?: Script) => void (script = figures));
