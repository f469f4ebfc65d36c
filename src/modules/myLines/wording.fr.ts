import { withTexts } from '@/core/wording/t';

/** The texts of the screens. The few that the stores need stand beside their models. */
export const t = withTexts({
  modules: {
    connection: { error: { noOptions: { title: "Vous n'avez pas d'option sur cette ligne." } } },
    myLines: {
      offer: {
        title: {
          box4G5G: 'Mon offre box',
          key4G: 'Mon forfait Internet',
          kubo: 'Mon offre box',
          mobile: 'Mon forfait mobile',
        },
        contract: {
          committed: "Engagement jusqu'au {date}",
          notCommitted: 'Sans engagement',
        },
        price: {
          at: 'Prix actuel',
          include: 'Remise de {included} déjà déduite.',
          'include-kubo': '{included} comprise.',
        },
        priceDetail: {
          'subscribed-options-title': 'Options souscrites',
          'nonfree-options-title': 'Options payantes',
          'pending-option': '{label} (souscription en cours)',
          'show-options-link': 'Voir mes options',
          'odr-title': 'Offres de remboursement',
          'odr-invoice': 'Certains remboursements sont déduits de vos factures.',
          'odr-voucher':
            'Vous avez acheté un équipement ou souscrit une offre\u00a0? Demandez votre remboursement.',
          'show-offer-link': "Voir l'offre",
        },
        address: { title: "Adresse d'installation" },
        cta: {
          changeMobilePackage: 'Changer de forfait',
          changePackage: "Changer d'offre",
          contactCustomerService: 'Contacter le service client',
          declareMyMove: 'Déménager ma box',
          showDetailOfPackage: 'Voir le détail de mon forfait',
          showDetailOfPrice: 'Voir le détail du prix',
          switchToFiber: 'Passer à la fibre',
        },
        equipmentRestitution: { title: 'Un équipement à rendre', cta: 'Rendre mon équipement' },
        'kubo-services-title': 'Mes services',
        'kubo-services-all-link': 'Tous mes services',
        moving: { title: 'Vous déménagez\u00a0?' },
        manageLine: {
          noNeedLine: "Vous n'avez plus besoin de cette ligne\u00a0?",
          suspend: 'Suspendre ou résilier ma ligne',
          suspendWithPTO: 'Suspendre ou résilier ma ligne, et laisser la prise fibre en place',
          suspendWebviewTitle: 'Suspendre ou résilier ma ligne',
        },
      },
      options: {
        myOptionsTitle: 'Mes options',
        myOptionsSubtitle: 'Options de cette ligne',
        moreLinkTitle: 'En savoir plus',
        price: { free: 'Gratuit', suffix: '{price}\u00a0€/mois' },
        status: {
          active: 'En service',
          cancellationInProgess: 'Résiliation en cours',
          subscriptionInProgress: 'Souscription en cours',
          unknown: 'État inconnu',
        },
        enrichOffer: {
          cta: 'Ajouter des options',
          ctaRestricted: 'Découvrir les options',
          titleWebview: 'Toutes les options',
        },
        optionRecommandations: {
          error: "Certaines suggestions n'ont pas pu être chargées",
          title: { true: 'Pour profiter encore plus de votre box', false: 'Pour compléter votre forfait' },
          titleWebview: "Détail de l'option",
        },
      },
      benefits: {
        error: "Certains avantages n'ont pas pu être chargés",
        title: 'Mes avantages',
        addMoreBonusButtonTitle: "Ajouter d'autres avantages",
        bonusWebviewTitle: 'Mes avantages',
        moreLinkTitle: 'En savoir plus',
        status: {
          active: 'En service',
          cancellationInProgess: 'Résiliation en cours',
          subscriptionInProgress: 'Activation en cours',
          unknown: 'État inconnu',
        },
      },
      mobileDetailsPackage: {
        wantMoreOptions: { title: "Besoin de plus d'options\u00a0?" },
        boxInternationalPrice: {
          title: "Appels depuis et vers l'étranger",
          subtitle: 'Voir les tarifs par pays',
          webviewTitle: "Tarifs à l'étranger",
        },
      },
      manageAndSetup: {
        mobile: {
          simCard: {
            label: 'Ma carte SIM',
            content: 'Retrouvez son code PUK, bloquez-la ou commandez-en une nouvelle.',
            actionLabel: 'Gérer ma carte SIM',
            webviewTitle: 'Ma carte SIM',
          },
          whoUseMyLine: { notificationTitle: 'Vos droits sur cette ligne' },
        },
      },
    },
    myLinesNew: {
      solvantaCockpit: {
        configureLines: {
          boxHandleLine: {
            title: 'Gérer ma ligne',
            description: 'Équipements, adresse, services et démarches',
          },
          mobileHandleLine: {
            title: 'Gérer ma ligne',
            description: 'Carte SIM, numéro et démarches',
          },
        },
      },
    },
  },
});
