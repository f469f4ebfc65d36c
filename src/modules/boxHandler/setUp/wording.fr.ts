/*
 * Registers the French texts of the set-up and gives its screens the t function that reads them by
 * dotted key. The sign-in wording is imported purely for its effect, so that module has been
 * evaluated before withTexts runs here.
 */
import { withTexts } from '@/core/wording/t';

import '../signIn/wording.fr';

/**
 * Nested names form the key: success.title under onboardingFix.customPassword is read as
 * onboardingFix.customPassword.success.title. Several screens build keys from a constant prefix
 * and a suffix, so searching for a full key may find no use; search for the prefix before renaming
 * or removing one. The set-up screens read the texts holding bold markup through localizedValue
 * and the plain ones through t, so adding markup to a plain text means changing its caller too.
 * The escaped character is a no-break space, which keeps a question mark or colon, or the word
 * Kubo, on the same line as the word before it.
 */
export const t = withTexts({
  configureMyKubo: 'Configurer ma Kubo',
  onBoardingConfigureLater: 'Configurer plus tard',
  onBoardingFooterText: 'Vous pourrez reprendre la configuration quand vous le voudrez.',
  onBoardingFooterButton: 'Je continue plus tard',
  onBoardingModalTitle: 'Quitter la configuration\u00a0?',
  onBoardingModalContent: 'Vous la retrouverez dans <b>Mes lignes</b>, sous <b>Gérer ma Kubo</b>.',
  onBoardingCTAButton: "J'ai compris",
  onBoardingMyApp: {
    title: 'Connectez votre téléphone à votre\u00a0Kubo',
    description:
      "Scannez <b>l'étiquette collée sous votre Kubo</b>\u00a0: votre téléphone rejoint son Wi-Fi, sans rien saisir.",
    buttonFn: "Je scanne l'étiquette",
    changedWifi:
      'Si vous avez changé le nom ou le mot de passe du Wi-Fi, rejoignez-le plutôt dans les réglages du téléphone.',
    Zolv: {
      description1:
        '<b>Rejoignez le Wi-Fi de votre Kubo</b> dans les réglages de votre téléphone. Son nom et son mot de passe figurent sur son étiquette.',
      description2: "Revenez ensuite dans l'application pour continuer.",
      buttonFn: 'Ouvrir les réglages',
    },
  },
  onBoardingParamStart: 'Paramétrez votre Kubo en trois étapes',
  onBoardingParamConnectPhonTitle: 'Connecter mon téléphone',
  onBoardingParamConnectPhonText: 'Rejoignez le Wi-Fi de votre Kubo.',
  onBoardingParamEditPwdTitle: 'Devenir administrateur',
  onBoardingParamEditPwdText: 'Accédez aux réglages de votre Kubo.',
  onBoardingEditPwdWifiTitle: 'Personnaliser mon Wi-Fi',
  onBoardingEditPwdWifiText: 'Choisissez son nom et son mot de passe.',
  onboardingFix: {
    stepDone: 'Étape terminée',
    configureLaterModal: {
      title: 'Configurer votre Kubo plus tard',
      content: 'Vous pourrez reprendre à tout moment dans <b>Mes lignes</b>, sous <b>Gérer ma Kubo</b>.',
      cancel: 'Quitter la configuration',
    },
    adminInterface: {
      success: { title: 'Vous êtes administrateur de votre\u00a0Kubo', buttonFn: 'Continuer' },
    },
    customPassword: {
      title: 'Personnalisez votre Wi-Fi',
      description: 'Choisissez un nom facile à reconnaître et un mot de passe difficile à deviner.',
      subtitle: 'Fréquences concernées',
      link: 'Comprendre les fréquences',
      alert: {
        title: 'Vos appareils seront déconnectés',
        content: 'Après un changement, reconnectez-les avec le nouveau nom et le nouveau mot de passe.',
      },
      check: { content: "J'ai compris que je devrai <b>reconnecter mes appareils</b>." },
      success: {
        title: 'Votre Wi-Fi est personnalisé',
        description: 'Pensez à <b>reconnecter vos appareils</b> avec le nouveau mot de passe.',
        buttonFn: 'Terminer',
      },
    },
  },
  modules: {
    boxHandler: {
      gateScreen: { success: { title: 'Votre Kubo vous a reconnu', buttonFn: 'Choisir mon mot de passe' } },
    },
  },
});
