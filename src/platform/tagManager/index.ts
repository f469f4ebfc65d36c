import type { TagManager } from './types';

/** The service's library is no part of this build: no record leaves the phone, and nobody has an identifier. */
export const tagManager: TagManager = {
  start: async () => {},
  userId: async () => '',
  send: async () => {},
};
