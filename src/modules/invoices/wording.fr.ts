import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: { backToHome: "Revenir à l'accueil" },
  modules: {
    invoices: {
      title: {
        invoices: 'Mes factures',
        lastBills: 'Dernières factures',
        myBills: 'Factures précédentes',
        showMoreBills: 'Voir plus de factures',
        filterInvoices: 'Filtrer mes factures',
        chooseLines: 'Lignes',
        invoiceYears: 'Années',
        invoiceType: 'Types de facture',
      },
      invoice: {
        actions: { pay: 'Payer', consult: 'Consulter le détail', download: 'Télécharger la facture' },
        invoiceStatus: {
          paid: 'Payée',
          unpaid: 'Impayée',
          scheduledUnpaid: 'Échéancier en cours',
          pending: 'À régler',
          inProgress: 'Prélèvement en cours',
          unknown: 'Statut indisponible',
        },
        type: {
          monthly: 'Mensuelle',
          manual: 'Ponctuelle',
          purchase: 'Achat',
          manualInvoices: 'Facture ponctuelle',
        },
        purchaseType: {
          comissioningInvoice: 'Frais de mise en service',
          credit: 'Avoir',
          creditBail: 'Avoir sur caution',
          invoice: "Facture d'achat",
          invoiceBail: 'Facture de caution',
        },
        inDebitDate: 'Prélèvement le {date}',
        toPayDate: 'À régler avant le {date}',
        invoiceDate: 'Émise le {date}',
        // Both follow a count, with nothing in between.
        line: '\u00a0ligne',
        lines: '\u00a0lignes',
        filter: 'Filtrer',
        displayInvoice: 'Afficher les factures',
        eraseAll: 'Tout effacer',
        noInvoice: {
          title: "Vous n'avez pas encore de facture",
          content: "Vous la trouverez ici dès qu'elle sera émise.",
        },
        noInvoiceWithFilter: {
          title: 'Aucune facture ne correspond à vos filtres',
          content: 'Modifiez-les ou effacez-les pour retrouver vos factures.',
        },
      },
      myInvoice: {
        payment: {
          historyItemInvoice: { paiementRefuse: 'Paiement refusé', paiementAnnule: 'Paiement annulé' },
        },
      },
      incitations: {
        title: 'Recevez une alerte à chaque nouvelle facture',
        link: 'Activer les notifications',
      },
      download: {
        title: 'Quel document voulez-vous télécharger\u00a0?',
        classic: 'Facture',
        certified: 'Facture certifiée',
        download: 'Télécharger',
        downloadError: {
          title: "Votre facture n'a pas pu être ouverte",
          subtitle: 'Vérifiez votre connexion, puis réessayez dans quelques instants.',
        },
      },
    },
  },
});
