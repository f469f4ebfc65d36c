import { createMeter } from './createMeter';
import type { NetworkQuality } from './types';

/** Only Android's telephony knows it, and that takes native code which this build doesn't have. */
const readSignal = () => Promise.reject<number>(new Error('This build cannot read the signal'));

export const networkQuality: NetworkQuality = createMeter(
  async (...test) => (await import('./measure')).measure(...test),
  readSignal,
);
