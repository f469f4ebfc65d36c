/*
 * Holds the French texts of the equipment return and exports `t`, which createWording makes from
 * them under the name 'equipment-restitution'. The tree is grouped into news, routes, components
 * and screens, and a text is reached through its nested keys. Constants above the tree hold what
 * several places share. Some keys are data rather than names, such as the delivery modes and
 * equipment types, so they must match the operator's codes to the letter. The icon entries are
 * identifiers among the texts and are not meant for translation.
 */
import { createWording } from '@/packages/kit';

/**
 * The label of the way back to the home page. It stands in three places: the general error's
 * `cta`, the first step's 'back-to-dashboard' and the confirmation's `dashboard`. A change here
 * reaches all three, so a place that needs different words must get a text of its own.
 */
const home = "Revenir à l'accueil";
/**
 * The packing step, spread into the parcel instructions and into the confirmation texts of
 * RELAIS_COLIS and BOUTIQUE, each time beside a `title2`. The sentence is cut in three so that its
 * middle can be set in bold. The space at the end of the first part and the one at the start of
 * the last keep the words apart: "Placez chaque équipement avec ses câbles et ses accessoires dans
 * un carton solide…". A key of the same name written after the spread would replace the shared
 * text in that place alone.
 */
const packing = {
  description2start: 'Placez chaque équipement ',
  bold2: 'avec ses câbles et ses accessoires',
  description2end: ' dans un carton solide, bien calé et bien fermé.',
};
/**
 * Gives several equipment types one name: namedAs('Boîtier fibre', ['ONT', 'BRANCHEMENT_OPTIQUE'])
 * yields { ONT: 'Boîtier fibre', BRANCHEMENT_OPTIQUE: 'Boîtier fibre' }. The results are spread
 * into one object, so a type listed twice would take the later name; at present none is.
 * Object.fromEntries is typed with plain string keys, which means that the compiler does not
 * notice a misspelt type. `unknownType` stands beside these names as the general word for a piece.
 */
const namedAs = (name: string, types: string[]) => Object.fromEntries(types.map((type) => [type, name]));

