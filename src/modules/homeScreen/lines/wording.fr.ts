import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    solvantaHomeScreen: {
      myLines: {
        title: 'Mes lignes',
        titleSingular: 'Ma ligne',
        lineCard: {
          lastInvoice: 'Dernière facture\u00a0: {amountLastInvoice}\u00a0€ le\u00a0{dateLastInvoice}',
          invoiceUnavailable: 'Facture indisponible',
          noInvoice: 'Aucune facture à afficher',
        },
        orderedLine: {
          title: 'Ma nouvelle ligne',
          description: 'Votre ligne arrive\u00a0! Son numéro et sa conso seront ici dès son activation.',
          order: 'Suivre ma commande',
        },
      },
    },
  },
});
