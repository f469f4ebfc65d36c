import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    genericError: {
      retry: 'Réessayer',
      backToHome: "Revenir à l'accueil",
    },
  },
});
