/*
 * Holds the French texts of the first launch and exports the `t` that looks them up by a dotted
 * key, such as `modules.onBoarding.screens.home.button`. Many keys are put together while running:
 * `textsOf` joins a step's id with a name, `modalTextsOf` does the same for a modal, and the
 * stepper's bar reads `stepTitle`. Searching the code for a whole key may therefore find nothing
 * although the text is shown. The tests press buttons by these very words, so a new wording also
 * changes them.
 */
import { withTexts } from '@/core/wording/t';

/**
 * Shared by the notifications', the box's and the phone state's steps. The location's step has no
 * `buttonNext`, as it can't be skipped, and the lines' step says 'Terminer'.
 */
const skip = 'Passer cette étape';
/**
 * One text for the three modals that follow a refused permission, each of whose main buttons opens
 * the phone's settings.
 */
const openSettings = 'Ouvrir les réglages';

export const t = withTexts({
  modules: {
    onBoarding: {
      modal: {
        end: {
          ContinuOnboardingButton: 'Configurer ma Kubo',
          description: 'Votre application est prête. Vous pourrez modifier vos choix dans ses paramètres.',
          leaveButton: "Aller à l'accueil",
          title: "C'est terminé\u00a0!",
        },
        geoloc: {
          button: openSettings,
          description: "Vous pouvez autoriser l'accès à votre position dans les réglages de votre téléphone.",
          title: 'La localisation est désactivée',
        },
        notif: {
          button: openSettings,
          description:
            'Pour recevoir nos alertes, autorisez les notifications dans les réglages de votre téléphone.',
          title: 'Les notifications sont bloquées',
        },
        phoneState: {
          button: openSettings,
          description: "Vous pouvez accorder l'autorisation «\u00a0Téléphone\u00a0» dans les réglages.",
          title: "L'autorisation n'est pas accordée",
        },
        template: { backButton: 'Étape suivante', delegatedOrRestrictedBackButton: 'Terminer' },
      },
      screens: {
        home: {
          button: 'Commencer',
          subtitle: 'Quelques réglages, et votre application est prête. Cela prend moins de deux minutes.',
          title: 'Bienvenue dans Ardex',
        },
        notif: {
          button: 'Activer les notifications',
          buttonNext: skip,
          items: {
            item1: 'Votre facture est disponible',
            item2: 'Votre forfait est presque épuisé',
            item3: 'Votre commande est en route',
            item4: 'Un incident touche votre réseau',
          },
          stepTitle: 'Notifications',
          subdescription: "Vous pourrez changer d'avis à tout moment dans les paramètres.",
          title: 'Soyez prévenu à temps',
        },
        geoloc: {
          button: 'Continuer',
          items: { item1: 'Les boutiques les plus proches', item2: 'La qualité du réseau là où vous êtes' },
          link: 'Comment nous protégeons vos données',
          privacyPolicyTitle: 'Données personnelles',
          stepTitle: 'Localisation',
          subdescription: 'Votre téléphone va vous demander votre accord. Vous êtes libre de refuser.',
          title: 'Voyez ce qui vous entoure',
        },
        localNetwork: {
          'android-button': 'Configurer ma Kubo',
          'ios-button': 'Autoriser et configurer ma Kubo',
          buttonNext: skip,
          items: {
            item1: 'Partagez votre Wi-Fi en un geste',
            item2: 'Voyez les appareils connectés',
            item3: 'Programmez des pauses Internet',
          },
          stepTitle: 'Ma Kubo',
          subdescription: 'Pour cette étape, placez-vous près de votre Kubo.',
          title: 'Pilotez votre Kubo',
        },
        'network-authorization': {
          button: "Accorder l'autorisation",
          buttonNext: skip,
          description: "Pour cela, il nous faut l'autorisation «\u00a0Téléphone\u00a0».",
          items: {
            item1: 'Mesurez la qualité de votre signal',
            item2: 'Repérez les zones mal couvertes',
            item3: 'Obtenez un diagnostic plus précis',
          },
          link: 'En savoir plus sur ces mesures',
          ruzoDaDeriPolicy: 'Mesure du réseau',
          stepTitle: 'Réseau mobile',
          subdescription: "L'application ne passe aucun appel et n'écoute pas les vôtres.",
          title: 'Améliorons votre réseau',
        },
        lines: {
          button: 'Personnaliser mes lignes',
          buttonNext: 'Terminer',
          description: "Vous les reconnaîtrez d'un coup d'œil, partout dans l'application.",
          items: { item1: 'Donnez un nom à chaque ligne', item2: "Rangez-les dans l'ordre de votre choix" },
          organizelines: { title: 'Organiser mes lignes' },
          renameMyLine: {
            cta: { cancel: 'Annuler', save: 'Enregistrer' },
            inputText: 'Nom de la ligne',
            text1: 'Donnez un nom à cette ligne',
            text2: "Il peut compter jusqu'à 30 caractères.",
            title: 'Renommer ma ligne',
          },
          stepTitle: 'Mes lignes',
          title: 'Des lignes à votre image',
        },
      },
    },
  },
});
