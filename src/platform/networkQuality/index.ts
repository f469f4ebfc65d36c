import { createMeter } from './createMeter';
import type { NetworkQuality } from './types';

export const networkQuality: NetworkQuality = createMeter(async (...test) =>
  (await import('./measure')).measure(...test),
);
