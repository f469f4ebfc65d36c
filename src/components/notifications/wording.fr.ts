import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    notifications: {
      // What the cross of a card does, for those who don't see it.
      close: 'Ne plus afficher',
      moreDetailsModalCTA: 'En savoir plus',
      // Both follow the text of a notice and end its sentence; the second one looks like a link.
      offerEvolution: { seeMoreText: '', seeMoreLink: 'Voir\u00a0le\u00a0détail' },
    },
  },
});
