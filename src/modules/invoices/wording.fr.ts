import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    backToHome: "Revenir à l'accueil",
  },
  modules: {
    invoices: {
      title: {
        invoices: 'Mes factures',
        lastBill: 'Dernière facture',
        lastBills: 'Dernières factures',
        myBills: 'Mes factures',
        showMoreBills: 'Voir plus de factures',
        filterInvoices: 'Filtrer mes factures',
        chooseLines: 'Lignes',
        invoiceYears: 'Années',
        invoiceType: 'Types de facture',
      },
      invoice: {
        actions: { pay: 'Voir et payer', consult: 'Consulter le détail', download: 'Télécharger la facture' },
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
        leftToPay: 'Reste à payer\u00a0: {amount}\u00a0€',
        leftBesideDispute: 'À payer\u00a0: {amount}\u00a0€, hors {disputed}\u00a0€ contestés',
        onlyDisputed: '{disputed}\u00a0€ contestés, qui ne vous sont pas demandés',
        inDebitDate: 'Prélèvement le {date}',
        toPayDate: 'À régler avant le {date}',
        invoiceDate: 'Du {date}',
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
        noInvoiceRight: {
          title: 'Les factures sont réservées au titulaire',
          content: 'Votre accès à cette ligne ne permet pas de les consulter.',
        },
        noInvoiceWithFilter: {
          title: 'Aucune facture ne correspond à vos filtres',
          content: 'Modifiez-les ou effacez-les pour retrouver vos factures.',
        },
      },
      myInvoice: {
        title: 'Ma facture',
        detail: {
          label: 'Détail',
          invoiceOf: 'Facture du {date}',
          credit: 'Déjà à votre crédit',
          earlierBalance: 'Solde des factures précédentes',
          myInvoiceAmount: 'Montant de la facture',
          totalOutstanding: 'Reste à payer',
          disputed: 'Dont {amount}\u00a0€ contestés, qui ne vous sont pas demandés.',
          debited: 'Dont {amount}\u00a0€ en cours de prélèvement.',
          amountError: 'Le reste à payer est indisponible',
          chargesError: 'Le détail de la facture est incomplet',
          nextSamplingScheduledOn: 'Prochain prélèvement prévu le {date}',
          kuboSubscription: 'Total de la box',
          lineTotal: 'Total de la ligne',
          easyToPay: 'Facilité de paiement',
          pay: 'Payer {amount}\u00a0€',
          payByCreditCard: 'Payer {amount}\u00a0€ par carte',
          dateNotification: {
            title: 'Le saviez-vous\u00a0? Vous pouvez choisir le jour de votre prélèvement.',
            link: 'Changer ma date de prélèvement',
          },
          otherServicesModal: {
            title: 'Services fournis par des tiers',
            contentTop:
              "Ce sont des achats et des abonnements pris auprès d'autres sociétés, et réglés sur votre facture\u00a0: applications, jeux, numéros spéciaux ou dons par SMS.",
            contentGoodToKnow: 'Bon à savoir\u00a0:',
            contentBottom: 'vous pouvez arrêter ces abonnements ou bloquer ces achats à tout moment.',
            contentLinkLabel: 'En savoir plus sur ces services',
            webviewTitle: 'Services de tiers',
            ctaLabel: "J'ai compris",
          },
          bottomCards: {
            chooseMyDate: {
              title: 'Choisissez votre date de prélèvement',
              label: 'Mes préférences de facturation',
              titleWebview: 'Préférences de facturation',
            },
            knowMyBill: { title: 'Comprendre ma facture', label: 'Lire le guide' },
          },
          bottomModal: {
            title: 'Vous payez par prélèvement',
            contents: {
              first: 'Vos factures sont prélevées automatiquement sur votre compte bancaire.',
              second:
                'Vous pouvez régler celle-ci par carte dès maintenant. Si son prélèvement est déjà parti à votre banque, il peut encore être présenté.',
            },
            closeBtn: 'Ne pas payer maintenant',
          },
        },
        payment: {
          label: 'Paiements',
          aucunPaiement: 'Aucun paiement pour cette facture',
          historyError: 'Vos paiements sont indisponibles',
          historyItemInvoice: {
            moyenPaiement: 'Paiement de {total} par {moyen}, le {date}. {status}',
            paiementRefuse: 'Il a été refusé.',
            paiementAnnule: 'Il a été annulé.',
          },
          notifPrelevementRejete: {
            title: 'Votre prélèvement a été rejeté',
            description: 'Votre banque a refusé ce prélèvement.',
          },
          nextPAInvoice: {
            title: 'Prélèvement automatique',
            subTitle: 'Prévu le {date}',
            description: "Vous n'avez rien à faire\u00a0: le montant sera prélevé sur votre compte bancaire.",
          },
        },
      },
      payment: {
        webviewTitle: 'Paiement par carte',
        goBackToInvoice: 'Revenir à ma facture',
        goBackToInvoices: 'Revenir à mes factures',
        closeBtn: 'Fermer',
        modalBody: 'Merci\u00a0! Votre paiement peut mettre quelques instants à apparaître sur vos factures.',
        OK: { title: 'Paiement accepté' },
        KO: {
          title: 'Votre paiement a été refusé',
          description: "Vous n'avez pas été débité. Réessayez, au besoin avec une autre carte.",
          firstButton: 'Réessayer',
          secondButton: 'Revenir à mes factures',
        },
        CANCEL: { title: 'Votre paiement a été annulé' },
        noUrl: {
          title: 'Le paiement est indisponible',
          description: "Vous n'avez pas été débité. Réessayez dans quelques instants.",
        },
        changed: {
          title: 'Le montant à régler a changé',
          description: 'Il a peut-être été payé entre-temps. Vérifiez votre facture avant de recommencer.',
        },
        news: {
          accepted: 'Votre paiement de {amount}\u00a0€ est accepté',
          refused: "Votre paiement de {amount}\u00a0€ n'a pas abouti",
          unanswered: "Nous n'avons pas reçu la confirmation de votre paiement",
          booking: 'Votre paiement est accepté',
          where: 'Il apparaîtra sur vos factures dès son enregistrement.',
          ifPaid: "S'il est passé, il apparaîtra sur vos factures d'ici quelques minutes.",
          notCharged: "Vous n'avez pas été débité.",
        },
        pageError: {
          title: 'La page de paiement ne répond pas',
          description:
            "Si vous aviez validé votre paiement, vérifiez l'état de votre facture avant de recommencer.",
        },
      },
      unpaidInvoice: {
        title: 'Factures impayées',
        titleAlert: 'À régulariser',
        payButton: 'Payer {amount}\u00a0€ par carte',
        moratoryButton: 'Voir mon échéancier',
        settled: "Vous n'avez plus rien à régler sur ce compte.",
        notification: {
          titleUnpaidInvoice: 'Il vous reste {amount}\u00a0€ à régler',
          titleDisputeInvoice: 'Votre impayé est de {amount}\u00a0€, dont {dispute}\u00a0€ contestés',
          contentDisputeInvoice: 'Il vous reste {amount}\u00a0€ à régler.',
          titleMoratoryInvoice: 'Un échéancier est en cours',
          contentMoratoryInvoice: 'Il vous reste {amount}\u00a0€ à rembourser.',
          link: 'Voir le détail',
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
        none: "Cette facture n'a pas encore de document",
        downloadError: {
          title: "Votre facture n'a pas pu être ouverte",
          subtitle: 'Vérifiez votre connexion, puis réessayez dans quelques instants.',
        },
      },
    },
  },
});
