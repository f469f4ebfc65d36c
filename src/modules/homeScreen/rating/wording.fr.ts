/*
 * Holds the French texts of the rating modal and the title of the survey's page, and exports the
 * function that reads them.
 */
import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    homeScreen: {
      rateModal: {
        title: 'Votre avis compte',
        description: "L'application vous plaît-elle\u00a0? Votre réponse nous aide à l'améliorer.",
        smile: 'Beaucoup',
        neutral: 'Un peu',
        frown: 'Pas du tout',
        doNotAsk: 'Ne plus me demander',
      },
    },
  },
  modules: { myAccount: { reportTitleWebView: 'Donner mon avis' } },
});
