/*
 * Supplies the French texts for changing a plan, or finding its offer page instead.
 */
import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    offerChange: {
      title: 'Changer de forfait',
      elsewhere: 'Pour cette ligne, le changement se fait depuis la page de son offre.',
      showOffer: 'Voir mon offre',
    },
  },
});
