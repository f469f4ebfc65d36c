import { withTexts } from '@/core/wording/t';

import '@/core/utils/wording.fr';
import '../wording.fr';

export const t = withTexts({
  adminInterface: 'Gérer ma Kubo',
  onboardingFix: {
    adminInterface: {
      withPwd: {
        title: 'Accédez aux réglages de votre Kubo',
        subtitle1: 'Vous connaissez son mot de passe\u00a0?',
        description1: "Il s'agit du mot de passe d'administration, et non de celui du Wi-Fi.",
        button1: 'Je me connecte',
        separator: 'ou',
        subtitle2: "Vous l'avez oublié\u00a0?",
        description2: 'Un appui sur le bouton de votre Kubo suffit pour en choisir un nouveau.',
        button2: 'Réinitialiser le mot de passe',
      },
      noPwd: {
        title: 'Devenez administrateur de votre Kubo',
        description: "Créez son mot de passe d'administration pour pouvoir\u00a0:",
        item1: 'Personnaliser votre Wi-Fi',
        item2: 'Le partager avec vos proches',
        item3: 'Voir les appareils connectés',
        item4: 'Programmer des pauses pour les enfants',
        buttonFn: 'Créer mon mot de passe',
      },
    },
  },
  modules: {
    accountForm: {
      newPwd: {
        info: "Choisissez un mot de passe que vous n'utilisez nulle part ailleurs.",
        errorSamePwd: 'Les deux mots de passe ne sont pas identiques',
      },
    },
    boxHandler: {
      gateScreenTitle: 'Connexion à ma Kubo',
      handleMyKubo: 'Gérer ma Kubo',
      loginDescription: "Saisissez le mot de passe d'administration de votre\u00a0Kubo",
      wrongPassword: 'Ce mot de passe est incorrect',
      tooManyTries: 'Trop de tentatives\u00a0: patientez avant de réessayer',
      noResponseDescription: 'Vérifiez que votre téléphone est connecté à son Wi-Fi, puis réessayez.',
      gateScreen: {
        title: 'Appuyez sur le bouton de votre Kubo',
        subtitle: 'Vous prouvez ainsi que vous êtes bien chez\u00a0vous.',
        description:
          'Appuyez brièvement sur <b>le bouton orange, en façade</b>, avant la fin du compte à rebours.',
        error: {
          title: 'Le délai est écoulé',
          description:
            "Nous n'avons pas détecté d'appui sur le bouton. Approchez-vous de votre Kubo, puis réessayez.",
        },
      },
      lostBox: {
        unreachable: {
          title: 'Votre Kubo est hors de portée',
          text: "Vous retrouverez cet écran tel que vous l'avez laissé, dès que vous serez reconnecté.",
        },
        signedOut: {
          title: 'Votre Kubo vous demande de vous identifier',
          text: "Vous retrouverez ensuite cet écran tel que vous l'avez laissé.",
        },
        reconnect: 'Me reconnecter',
        leave: 'Quitter cet écran',
      },
      // Both stay when the button has been pressed.
      connectToAdmin: 'Associez ce téléphone à votre Kubo',
      connectToAdminDescription: "Un appui sur le bouton orange, en façade, l'autorise à la gérer.",
      wait2Minutes: 'Vous avez deux minutes pour appuyer.',
      CantFindBox: "Nous n'avons pas détecté d'appui sur le bouton de votre Kubo",
      isConnectedToBox: 'Votre téléphone est connecté à votre Kubo',
      accessInterface: 'Gérer ma Kubo',
      myNewPasswordLastStep: "Choisissez votre mot de passe d'administration",
      myNewPassword: 'Nouveau mot de passe',
      myNewPasswordConfirm: 'Confirmez le mot de passe',
      emptyPassword: 'Saisissez votre nouveau mot de passe dans les deux champs',
      passwordNotSaved:
        "Votre Kubo n'a pas confirmé ce mot de passe. Vérifiez votre connexion à son Wi-Fi, puis réessayez.",
      passwordSet: 'Votre nouveau mot de passe est enregistré',
      signInAfterReset:
        'Il reste à vous connecter. Vérifiez que votre téléphone est sur le Wi-Fi de votre Kubo, puis réessayez.',
      signIn: 'Me connecter',
      gateLapsed: "L'autorisation donnée par le bouton de votre Kubo a expiré",
      openGateAgain: 'Appuyer à nouveau sur le bouton',
    },
  },
});
