import { note } from '../standIn/outsideWorld';
import type { TagManager } from './types';

export const tagManager: TagManager = {
  start: async () => note('tagManager', 'start'),
  userId: async () => 'browser-1',
  send: async (record) => note('tagManager', 'send', record),
};
