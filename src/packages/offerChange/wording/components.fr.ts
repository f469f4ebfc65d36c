export const components = {
  period: { month: 'mois' },
  costs: { total: 'Total', free: 'Aucuns frais', offered: 'Offert', included: 'Inclus' },
  ctas: { confirm: 'Valider mon panier' },
  MobileOfferCard: {
    details: 'Voir le détail du prix',
    'offer-details': 'Détail de mon offre',
    'cost-details': 'Détail du prix',
  },
  MobileOfferProposedCards: {
    MobileOfferProposedItem: {
      'package-title': 'Recommandé pour vous',
      'see-more-details': 'Voir le détail',
      'choose-package': 'Choisir ce forfait',
      included: 'Inclus',
      ExpiryDate: { 'expiry-date': "jusqu'au {expiryDate}" },
    },
  },
  OfferDetails: {
    DetailsBox: {
      subscription: 'Abonnement',
      commitment: "Engagement jusqu'au {date}",
      'no-commitment': 'Sans engagement',
    },
    DetailsInfos: { included: 'Ce forfait comprend', zen: 'Et en plus, pour votre tranquillité' },
    InternationalCard: {
      'international-cost': "Appels vers l'étranger",
      'available-countries': 'Retrouvez les pays inclus et le prix des autres destinations.',
      'see-cost': 'Voir les tarifs',
    },
  },
  ImpactModal: {
    gain: 'Gain de ',
    loss: 'Perte de ',
    'gain-pux': 'Gain de Economie PuX',
    'loss-pux': 'Perte de Economie PuX',
    'will-lost': 'Ce qui change sur cette ligne',
    'impact-migration': 'Ce qui change sur vos autres lignes',
    'lost-discount': 'Perte de {label} sur {principalOffer}',
    unknown: {
      title: "Vos autres lignes n'ont pas pu être vérifiées",
      description: 'Ce changement peut modifier leurs remises. Vous pouvez quand même choisir ce forfait.',
    },
    'not-holder': 'Ce changement peut modifier les remises des autres lignes du titulaire.',
    'cost-migration':
      "Jusqu'au {endFeesMigrationDate}, ce changement de forfait est facturé {costMigration} €.",
    'line-recapitulatif': {
      'lose-msisdn': 'Perte de {commercialWording} sur le {msisdn}',
      'gain-msisdn': 'Gain de {commercialWording} sur le {msisdn}',
      'discount-msisdn': 'La remise du {msisdn} passe à {ttcPrice} €/mois',
      lose: 'Perte de {commercialWording} sur votre commande en cours',
      gain: 'Gain de {commercialWording} sur votre commande en cours',
      discount: 'La remise de votre commande en cours passe à {ttcPrice} €/mois',
    },
    'impact-recapitulatif': {
      recapitulatif: 'Pour toutes vos lignes',
      'total-discounts': 'Total de vos remises famille',
      'total-invoices-price': 'Total de vos abonnements',
      beforeChangeDiscounts: "Aujourd'hui\u00a0: {price} €/mois",
      afterChangeDiscounts: 'Après le changement\u00a0: {price} €/mois',
      beforeChangeInvoices: "Aujourd'hui\u00a0: {price} €/mois",
      afterChangeInvoices: 'Après le changement\u00a0: {price} €/mois',
      'additional-impact': 'Hors nouvelles options, achats et consommations hors forfait.',
    },
    alertOmbrel: {
      title: 'Votre programme Ombrel',
      description: 'Avec ce forfait, vous ne profiterez plus des avantages du programme Ombrel.',
    },
    'keep-contact': {
      title: 'Gardez vos avantages',
      description: 'Un conseiller peut vous aider à trouver un forfait qui conserve vos remises.',
      button: 'Être rappelé',
    },
  },
  Options: {
    month: 'mois',
    OptionCard: {
      trial: "À l'essai",
      offered: 'Offert',
      included: 'Inclus',
      'know-more': 'En savoir plus',
      ctas: { subscribe: 'Ajouter', delete: 'Retirer' },
    },
    OptionDetails: { ctas: { add: 'Ajouter cette option', delete: 'Retirer cette option' } },
    OptionImpactModal: {
      title: 'Cette option modifie votre panier',
      text: "Si vous l'ajoutez, vous perdez\u00a0:",
      ctas: { choose: 'Choisir cette option', delete: 'Ne pas ajouter' },
    },
  },
  BasketDetails: {
    BasketDetailsSummary: { details: 'Total' },
    BasketAccordion: {
      BasketAccordion: {
        BasketAccordionHeaderOptions: { option: { singular: '{number} option', plural: '{number} options' } },
      },
      BasketAccordionItem: { more: 'Voir le détail', remove: 'Retirer {title} du panier' },
    },
    BasketCostInfo: {
      cost: 'Frais de changement',
      'key-dates': 'Dates clés',
      'start-date': 'Nouveau forfait à partir du {date}',
      'end-date': "Engagement jusqu'au {date}",
      'no-engagement': 'Sans engagement',
    },
  },
  CguModal: {
    title: 'Une dernière étape avant de commander',
    error:
      "Votre commande n'a pas pu être confirmée. Votre panier est conservé\u00a0: vous pouvez réessayer.",
    unanswered:
      "Nous n'avons pas reçu la réponse à votre commande. Avant de réessayer, regardez sur la page de votre offre si elle est enregistrée.",
    ordered:
      'Un changement de forfait est déjà enregistré pour cette ligne. Vous le retrouvez sur la page de votre offre.',
    ineligible:
      "Cette ligne ne peut pas changer de forfait pour le moment, et rien n'a été commandé. La page de votre offre vous dit pourquoi.",
    news: {
      accepted: {
        title: 'Votre changement de forfait est enregistré',
        description: '{name}\u00a0: suivez-le sur la page de votre offre.',
      },
      refused: {
        title: "Votre changement de forfait n'a pas pu être enregistré",
        description: 'Votre forfait actuel reste le même.',
      },
      unanswered: {
        title: "Nous n'avons pas reçu la confirmation de votre changement de forfait",
        description: "S'il est enregistré, vous le verrez sur la page de votre offre.",
      },
    },
    buttons: {
      confirm: 'Confirmer ma commande',
      edit: 'Modifier mon panier',
      'show-offer': 'Voir mon offre',
    },
    conditions: {
      accept: "J'ai lu et j'accepte les conditions",
      'document-error': "Ce document n'a pas pu être ouvert. Réessayez dans quelques instants.",
      part1: "J'ai lu et j'accepte les ",
      part2: ', les ',
      part3: ', le ',
      part4: ' et le ',
      part5: ". J'ai pris connaissance de la ",
      part6: '.',
      ctas: {
        cgv: 'Conditions générales de vente',
        cgs: 'Conditions générales de service',
        cost: 'Guide des tarifs',
        'contract-resume': 'Récapitulatif contractuel',
        privacy: 'Politique de confidentialité',
      },
    },
    cdc: {
      title: 'Validation de la commande',
      cta: 'Valider la commande',
      block: {
        summary: {
          title: 'Récapitulatif contractuel',
          description: 'Envoyez-le au client avant de valider sa commande.',
          cta: 'Envoyer le récapitulatif',
          error:
            "L'envoi du récapitulatif n'est pas confirmé. Réessayez, ou validez la commande sans attendre.",
        },
        cgu: {
          title: 'Accord du client',
          description: 'Lisez ce texte au client, et recueillez son accord.',
        },
      },
    },
  },
  Confirmation: {
    ConfirmationInfo: {
      part1: 'Votre nouveau forfait sera actif le {date}.',
      part2: "D'ici là, vous gardez votre forfait actuel.",
    },
    NewOfferDetails: {
      'new-offer': 'Mon nouveau forfait',
      'next-invoice-payment': 'Sur ma prochaine facture',
      'next-invoice-fee': 'Frais de changement',
      'duration-commitment': "Durée d'engagement du forfait\u00a0: {duration}",
      commitment: "Engagement jusqu'au {date}",
      'no-commitment': 'Sans engagement',
      start: 'À partir du {date}',
    },
    OrderId: {
      thanks: 'Merci pour votre confiance',
      tracking: "Vous pouvez suivre votre commande depuis la page de l'offre de votre ligne.",
    },
  },
};
