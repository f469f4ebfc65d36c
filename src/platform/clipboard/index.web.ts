import { note } from '../standIn/outsideWorld';
import type { Clipboard } from './types';

/** The text may hold a password, so it stays out of the journal. */
export const clipboard: Clipboard = {
  async write(text) {
    note('clipboard', 'write');
    await navigator.clipboard.writeText(text);
  },
};
