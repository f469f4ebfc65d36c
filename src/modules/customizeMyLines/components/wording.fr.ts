import { withTexts } from '@/core/wording/t';

/** The texts of the home screen's card, which loads before the feature's screens. */
export const t = withTexts({
  common: {
    solvantaHomeScreen: {
      customizeMyLines: {
        customizeLine: 'Personnaliser ma ligne',
        customizeLines: 'Personnaliser mes lignes',
        renameLine: 'Renommer ma ligne',
        renameLinesChangeOrder: 'Renommer et ordonner mes lignes',
        navigateEasily: "Pour vous y retrouver d'un coup d'œil",
      },
    },
  },
});
