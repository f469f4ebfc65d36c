import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    myLines: {
      title: 'Mes lignes',
      titleSingular: 'Ma ligne',
      options: { optionsWebviewTitle: 'Mes options', bonusWebviewTitle: 'Mes avantages' },
    },
    myLinesNew: {
      cancelledLineScreen: { lastInvoiceTitle: 'Ma dernière facture' },
      solvantaCockpit: {
        lastInvoice: { title: 'Dernière facture', date: 'Émise le {date}' },
        packageBox: {
          titleMobile: 'Mon forfait',
          titleFixe: 'Mon offre',
          period: 'mois',
          solvantaTag: 'Remise famille\u00a0: {discount}\u00a0€ par mois',
        },
        advantages: {
          bonus: {
            title: 'Avantages ({bonusNumber})',
            expand: 'Voir tous les avantages',
            collapse: "Voir moins d'avantages",
          },
          options: {
            title: 'Options ({optionsNumber})',
            error: 'Vos options ne peuvent pas être affichées',
            addOption: 'Ajouter une option',
            expand: 'Voir toutes les options',
            collapse: "Voir moins d'options",
          },
        },
      },
    },
  },
});
