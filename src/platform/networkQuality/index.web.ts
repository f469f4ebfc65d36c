import { note, offer } from '../standIn/outsideWorld';
import type { NetworkQuality, NetworkQualityResult } from './types';

let next: NetworkQualityResult = {};

function answer(call: string): NetworkQualityResult {
  note('networkQuality', call);
  const result = next;
  next = {};
  return result;
}

export const networkQuality: NetworkQuality = {
  start: async () => answer('start'),
  stop: async () => answer('stop'),
};

/** Lets the next start or stop fail. */
offer('failNetworkQuality', (error: string) => void (next = { error }));
