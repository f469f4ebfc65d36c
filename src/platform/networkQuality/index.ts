import type { NetworkQuality } from './types';

/** The vendor's library is no part of this build: nothing is measured. */
export const networkQuality: NetworkQuality = {
  start: async () => ({}),
  stop: async () => ({}),
};
