import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    solvantaHomeScreen: {
      deconnectionModal: {
        title: 'Vous déconnecter\u00a0?',
        description: 'Pour retrouver vos lignes et vos factures, il faudra <b>vous connecter de nouveau</b>.',
        firstButton: 'Me déconnecter',
        secondButton: 'Annuler',
      },
      shareMyScreenWithCdc: {
        'step-one': {
          title: 'Partager mon écran',
          description:
            "Votre conseiller vous propose de voir l'application avec vous, pour mieux vous guider.",
          alert: {
            title: 'Vous gardez la main',
            description: "Il ne voit que l'application, et vous arrêtez le partage quand vous le voulez.",
            condition: 'Conditions du partage',
          },
          confirm: 'Accepter le partage',
          refuse: 'Refuser',
        },
        'step-two': {
          title: 'Refuser le partage\u00a0?',
          description: 'Votre conseiller continuera de vous aider, sans voir votre écran.',
          confirm: 'Oui, je refuse',
          refuse: 'Revenir en arrière',
        },
      },
    },
  },
});
