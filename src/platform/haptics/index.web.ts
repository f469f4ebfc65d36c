import { note } from '../standIn/outsideWorld';
import type { Haptics } from './types';

export const haptics: Haptics = { tap: () => note('haptics', 'tap') };
