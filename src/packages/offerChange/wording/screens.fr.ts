/*
 * Holds the French texts of the offer-change screens, nested by screen and then by part of the
 * screen, for wording.fr.ts to pass to createWording. The one import is a type, used to check the
 * order status labels while compiling, so it adds nothing at run time. Failure, absence and doubt
 * have separate texts: in OrderDetailsScreen, main.error says that the order was not fully loaded,
 * while main.none says that the line has no change of offer. The cancellation states likewise
 * separate an error from an answer that never came.
 */
import type { CommercialOrderStatus } from '../rules/orderStatus';

/**
 * The status labels end in satisfies Record<CommercialOrderStatus, string>, so a status added to
 * that type without a label here stops compilation, as does a label for a status the type lacks.
 * Two statuses may share a label: ANNULE and ANNULE_REMETTRE_EN_STOCK both read 'Annulée', so the
 * text cannot be turned back into a status. In xeltoOffer, the description ends with a comma and a
 * space because phone finishes its sentence: "Pour toute question, " then "appelez le {number}".
 * Keep both halves in step when rewording either.
 */
export const screens = {
  ChangeMyOfferScreen: {
    components: {
      'my-offer': { title: 'Mon forfait actuel', solvanta: 'Avantage famille' },
      offers: {
        'show-more': 'Voir plus de forfaits',
        'offers-with-mobile-title': "Envie d'un nouveau téléphone\u00a0?",
        description: 'Changez de mobile en même temps que de forfait.',
        'offers-with-mobile': 'Voir les offres avec mobile',
      },
      'best-forfait': {
        title: 'Vous avez déjà le meilleur forfait de sa gamme',
        description: 'Une question sur votre forfait\u00a0?',
        phone: 'Contactez-nous',
        button: 'Garder mon forfait',
      },
      'error-page': {
        title: 'Les forfaits sont indisponibles',
        description: "Nous n'avons pas pu charger les forfaits proposés pour votre ligne.",
        'sub-description': 'Réessayez dans quelques instants.',
        retry: 'Réessayer',
        button: 'Revenir à mon offre',
      },
    },
  },
  OfferDetailScreen: {
    title: 'Avant de changer de forfait',
    description: 'Frais de changement',
    solvanta: 'Avantage famille',
    'price-details': 'Détail du prix',
    'included-in-the-offer': "Inclus dans l'offre",
    'select-offer': 'Choisir ce forfait',
    'remove-offer': 'Choisir un autre forfait',
    loading: 'Chargement…',
    'unknown-offer': "Ce forfait n'est pas proposé pour votre ligne.",
    impact: {
      title: 'Cette option en remplace une autre',
      description: 'Frais de changement',
      ctas: { chosen: 'Choisir cette option', 'not-chosen': 'Choisir un autre forfait' },
    },
  },
  CartScreen: {
    error: "Votre panier n'a pas pu être chargé",
    option: { title: 'Ajoutez des options', error: "Les options n'ont pas pu être chargées" },
  },
  ConfirmationScreen: {
    confirmation: { title: 'Votre changement de forfait est enregistré', cta: { home: 'Terminer' } },
  },
  OrderDetailsScreen: {
    loading: 'Chargement…',
    main: {
      error: "Votre commande n'a pas pu être chargée en entier",
      none: {
        title: 'Aucun changement de forfait sur cette ligne',
        description: "S'il vient d'être commandé, il s'affichera ici dans quelques minutes.",
      },
      ordered_at: 'Commandé le {date}',
      status: {
        ADRESSE_KO: 'Adresse à corriger',
        ANNULATION_ENCOURS: 'Annulation en cours',
        ANNULE: 'Annulée',
        ANNULE_REMETTRE_EN_STOCK: 'Annulée',
        ATTENTE_FINALISATION: 'À finaliser',
        ATTENTE_PAIEMENT: 'À régler',
        CONTROLES: 'En vérification',
        CONTROLES_OK: 'Validée',
        ENCAISSE: 'Réglée',
        ENQUETE_CONTENTIEUX: "À l'étude",
        ENQUETE_ENCOURS: "À l'étude",
        EXPEDITION_ENCOURS: 'En expédition',
        FINALISE: 'Terminée',
        INIT_COMMANDE: 'Enregistrée',
        PAIEMENT_VALIDE: 'Paiement validé',
        'RE-EXPEDITION': 'Réexpédiée',
      } satisfies Record<CommercialOrderStatus, string>,
    },
    offer: {
      title: 'Mon nouveau forfait',
      end_date: "Engagement jusqu'au {date}",
      'no-engagement': 'Sans engagement',
    },
    xeltoOffer: {
      title: 'Mon changement de forfait',
      'xelto-description':
        "Le détail de votre commande n'est pas disponible pour le moment. Pour toute question, ",
      phone: 'appelez le {number}',
    },
    ctas: {
      cancel_order: {
        title: 'Annuler ma commande',
        confirm: "Confirmer l'annulation",
        keep: 'Garder ma commande',
        states: {
          confirm: {
            title: 'Annuler ce changement de forfait\u00a0?',
            content: 'Vous garderez votre forfait actuel et ses options.',
          },
          success: 'Votre commande est annulée',
          error: "Votre commande n'a pas pu être annulée",
          unanswered: "Nous n'avons pas reçu la confirmation de votre annulation",
        },
      },
    },
    details: {
      title: 'Détail de ma commande',
      catalog_price: 'Prix du forfait',
      options: 'Options',
      migration_fees: 'Frais de changement',
      monthly_payment: 'Total par mois',
      'no-data': { price: 'Indisponible' },
      alert: {
        title: 'Votre prochaine facture',
        description: 'Votre ancien et votre nouveau forfait y seront comptés au prorata des jours utilisés.',
      },
    },
    misc: { free: 'Aucuns frais' },
    documents: {
      title: 'Mes documents',
      types: {
        RECAP_CONTRACTUEL: 'Récapitulatif contractuel',
        AVENANT_MIGRATION: 'Avenant à mon contrat',
        CGV: 'Conditions générales de vente',
        POLITIQUE_CONFIDENTIALITE: 'Politique de confidentialité',
        GUIDE_AFOM: 'Guide «\u00a0Mon mobile et ma santé\u00a0»',
        GUIDE_TARIFS: 'Guide des tarifs',
        _UNKNOWN: 'Autre document',
      },
      ctas: {
        cgv: 'Conditions générales de vente',
        privacy: 'Politique de confidentialité',
        cost: 'Guide des tarifs',
      },
    },
  },
};
