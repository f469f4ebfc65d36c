/*
 * Registers the two titles between which the cancelled lines' route chooses.
 */
import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    myLines: { title: 'Mes lignes' },
    myLinesNew: { cancelledLineScreen: { titleSingular: 'Ma ligne' } },
  },
});
