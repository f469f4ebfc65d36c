import type { Engagement } from './types';

/** The vendor's library is no part of this build: nobody is told anything, and no place has a content. */
export const engagement: Engagement = {
  setLogging() {},
  start: async () => {},
  setOptOut: async () => {},
  disableInteractionTracking() {},
  send: async () => null,
};
