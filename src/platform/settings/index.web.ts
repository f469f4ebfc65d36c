import { note } from '../standIn/outsideWorld';
import type { Settings } from './types';

export const settings: Settings = {
  openApplicationPage: async () => note('settings', 'openApplicationPage'),
};
