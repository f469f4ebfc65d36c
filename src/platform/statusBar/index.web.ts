import { note } from '../standIn/outsideWorld';
import type { StatusBar } from './types';

/** A browser draws no such strip. */
export const statusBar: StatusBar = {
  lighten() {
    note('statusBar', 'light');
    return () => note('statusBar', 'own');
  },
};
