import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    onBoarding: {
      updateNotification: {
        title: 'Une nouvelle version vous attend',
        description: "Mettez l'application à jour pour continuer à gérer vos lignes en toute sécurité.",
        button: 'Mettre à jour',
      },
    },
  },
});
