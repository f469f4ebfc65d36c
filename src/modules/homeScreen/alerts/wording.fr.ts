import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    solvantaHomeScreen: {
      alertError: {
        title: 'Certaines informations manquent',
        description: "Nous n'avons pas pu afficher toutes vos factures et consommations.",
        unpayed: {
          title: 'Une facture reste à régler',
          titleWithAmount: '{amount}\u00a0€ restent à régler',
          description: 'Évitez une suspension de votre ligne. <l>Régler\u00a0ma\u00a0facture</l>',
        },
      },
      esimAlertError: 'Votre eSIM est prête. <l>Installer\u00a0mon\u00a0eSIM</l>',
    },
  },
  modules: {
    myLinesNew: {
      eSIM: {
        title: 'Votre eSIM est prête',
        description: "Il ne reste qu'à l'ajouter à votre téléphone. <l>Installer\u00a0mon\u00a0eSIM</l>",
      },
      solvantaCockpit: {
        alerts: {
          incidentBeingResolved: 'Un incident est en cours de résolution',
          outPackage: 'Cette ligne a du hors-forfait',
          dataConsumed: 'Tout votre Internet est consommé',
          dataExhausted: 'Votre Internet est bientôt épuisé',
          unpayedInvoices: 'Facture impayée',
        },
      },
    },
  },
});
