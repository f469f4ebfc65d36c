import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    myLines: {
      offer: {
        eSIM: {
          title: 'Ma carte SIM',
          boxContent: {
            title: 'eSIM',
            contentEsimActive: 'Votre eSIM est installée et fonctionne.',
            contentEsimInactive: 'Votre eSIM est installée. Activez-la dans les réglages de votre téléphone.',
            contentEsimReadyToDownload: "Votre eSIM est prête. Il ne reste qu'à l'installer.",
            contentEsimError: "Votre eSIM n'a pas pu être installée. Vous pouvez recommencer.",
            cta: 'Installer mon eSIM',
            ctaSuccess: 'Gérer mon eSIM',
            webviewTitle: 'Mon eSIM',
          },
        },
      },
    },
  },
});
