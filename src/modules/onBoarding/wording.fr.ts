import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: { updateAppNotification: { close: 'Fermer ce message', webviewTitle: 'Changer de mobile' } },
  modules: {
    onBoarding: {
      renewalNotification: {
        title: "Votre téléphone prend de l'âge",
        description: "Son système ne reçoit plus les nouvelles versions de l'application.",
        button: 'Changer de mobile',
      },
      updateNotification: {
        title: 'Une nouvelle version vous attend',
        description: "Mettez l'application à jour pour continuer à gérer vos lignes en toute sécurité.",
        button: 'Mettre à jour',
      },
    },
  },
});
