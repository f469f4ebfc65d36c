import type { Attribution } from './types';

/** The vendor's library is no part of this build: nothing is measured, and nothing leaves the phone. */
export const attribution: Attribution = {
  start() {},
  setEnabled() {},
  setPushToken() {},
  track() {},
};
