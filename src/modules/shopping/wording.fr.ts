/*
 * Holds the French texts of the shop in one nested object and makes the t function that its
 * screens and components call with a dotted path. Some callers build that path from a prefix, as
 * the line selector does, so a search for the full path doesn't find every use of a key.
 */
import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  myStore: 'Boutique',
  myNewStore: 'Boutique',
  modules: {
    consumption: { btnCTAAdaptPackage: 'Changer de forfait' },
    shopping: {
      header: { title: 'Que cherchez-vous\u00a0?', error: "Vos offres n'ont pas pu être chargées" },
      storeOnline: {
        title1: 'Rien que pour vous',
        title2: 'En ce moment',
        error: "Les offres du moment n'ont pas pu être chargées",
      },
      options: {
        title: 'Des options pour vos lignes',
        seeMore: 'Voir toutes les options',
        titleWebview: 'Options',
        titleWebviewByOffer: "Détail de l'option",
        error: "Les options n'ont pas pu être chargées",
      },
      accessories: {
        title: 'Les accessoires préférés',
        seeMore: 'Voir tous les accessoires',
        bottomText1: 'Remboursement déduit',
        bottomText2: 'Remise immédiate',
        showDetail: 'Détail du prix de {name}',
        error: "Les accessoires n'ont pas pu être chargés",
        refundModal: {
          title: 'Détail du prix',
          currency: '\u00a0€',
          minus: '−\u00a0',
          equal: '=\u00a0',
          bottomText1: 'Offre de remboursement',
          bottomText2: 'Remise immédiate',
          download: 'Télécharger le coupon',
          downloading: 'Téléchargement en cours',
          downloadError: "Le coupon n'a pas pu être ouvert",
          downloadErrorText: 'Vérifiez votre connexion, puis téléchargez-le de nouveau.',
          'price-refund': 'Prix après remboursement',
          'price-direct': 'Prix à payer',
        },
      },
      lineSelector: {
        title: 'Changer de forfait',
        subtitleOne: 'Pour quelle ligne\u00a0?',
        content: 'Choisissez la ligne dont vous souhaitez changer le forfait.',
        cta: 'Continuer',
        subtitleTwo: 'Lignes non éligibles',
        error: "Un changement de forfait est en cours ou vient d'avoir lieu sur cette ligne.",
        none: 'Aucune de vos lignes ne peut changer de forfait pour le moment.',
      },
    },
  },
});
