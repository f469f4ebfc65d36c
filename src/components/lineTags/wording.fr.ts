import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    myLinesNew: {
      solvantaCockpit: { tags: { offer: 'Avantage famille' } },
      childMode: { childTag: 'Ligne enfant' },
      boostData: { entryCard: { onGoingBoost: 'Boost en cours' } },
    },
  },
});
