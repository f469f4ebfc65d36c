import { withTexts } from '@/core/wording/t';

const button = 'Suivant';

export const t = withTexts({
  common: {
    solvantaHomeScreen: {
      productTour: {
        modal: {
          first: {
            title: 'Bonne nouvelle {name}\u00a0!',
            description:
              "Vos lignes sont réunies sur un même compte\u00a0: vous profitez de l'avantage famille.",
            button: 'Découvrir',
          },
          second: {
            title: 'Plus de lignes, plus de remises',
            description: 'Chaque forfait ou box qui rejoint votre compte fait baisser vos factures.',
            button,
          },
          third: {
            title: "Tout en un coup d'œil",
            description:
              "Consommation, dernière facture, alertes\u00a0: chaque ligne a sa carte sur l'accueil.",
            button,
          },
          last: {
            title: 'Vos remises en détail',
            description: 'Sous vos lignes, retrouvez ce que chacune vous fait économiser chaque mois.',
            button: "C'est parti",
          },
        },
      },
      productTourShop: {
        modal: {
          first: {
            title: 'Bienvenue dans la boutique',
            description:
              "Forfaits, box et téléphones\u00a0: <b>toutes nos offres</b> sont dans l'application.",
            button,
          },
          second: {
            title: 'Des prix pour vous',
            description:
              'Vous êtes déjà chez nous\u00a0: profitez de <b>remises</b> sur vos prochaines lignes.',
            button,
          },
          last: {
            title: 'Commandez en un instant',
            description: 'Choisissez, validez, puis <b>suivez votre commande</b> jusque chez vous.',
            button: 'Voir la boutique',
          },
        },
      },
    },
  },
});
