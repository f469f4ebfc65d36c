/*
 * Stands in for the attribution vendor by noting the calls. One flag, off at first, decides
 * whether events count.
 */
import { note } from '../standIn/outsideWorld';
import type { Attribution } from './types';

let isEnabled = false;

export const attribution: Attribution = {
  start: ({ environment }) => note('attribution', 'start', environment),
  setEnabled(value) {
    note('attribution', 'setEnabled', value);
    isEnabled = value;
  },
  // Only the call is noted, without the token.
  setPushToken: () => note('attribution', 'setPushToken'),
  track(eventToken, parameters) {
    // Events that come before setEnabled(true) are dropped, not kept for later.
    if (isEnabled) note('attribution', 'track', eventToken, parameters);
  },
};