export const { t } = createWording('equipment-restitution', {
  news: {
    title: 'Étiquette de retour',
    accepted: 'Elle est prête. Retrouvez-la dans « Rendre un équipement ».',
    refused: "Elle n'a pas pu être créée.",
    unanswered:
      "Nous n'avons pas reçu la confirmation. Vérifiez dans « Rendre un équipement » avant de réessayer.",
  },
  routes: { 'equipment-restitution': { title: 'Rendre un équipement' } },
  components: {
    Stepper: {
      Stepper: {
        title: 'Rendre mes équipements',
        'step-one': 'Mes équipements',
        'step-two': 'Mode de retour',
        'step-three': 'Préparation',
        'step-four': 'Confirmation',
      },
    },
    NextStep: {
      'next-step': 'Continuer',
      again: {
        title: 'Votre étiquette est-elle déjà créée\u00a0?',
        unknown:
          "Nous n'avons pas reçu la confirmation de votre demande. Si l'étiquette est créée, vous la verrez d'ici " +
          'quelques minutes.',
        risk: 'Si vous confirmez maintenant, vous pourriez en avoir deux, et payer deux fois.',
      },
    },
    pages: {
      FAQ: 'Rendre un équipement',
      LAPOSTE: 'Points de dépôt',
      RELAY: 'Points relais',
      SHOP: 'Nos boutiques',
    },
    Address: {
      client: { info: '{firstName} {lastName}', address: '{num} {street}, {code} {city}' },
      none: 'Aucune adresse pour le moment',
      update: "Modifier l'adresse",
      addressPlaceholder: 'Numéro, rue et ville',
      complementPlaceholder: "Complément d'adresse",
      checkBox: 'Une autre personne remettra le colis',
      content: 'Indiquez le nom qui figure sur la boîte aux lettres.',
      lastNamePlaceholder: 'Nom',
      firstNamePlaceholder: 'Prénom',
      confirm: 'Valider cette adresse',
      cancel: 'Annuler',
    },
    Errors: {
      title: 'Un problème est survenu',
      description: 'Nous ne pouvons pas poursuivre votre retour pour le moment.',
      cta: home,
      label: "Nous n'avons pas pu vérifier si vous avez déjà une étiquette",
      pickup: "Nous n'avons pas pu vérifier l'adresse de collecte",
      modes: 'Les tarifs de retour sont indisponibles',
      relays: 'Les points relais sont indisponibles',
      download: 'Le téléchargement a échoué',
      creation: {
        title: "Votre étiquette n'a pas pu être créée",
        description: 'Vous pouvez confirmer de nouveau, ou choisir un autre mode de retour.',
      },
      bal: {
        title: "Votre colis n'a pas pu être collecté",
        desc1:
          "Le facteur n'a pas pu le prendre dans votre boîte aux lettres. Vous pouvez le déposer vous-même, avec son étiquette. ",
        desc2: 'Le tarif du retour depuis chez vous{costBal} reste le même.',
        desc3: 'Autres modes de retour possibles\u00a0: {length}',
        desc4: '• En point relais{costRelay}',
        desc5: '• En boutique{costShop}',
        cta: 'Choisir un autre mode de retour',
      },
    },
    pickup: '{day}, avant {time}',
    Notification: {
      date: 'À rendre avant le {date}',
      noDate: 'À rendre dans le délai prévu',
      description: 'Passé ce délai, les équipements manquants vous seront facturés.',
      link: 'En savoir plus',
      hasReturnLabel: {
        title: 'Vous avez déjà une étiquette de retour',
        description: 'Elle a été créée pour un retour depuis chez vous. ',
        link: 'Retrouver mon étiquette',
      },
    },
    Parcel: {
      title: 'Comment préparer mon colis\u00a0?',
      step: {
        title1: "J'imprime mon étiquette",
        description1Start: 'Vous pourrez la télécharger ',
        boldDesciption1: "à l'étape suivante",
        description1End: '. Imprimez-la sur une feuille A4.',
        title2: "J'emballe mes équipements",
        ...packing,
        title3: "Je colle l'étiquette",
        description3: 'Collez-la à plat sur le carton, sans cacher le code-barres.',
        title4: "J'envoie mon colis",
        description4: 'Déposez-le dans votre boîte aux lettres le {date}.',
        description4WithoutDate: 'Déposez-le dans votre boîte aux lettres avant le passage du facteur.',
        'description4-bis': 'Déposez-le dans un bureau de poste ou un point de dépôt. ',
        link: 'Voir les points de dépôt',
      },
    },
  },
  screens: {
    ReturnChoice: {
      title: 'Que souhaitez-vous rendre\u00a0?',
      description: 'Plusieurs retours sont attendus. Chacun a son étiquette et sa date limite.',
      line: 'Ligne {line}',
    },
    EquipmentsScreen: {
      StepOne: {
        Steps: {
          'step-one': {
            title: 'Les équipements à rendre',
            subtitle: 'Voici ce que vous devez nous rendre\u00a0:',
            imei: 'N° de série\u00a0: {imei}',
            'back-to-dashboard': home,
          },
        },
      },
      components: {
        EquipmentInfo: {
          contains: { title: 'À mettre dans le colis' },
          unknownType: 'Équipement',
          Type: {
            ...namedAs('Boîtier fibre', ['ONT', 'BRANCHEMENT_OPTIQUE']),
            ...namedAs('Module fibre', ['SFP', 'MODULE_OPTIQUE']),
            ...namedAs('Décodeur TV', ['DECODEUR_TV', 'STB']),
            ...namedAs('Box Internet', ['MODEM', 'ONEBOX', 'BOX', 'IAD', 'other']),
            ...namedAs('Box fibre', ['MODEM_BRANCHEMENT_OPTIQUE', 'IADONT']),
            MODEM_DECODEUR_TV: 'Box Internet et TV',
          },
        },
      },
    },
    DeliveryModesScreen: {
      StepTwo: { title: 'Comment souhaitez-vous les rendre\u00a0?', back: 'Étape précédente' },
      DeliveryModes: {
        unknownType: 'Autre mode de retour',
        types: {
          RELAIS_COLIS: { title: 'En point relais', subtitle: 'Déposez votre colis chez un commerçant.' },
          A_DOMICILE: {
            title: 'Depuis chez moi',
            subtitle: 'Le facteur prend le colis dans votre boîte aux lettres.',
          },
          BOUTIQUE: { title: 'En boutique', subtitle: 'Remettez vos équipements à un conseiller.' },
        },
      },
      Colissimo: {
        colissimo: {
          eligible: 'La collecte est possible à cette adresse',
          notEligible: "La collecte n'est pas proposée à cette adresse",
          notification: {
            title: 'Vérifiez votre boîte aux lettres',
            description:
              'Elle doit être accessible au facteur, et assez grande pour le colis. Il vous faudra aussi une imprimante.',
          },
          failed: {
            title: "Le facteur n'a pas pu prendre votre colis",
            description:
              "Déposez-le vous-même dans un point de dépôt postal, avec l'étiquette que vous avez déjà.",
          },
          noFolder: {
            title: "La collecte n'est pas encore possible",
            description:
              'Votre retour est en cours de préparation. Choisissez un autre mode, ou revenez plus tard.',
          },
          info: 'Vous pouvez tout de même créer votre étiquette, et déposer le colis dans un point de dépôt postal.',
          location: 'Localiser le point le plus proche de chez moi',
        },
      },
      Shop: {
        shop: {
          notification: {
            title: 'Sans rendez-vous',
            description: "Apportez vos équipements, leurs accessoires et une pièce d'identité.",
          },
          link: 'Trouver une boutique',
        },
      },
      RelaisColis: {
        components: {
          alert: {
            title: 'Rien à imprimer',
            description: 'Présentez votre QR code dans le point relais de votre choix.',
          },
          address: {
            title: 'Points relais autour de',
            placeholder: 'Adresse ou ville',
            confirm: 'Rechercher',
            cancel: 'Annuler',
            unlocated: {
              title: "Nous n'avons pas pu situer votre adresse",
              description: 'Voici les points relais du centre de Paris.',
            },
          },
          segmentControl: { list: 'Liste', map: 'Carte' },
          item: {
            distance: 'Distance\u00a0: {distance}\u00a0km',
            times: "Horaires d'ouverture",
            unnamed: 'Point relais',
          },
          empty: 'Aucun point relais autour de cette adresse.',
        },
      },
    },
    PreparationScreen: {
      StepThree: {
        title: 'Je prépare mon retour',
        subtitle: 'Votre retour depuis chez vous',
        toaster: 'Adresse de collecte',
        notEligible: {
          description:
            "La collecte n'est pas proposée à votre adresse\u00a0: le colis est à déposer dans un point de dépôt postal.",
          unknown:
            'Vous pouvez créer une étiquette sans attendre\u00a0: le colis sera à déposer dans un point de dépôt postal.',
          link: 'Trouver un point de dépôt',
        },
        noAddress: {
          title: 'Il manque votre adresse',
          description: "Indiquez-la à l'étape précédente pour créer votre étiquette.",
        },
        cost: 'Ce retour vous sera facturé {cost} €.',
        date: 'Collecte le {date}',
        noDate: 'Collecte dans votre boîte aux lettres',
        newDate: 'La date précédente est passée. Vérifiez la nouvelle, puis confirmez la collecte.',
        description1:
          'Votre colis devra se trouver dans votre boîte aux lettres avant le passage du facteur.',
        confirmation: 'Confirmer la collecte',
        nextStep: 'Continuer',
      },
    },
    ConfirmationScreen: {
      title: 'Votre retour est prêt',
      filing: {
        title: 'Nous préparons votre étiquette',
        description:
          "Elle s'affichera ici dans quelques instants. Vous pourrez aussi la retrouver plus tard.",
      },
      thanks: 'Merci {firstName}\u00a0!',
      thanksWithoutName: 'Merci\u00a0!',
      subtitle: 'Imprimez votre étiquette, puis déposez le colis dans un point de dépôt postal.',
      subtitle2: 'Votre collecte est programmée. Il vous reste à imprimer votre étiquette.',
      subtitle3: 'Téléchargez votre QR code, et présentez-le avec le colis en point relais.',
      shop: 'Nous vous attendons dans la boutique de votre choix.',
      cost: 'Frais de retour\u00a0: {cost} €',
      noCost: 'Retour sans frais',
      costBal: 'Frais de retour\u00a0: {costBal} €',
      download: 'Télécharger mon étiquette',
      qrCode: 'Télécharger mon QR code',
      link: 'Une question sur votre retour\u00a0?',
      deliveryMode: 'Changer de mode',
      dashboard: home,
      Components: {
        LineInfo: {
          date: 'Collecte le {date}',
          line: 'Ligne concernée',
          kubo: 'Retour de vos équipements Kubo',
          relayPoint: 'Trouver un point de dépôt',
        },
        DeliveryModesInfo: {
          title: 'Mon mode de retour',
          description1: 'Vous avez choisi le retour par voie postale.',
          description2: ' Il vous sera facturé {cost} €.',
          cta: 'Changer de mode',
        },
      },
      type: {
        RELAIS_COLIS: {
          icon1: 'tsr-qr-code',
          title1: 'Je télécharge mon QR code',
          description1: "Gardez-le sur votre téléphone\u00a0: le commerçant imprime l'étiquette.",
          icon2: 'tsr-parcel',
          title2: "J'emballe mes équipements",
          ...packing,
          icon3: 'tsr-parcel-relay',
          title3: 'Je dépose mon colis',
          description3: 'Conservez la preuve de dépôt qui vous est remise.',
          link: 'Voir les points relais',
        },
        BOUTIQUE: {
          icon1: 'tsr-identity',
          title1: "Je prends ma pièce d'identité",
          description1: 'Le conseiller en a besoin pour retrouver votre dossier.',
          icon2: 'tsr-parcel',
          title2: "J'emballe mes équipements",
          ...packing,
          icon3: 'tsr-store',
          title3: 'Je me rends en boutique',
          description3: 'Conservez le reçu qui vous est remis.',
          link: '',
        },
      },
    },
  },
});
