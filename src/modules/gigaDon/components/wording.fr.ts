import { withTexts } from '@/core/wording/t';

/** The entry's texts, which load with the consumption. */
export const t = withTexts({
  modules: {
    gigaDon: {
      gigaGiftHero: { title: 'Offrez des gigas à une association' },
      unavailable: 'Le don de gigas est indisponible',
    },
  },
});
