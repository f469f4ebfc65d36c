import { note } from '../standIn/outsideWorld';
import type { StoreReview } from './types';

/** Nobody can tell from here whether a phone would show anything, so it shows nothing. */
export const storeReview: StoreReview = {
  ask: async (ids) => note('storeReview', 'ask', ids),
  openPage: async (ids) => note('storeReview', 'openPage', ids),
};
