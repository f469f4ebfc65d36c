/*
 * Gathers the French texts of the Wi-Fi cards, the form, the dialogs and the sharing, and exports
 * the `t` through which screens look them up by dotted key. The imports without a name are there
 * for their effect: they load the wording that these screens share with others, such as the
 * "Valider" button and the message for an unconfirmed change. This object and the box's general
 * wording both fill `modules.boxHandler`, with different keys, so a key added here must not repeat
 * one from there. The Wi-Fi tests find fields and buttons by these very texts.
 */
import '@/screenHelpers/wording.fr';
import '../hooks/wording.fr';
import '../wording.fr';

import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  onBoardingWifiKeepPwd: 'Garder ce mot de passe',
  onboardingFix: {
    customPassword: {
      frequenciesModal: {
        title: 'Les fréquences du Wi-Fi',
        content: 'Votre Kubo émet sur plusieurs fréquences, qui ont chacune leurs atouts.',
        24: {
          content:
            '<b>2,4\u00a0GHz</b>\u00a0: la meilleure portée, pour les objets connectés et les pièces éloignées.',
        },
        5: { content: '<b>5\u00a0GHz</b>\u00a0: un débit élevé, pour la vidéo et les jeux.' },
        6: {
          content:
            '<b>6\u00a0GHz</b>\u00a0: le meilleur débit, pour les appareils récents proches de la Kubo.',
        },
        cta: "J'ai compris",
      },
    },
  },
  modules: {
    boxHandler: {
      wifiNamePlaceholder: 'Nom du Wi-Fi',
      pswdPlaceholder: 'Mot de passe du Wi-Fi',
      customWifiTitle: 'Personnaliser mon Wi-Fi',
      customWifiNotification: 'Vos appareils devront se reconnecter avec ces nouvelles informations.',
      customWifiRequirement: 'Saisissez un nom, et un mot de passe de 8 à 63\u00a0caractères, sans accent.',
      wifiNameTooLong:
        'Ce nom est trop long\u00a0: {count}\u00a0caractères au plus, et les lettres accentuées comptent double.',
      customWifiError: 'Validez à nouveau, ou essayez avec un autre nom et un autre mot de passe.',
      customWifiPartial:
        'Une fréquence au moins a gardé ses anciens réglages. Validez à nouveau pour la modifier aussi.',
      customWifiUnanswered:
        "Nous n'avons pas reçu sa réponse\u00a0: votre Wi-Fi est peut-être déjà modifié. Si votre téléphone l'a quitté, rejoignez-le avec ces informations.",
      updateWarning: 'Modifier votre Wi-Fi\u00a0?',
      updateWarningDisconnect:
        'Les appareils de ce réseau vont être déconnectés. Reconnectez-les ensuite avec le nouveau nom et le nouveau mot de passe.',
      modal: {
        title: 'Modifier aussi le Wi-Fi {band}\u00a0?',
        desc: 'Votre Kubo émet un réseau par fréquence. Ils peuvent tous recevoir ce mot de passe et ce nom, suivi de «\u00a0-5Ghz\u00a0» ou de «\u00a0-6Ghz\u00a0».',
        applyCta: 'Cette fréquence seulement',
        cancelCta: 'Toutes les fréquences',
      },
      bandModalTitle: 'Quelle fréquence choisir\u00a0?',
      bandModalSubtitle: 'Votre Kubo émet sur {number} fréquences.',
      bandModalBandSelected: '<b>Wi-Fi {band}</b>',
      bandModal24GhzDescription: 'La meilleure portée, pour les objets connectés et les pièces éloignées.',
      bandModal5GhzDescription: 'Un débit élevé, pour la vidéo et les jeux.',
      bandModal6GhzDescription: 'Le meilleur débit, pour les appareils récents proches de la Kubo.',
      bandModalOkButton: "J'ai compris",
      onBoardingModal: {
        title: 'Vous êtes connecté à votre Kubo',
        desc: 'Souhaitez-vous personnaliser votre Wi-Fi maintenant\u00a0?',
        buttonUp: 'Personnaliser mon Wi-Fi',
        onBoardingFooterButton: "Aller à l'accueil",
      },
      shareWifi: 'Partager mon Wi-Fi',
      shareGuestWifi: 'Partager mon Wi-Fi invité',
      shareWifiChoiceTitle: 'Quel Wi-Fi partager\u00a0?',
      shareWifiChoiceDescription: 'Vos proches se connectent en scannant un QR code, sans rien saisir.',
      boxName: 'Nom du Wi-Fi',
      boxPassword: 'Mot de passe',
      qrCode: 'QR code à scanner pour rejoindre le Wi-Fi',
      copyPassword: 'Copier le mot de passe',
      sharePassword: 'Partager le mot de passe',
      shareError: "Cela n'a pas fonctionné. Réessayez dans quelques instants.",
      notConnectedToBox: 'Connectez-vous à votre Kubo pour gérer son Wi-Fi.',
      availableWifiBands: 'Votre Kubo émet un réseau par fréquence.',
      selectedWifiBand: 'Fréquence affichée\u00a0: {band}',
      chooseBandLinkLabel: 'Quelle fréquence choisir\u00a0?',
      changePassword: 'Modifier le mot de passe',
      myWifiGuest: 'Mon Wi-Fi invité',
      wifiTitleGuestToggle: 'Activer le Wi-Fi invité',
      wifiTitleGuestLabel: 'Nom du Wi-Fi invité',
      wifiGuestDescriptionAlert: "Vos invités profitent d'Internet, sans accéder à vos appareils.",
      myKubo: 'Ma Kubo',
      connectedToMyKubo: 'Connecté au Wi-Fi de ma Kubo',
      notConnectedToMyKubo: 'Non connecté au Wi-Fi de ma Kubo',
      notAccessInternet: "Pas d'accès à Internet",
      tvBoxConnected: 'Décodeur TV connecté',
      tvBoxNotConnected: 'Décodeur TV non connecté',
      optimizeButton: 'Optimiser mon Wi-Fi',
      boxConnection: 'Me connecter à ma Kubo',
      customizeWifiRules: {
        length18: '18 caractères',
        digit: '1 chiffre',
        upper: '1 majuscule',
        lower: '1 minuscule',
      },
    },
  },
});
