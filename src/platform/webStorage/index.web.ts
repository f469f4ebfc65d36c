import { note } from '../standIn/outsideWorld';
import type { WebStorage } from './types';

/** The local operator's pages keep nothing there, and the application's own records stand beside theirs. */
export const webStorage: WebStorage = {
  clear: async () => note('webStorage', 'clear'),
};
